namespace Tumbrix.Gameplay.Ultimates;

/// <summary>One way to fill an ultimate's meter, or one effect of the meter. Enable may be called twice in a row.</summary>
interface IUltimateProcessor
{
    void Enable();
    void Disable(bool immediate);
}
