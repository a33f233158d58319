using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The weapon on a cannon as the player sees it. Its events tell observers when the weapon fires and reloads.</summary>
public interface IWeaponView
{
    event Action? OnShot;
    event Action? OnFireStart;
    event Action? OnFireFinish;
    event Action? OnReloadStart;
    event Action? OnReloadFinish;
    event Action? OnStateReset;

    string Id { get; }
    SceneObject Object { get; }
    Transform Transform { get; }

    /// <summary>The weapon's muzzle.</summary>
    Transform FireAnchor { get; }
    Vector3 LaserAnchorPosition { get; }
    bool CanExplode { get; }
    bool IsMovableAnchorX { get; }
    bool IsMovableAnchorY { get; }
    bool IsAlive { get; }
    bool IsReloading { get; }
    bool IsAnimatorEnabled { set; }
    bool HasAnimator { get; }

    /// <summary>Whether every bullet spawner of the weapon drives this view, not only the first.</summary>
    bool CanBeAffectedBySeveralSpawners { get; }
    Image? ProjectileView { get; }
    CannonView? CurrentCannonView { set; }
    ViewTransition Transition { get; }
    CannonModel? CannonModel { get; set; }

    void ResetState();
    void Show();
    void Hide();
    void StartFiring();
    void StopFiring();
    void StartReloading();
    void StopReloading();
    void Shot();
}
