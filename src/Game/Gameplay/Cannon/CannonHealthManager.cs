namespace Tumbrix.Gameplay.Cannon;

/// <summary>Knows the cannon's full health, where it has any.</summary>
[NotYet("The health does not follow its formula.")]
public sealed class CannonHealthManager
{
    public float FullHealth => 1;
}
