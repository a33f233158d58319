namespace Tumbrix.Gameplay.Missiles;

/// <summary>What perks add to the fire of flame missiles.</summary>
[NotYet("No ball burns.")]
public sealed class FlameMissileManager
{
    public bool HasSpreadingEffect() => false;
}
