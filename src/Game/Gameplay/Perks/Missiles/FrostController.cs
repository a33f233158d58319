namespace Tumbrix.Gameplay.Perks.Missiles;

/// <summary>The frost on one ball.</summary>
[NotYet("No ball is frosted.")]
public sealed class FrostController : Component;
