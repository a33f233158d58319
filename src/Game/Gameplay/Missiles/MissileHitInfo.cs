using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>A missile's hit on a ball, and where the missile was then.</summary>
public sealed record MissileHitInfo(Missile Missile, ABallView BallView, BallModel BallModel, Vector3 HitPosition);
