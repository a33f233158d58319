namespace Tumbrix.Gameplay.Elements;

/// <summary>The frost on one ball.</summary>
[NotYet("No ball is frosted.")]
public sealed class FrostController : Component;
