using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Cannon;

/// <summary>Turns the player's touches into fire and slow motion.</summary>
public sealed class CannonFireController : Component
{
    /// <summary>The missile launchers circle around this point. Satellites without a weapon of their own fire from it.</summary>
    [Given]
    public Transform BulletAnchor = null!;

    [Given]
    public WeaponsFireController WeaponsFireController = null!;

    [Given]
    public WeaponViewController WeaponViewController = null!;

    [Given]
    public WheelViewController WheelViewController = null!;

    [Given]
    public CannonView CannonView = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly SlowMotionManager slowMotionManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    CannonArmourer armourer = null!;
    bool isMain;
    bool isUserControlEnabled;
    bool wasMouseDown;
    bool hasUserTouchedOnce;
    float touchedTime;
    float? customFingerUpTimescale;

    public event Action? OnMainCannonFingerDown;
    public event Action? OnMainCannonFingerUp;

    public bool IsFiring { get; private set; }

    /// <summary>Whether the finger fires the main weapon, and not only the missiles.</summary>
    internal bool IsMainWeaponControlEnabled { get; set; } = true;

    GameCoreConfig Config => remoteConfigsManager.GameCoreConfig;

    protected override void OnUpdate()
    {
        UpdateAnchor();
        if (!isUserControlEnabled)
            return;
        TrackFinger();
        UpdateFire();
    }

    internal void Init(CannonModel model)
    {
        isMain = model.Type == CannonType.Main;
        armourer = diContainer.Fill(new CannonArmourer(this, model));
        armourer.Arm();
    }

    /// <summary>Mounts the current weapon, which may be the gun of an ultimate.</summary>
    public void InitMainWeapon() => armourer.MountEquippedWeapon();

    internal void Enable() => WeaponsFireController.Enable();

    internal void Disable() => WeaponsFireController.Disable();

    internal void EnableUserControl()
    {
        isUserControlEnabled = true;
        hasUserTouchedOnce = wasMouseDown = Input.IsHeld;
        if (Input.IsHeld)
            OnFingerDown();
    }

    internal void DisableUserControl(bool stopFire)
    {
        isUserControlEnabled = false;
        if (!stopFire)
            return;
        IsFiring = false;
        WeaponsFireController.FinishFire();
    }

    internal void StartFiring()
    {
        IsFiring = true;
        touchedTime = 0;
        WeaponsFireController.FireAlternative();
        if (IsMainWeaponControlEnabled)
            WeaponsFireController.FireMain();
    }

    internal void StopFiring()
    {
        IsFiring = false;
        WeaponsFireController.FinishFireAlternative();
        if (IsMainWeaponControlEnabled)
            WeaponsFireController.FinishFireMain();
    }

    /// <param name="fire">Whether the main weapon fires at once if the player is already firing.</param>
    public void EnableMainWeaponControl(bool fire)
    {
        IsMainWeaponControlEnabled = true;
        if (!fire || !isUserControlEnabled || !IsFiring)
            return;
        touchedTime = 0;
        WeaponsFireController.FireMain();
    }

    public void DisableMainWeaponControl(bool stopFire)
    {
        IsMainWeaponControlEnabled = false;
        if (stopFire)
            WeaponsFireController.FinishFireMain();
    }

    /// <summary>Sets the time scale of the slow motion that starts when the finger is lifted.</summary>
    public void EnableCustomFingerUpTimescale(float timescale) => customFingerUpTimescale = timescale;

    public void DisableCustomFingerUpTimescale()
    {
        customFingerUpTimescale = null;
        // The end of a level takes the laser from the cannon before it takes the player's control.
        if (Input.IsHeld || !isUserControlEnabled || !Config.UseSlowMo || gameStateManager.ActiveState != GameState.Playing)
            return;
        slowMotionManager.SetToNormal(immediate: true);
        slowMotionManager.SetSlowMotion(immediate: false);
    }

    void TrackFinger()
    {
        if (Input.IsHeld == wasMouseDown)
            return;
        wasMouseDown = Input.IsHeld;
        if (!Input.IsHeld)
        {
            OnFingerUp();
            return;
        }
        // When the game doesn't slow down between touches, the first touch still ends the slow motion of the level's start.
        if (!hasUserTouchedOnce && Config is { UseSlowMo: false, UseSlowMoAtLevelStart: true })
            slowMotionManager.SetToNormal(immediate: false);
        hasUserTouchedOnce = true;
        OnFingerDown();
    }

    void OnFingerDown()
    {
        if (Config.UseSlowMo)
            slowMotionManager.SetToNormal(immediate: false);
        if (isMain && !Input.IsOverInterface)
            OnMainCannonFingerDown?.Invoke();
    }

    // A satellite doesn't start slow motion, because it doesn't know the main cannon's custom time scale.
    void OnFingerUp()
    {
        if (!isMain)
            return;
        if (Config.UseSlowMo && customFingerUpTimescale is { } timescale)
            slowMotionManager.SetSlowMotion(timescale, immediate: false);
        else if (Config.UseSlowMo)
            slowMotionManager.SetSlowMotion(immediate: false);
        OnMainCannonFingerUp?.Invoke();
    }

    void UpdateFire()
    {
        bool wantsFire = Input.IsHeld || Config.PermanentShooting;
        if (wantsFire && !IsFiring && !Input.IsOverInterface)
            StartFiring();
        else if (!wantsFire && IsFiring)
            StopFiring();

        if (!IsFiring)
            return;
        touchedTime += Time.SmoothDelta;
        WeaponsFireController.MainWeapon?.SetTouchedTime(touchedTime);
    }

    /// <summary>Keeps the anchor on a muzzle that moves.</summary>
    void UpdateAnchor()
    {
        if (WeaponViewController.CurrentWeapon is { } look && (look.IsMovableAnchorX || look.IsMovableAnchorY))
        {
            var own = BulletAnchor.Position;
            var muzzle = look.FireAnchor.Position;
            BulletAnchor.Position = new(look.IsMovableAnchorX ? muzzle.X : own.X, look.IsMovableAnchorY ? muzzle.Y : own.Y, own.Z);
        }
        else if (BulletAnchor.LocalPosition.X != 0)
            BulletAnchor.LocalPosition = BulletAnchor.LocalPosition with { X = 0 };
    }
}
