namespace Tumbrix.Gameplay.Ultimates;

/// <summary>Something that fills an ultimate's meter, or acts on it. Enabling it twice is the same as once.</summary>
interface IUltimateProcessor
{
    void Enable();
    void Disable(bool immediate);
}
