namespace Tumbrix.Gameplay.Balls;

/// <summary>A ball that was destroyed, and what destroyed it.</summary>
public sealed record BallDestroyedInfo(ABallController BallController, DamageSource DamageSource, bool HadFlameEffect, bool HadFrostEffect);
