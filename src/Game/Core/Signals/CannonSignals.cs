using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Core.Signals;

/// <summary>Carries the cannon, the damage, and the force that throws the pieces of a destroyed cannon.</summary>
public sealed class CannonHitSignal : ASignal<CannonModel, long, float>;

public sealed class CannonShieldBrokenSignal : ASignal;

public sealed class BeforeCannonExplodeSignal : ASignal;

/// <summary>The cannon is whole, after a revive or between levels.</summary>
public sealed class CannonRestoreSignal : ASignal;

/// <summary>The cannons were refreshed, for example because the equipment or the player's data has changed.</summary>
public sealed class CannonRefresh : ASignal;

public sealed class CannonSkinChangedSignal : ASignal<CannonMeta>;

/// <summary>Carries the kind of shake and its extra power.</summary>
public sealed class ShakeCameraSignal : ASignal<CameraShakeType, float>;

/// <summary>The camera has glided to its position for the level.</summary>
public sealed class CameraMoveSignal : ASignal<Vector3>;

/// <summary>The camera was set to its position and size for the menu or for a level.</summary>
public sealed class CameraFitSignal : ASignal;

public sealed class BoosterStartSignal : ASignal<BoostersType>;

public sealed class BoosterFinishSignal : ASignal<BoostersType>;

public sealed class PowerUpActivated : ASignal<PowerUpType>;

/// <summary>The ability's gauge is full; carries the main cannon.</summary>
public sealed class AbilityChargeDone : ASignal<Transform>;

/// <summary>Asks for the effect that the cannon shows when it gets missiles.</summary>
public sealed class ShowMissilePowerUp : ASignal;

/// <summary>The number of missiles may have changed. Carries whether to show the effect for new missiles.</summary>
public sealed class MissileUpdate : ASignal<bool>;

/// <summary>The number of missiles may have fallen. <see cref="MissileUpdate"/> follows.</summary>
public sealed class MissileResetSignal : ASignal;

public sealed class OnExtraCannonBoughtSignal : ASignal;
