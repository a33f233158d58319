namespace Tumbrix.Gameplay.Perks;

/// <summary>A homing missile.</summary>
[NotYet("No missile is fired; hit records only name the class.")]
public sealed class Missile : Component;
