using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.Bullets;

namespace Tumbrix.Core.Signals;

/// <summary>Dispatching this signal spawns a ball's halves, if its type can split. <see cref="BallSplittedSignal"/> reports them.</summary>
public sealed class SplitBallSignal : ASignal<ABallController>;

/// <summary>Dispatching this signal destroys the ball. <see cref="BallDestroyedSignal"/> then reports that.</summary>
public sealed class DestroyBallSignal : ASignal<DamageSource, ABallController>;

public sealed class BallSpawnedSignal : ASignal<ABallController>;

/// <summary>The children of a ball that has split.</summary>
public sealed class BallSplittedSignal : ASignal<ABallController[]>;

public sealed class BallDestroyedSignal : ASignal<BallDestroyedInfo>;

/// <summary>A ball and where it touched the ground.</summary>
public sealed class BallGroundHitSignal : ASignal<ABallController, Vector3>;

/// <summary>A ball and where it touched the barrier.</summary>
public sealed class BallBlockHitSignal : ASignal<ABallController, Vector3>;

/// <summary>An ordinary hit and its damage. Critical hits and instant kills have signals of their own.</summary>
public sealed class OnBallCommonDamageSignal : ASignal<ABallController, DamageSource, long>;

public sealed class OnCriticalDamageSignal : ASignal<ABallController, DamageSource, long>;

public sealed class OnBallInstantlyKilledSignal : ASignal<ABallController, DamageSource, long>;

public sealed class BossSecondPhaseStartedSignal : ASignal<ABallController>;

public sealed class BulletSpawnSignal : ASignal<IBullet>;

public sealed class BulletHitSignal : ASignal<BulletHitInfo>;

public sealed class BulletDestroyedSignal : ASignal<IBullet>;

public sealed class WallHitSignal : ASignal<IBullet>;

public sealed class ProjectileHitSignal : ASignal<ProjectileHitInfo>;

/// <summary>A ball no longer touches an object that changes how balls move, such as the beam of the twin drones.</summary>
public sealed class ProjectileHitFinishedSignal : ASignal<ProjectileHitInfo>;

public sealed class MissileHitSignal : ASignal<MissileHitInfo>;
