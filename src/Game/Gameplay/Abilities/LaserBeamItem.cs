namespace Tumbrix.Gameplay.Abilities;

/// <summary>The laser as the ability it once was; old saves have theirs turned into the ultimate.</summary>
[NotYet("It finds no configuration.")]
public sealed class LaserBeamItem() : AbilityItem(AbilityType.Laser);
