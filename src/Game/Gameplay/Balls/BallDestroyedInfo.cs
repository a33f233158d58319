namespace Tumbrix.Gameplay.Balls;

/// <summary>A ball that left play for good, what destroyed it, and what clung to it then.</summary>
public sealed record BallDestroyedInfo(ABallController BallController, DamageSource DamageSource, bool HadFlameEffect, bool HadFrostEffect);
