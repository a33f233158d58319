/*
 * Turns on one of two distress objects when a second chance starts, as the remote config chooses,
 * and turns both off when it ends.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Wreckage;

namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>Shows a distress signal at the main cannon while a revive is on offer.</summary>
sealed class WeaponViewDeathEffects : WeaponViewObserver
{
    public SceneObject? ExpandingRings;
    public SceneObject? RadiationPulse;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        // Hides both signals, which would otherwise show from the moment the view is created.
        Show(null);
    }

    protected override void OnWeaponSecondChanceStart()
    {
        if (
            remoteConfigsManager.CannonDeathEffectsConfig is { IsEnabled: true } config
            && WeaponView?.CannonModel is null or { Type: CannonType.Main }
        )
            Show(config.Type);
    }

    protected override void OnWeaponSecondChanceFinish() => Show(null);

    void Show(CannonCriticalType? type)
    {
        // A null type equals neither value, so it hides both.
        ExpandingRings?.IsActive = type == CannonCriticalType.ExpandingRings;
        RadiationPulse?.IsActive = type == CannonCriticalType.RadiationPulse;
    }
}
