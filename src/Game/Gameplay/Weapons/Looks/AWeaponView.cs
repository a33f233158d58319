/*
 * Passes weapon actions on to observers as events, and mirrors firing into the animator. Each
 * action method raises its event, and firing sets FireFlag only afterwards, so listeners run
 * before the animator learns of the change. Subclasses extend these methods and call the base
 * version, without which observers would hear nothing.
 */
namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>What all weapon looks share: a muzzle, an animator and events.</summary>
public abstract class AWeaponView : CannonLook, IWeaponView
{
    internal const string FireFlag = "IsFiring";

    [Given]
    public Animator Animator = null!;

    /// <summary>The offset from the muzzle to the start of the laser, in world space.</summary>
    public Vector3 LaserOffsetToAnchor;

    public event Action? OnShot;
    public event Action? OnFireStart;
    public event Action? OnFireFinish;
    public event Action? OnReloadStart;
    public event Action? OnReloadFinish;
    public event Action? OnStateReset;

    public Transform FireAnchor { get; set; } = null!;
    public Image? ProjectileView { get; set; }
    public bool CanExplode { get; set; }
    public bool CanBeAffectedBySeveralSpawners { get; set; }
    public bool IsMovableAnchorX { get; set; }
    public bool IsMovableAnchorY => false;
    public bool IsAlive { get; protected set; }
    public bool IsReloading { get; protected set; }
    public bool HasAnimator => true;
    /// <summary>
    /// Worked out on each read, so it follows a moving muzzle. The offset is added unrotated:
    /// turning the muzzle doesn't turn it.
    /// </summary>
    public Vector3 LaserAnchorPosition => FireAnchor.Position + LaserOffsetToAnchor;

    public bool IsAnimatorEnabled
    {
        get => Animator.IsEnabled;
        set => Animator.IsEnabled = value;
    }

    public override void ResetState() => OnStateReset?.Invoke();

    public virtual void StartFiring()
    {
        OnFireStart?.Invoke();
        Animator.Set(FireFlag, true);
    }

    public virtual void StopFiring()
    {
        OnFireFinish?.Invoke();
        Animator.Set(FireFlag, false);
    }

    /// <summary>
    /// Leaves IsReloading unchanged; a subclass that tracks reloading sets it in its override, as
    /// BaseWeaponView does.
    /// </summary>
    public virtual void StartReloading() => OnReloadStart?.Invoke();

    public virtual void StopReloading() => OnReloadFinish?.Invoke();

    public virtual void Shot() => OnShot?.Invoke();
}
