namespace Tumbrix.Gameplay.Elements;

/// <summary>A blade of ice from a frozen ball that has burst.</summary>
[NotYet("No blade flies; the effects only tell it from other projectiles.")]
public abstract class FrostBladesProjectile : Component;
