/*
 * Runs one tier's turret from its appearance to its wreck. Show arms it and starts the firing,
 * OnUpdate passes the barrel's angle to the weapon, ShowWear adds smoke as time runs out, Explode
 * swaps the view for flying pieces, and Hide gives back the effects. TurretController calls them
 * in that order, but Hide may come without Explode when a turret is removed early. The object is
 * reused, so Show has to reset what the last use left.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons;

namespace Tumbrix.Gameplay.Abilities.Turrets;

/// <summary>The look and the guns of one tier's turret.</summary>
public sealed class Turret : Component
{
    const float RiseSeconds = 0.3f;
    const float WreckSeconds = 1.2f;

    /// <summary>Everything that is hidden when the turret explodes.</summary>
    [Given]
    public Transform ViewPivot = null!;

    [Given]
    public Animator CannonAnim = null!;

    [Given]
    public Transform RotateAnchor = null!;

    [Given]
    public Transform FireAnchor = null!;

    [Given]
    public Transform FlashMuzzle = null!;

    [Given]
    public CannonAutoAimer CannonAutoAimer = null!;

    /// <summary>Throws the turret's pieces about when it explodes.</summary>
    [Given]
    public CannonExplodeController CannonExplode = null!;

    /// <summary>The turret's smoke. The first effect shows from the start, and the others join in the last seconds.</summary>
    public SceneObject[] DamagedEffects = [];
    public FlakGun[] FlakGuns = [];
    public string FireSoundName = "";
    public HapticsActions HapticsAction;
    public ChargeAbilityEffectType EffectType;
    public FxEnum AppearanceFxEnum;
    public FxEnum DestroyFxEnum;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly PlayerStatsManager playerStatsManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    DefaultCannonWeaponController? cannon;
    /// <summary>
    /// Both effects are borrowed from fxManager and held until Hide gives them back.
    /// </summary>
    SceneObject? appearanceEffect;
    SceneObject? destroyEffect;
    float showTime;

    internal void Show(TurretTierConfig config, float maxAimAngle, long flakDamage)
    {
        // The guns need their rate before the objects wake below, because FlakGun.OnEnable derives
        // the half-rate delay from it: 0.5 s gives 0.25 s.
        foreach (var gun in FlakGuns)
            gun.Init(config.FlakGun.DamageCooldown, flakDamage, config.FlakGun.DamageRadius);
        foreach (var effect in DamagedEffects)
            effect.IsActive = false;
        CannonAutoAimer.MaxAimAngle = maxAimAngle;
        // Without the reset, a reused turret would start with its last angle and turning speed.
        CannonAutoAimer.ResetRotation();
        ViewPivot.Object.IsActive = Object.IsActive = true;
        ViewPivot.ScaleTo(1, RiseSeconds).From(0.2f).Ease(Ease.OutBack).OnRealTime();
        appearanceEffect = Borrow(AppearanceFxEnum, Transform.Position);
        showTime = 0;
        Start(Arm(config).Fire());
    }

    internal void ShowWear(float secondsLeft)
    {
        // With three effects, 2.5 s left gives index 0, 1.5 s gives 1 and 0.5 s gives 2. The clamp
        // holds index 0 while more time is left, and index 2 once the time falls below zero.
        // Nothing is switched off here, so the smoke adds up.
        if (DamagedEffects.Length > 0)
            DamagedEffects[(int)Math.Clamp(DamagedEffects.Length - secondsLeft, 0, DamagedEffects.Length - 1)].IsActive = true;
    }

    internal void Explode()
    {
        // Ends the firing that Show started; this component sits above the hidden view and stays
        // active with the wreck.
        StopAll();
        ViewPivot.Object.IsActive = false;
        destroyEffect = Borrow(DestroyFxEnum, RotateAnchor.Position);
        CannonExplode.Explode(Transform.Position, Rng.Look.Range(0.55f, 1.65f));
        // The pieces have shrunk away after 1.2 s, before TurretController has the wreck removed
        // after 2 s.
        foreach (var piece in CannonExplode.Debris)
            piece.Transform.ScaleTo(0, WreckSeconds).From(1).Ease(Ease.InCubic).OnRealTime();
        audioManager.PlaySound("CannonHit");
    }

    internal void Hide()
    {
        fxManager.PushTurretVFXByEnum(AppearanceFxEnum, appearanceEffect);
        fxManager.PushTurretVFXByEnum(DestroyFxEnum, destroyEffect);
        // Forgotten at once, so that a second Hide can't give the same effects back twice.
        appearanceEffect = destroyEffect = null;
        CannonExplode.RestoreImmediately();
        Object.IsActive = false;
    }

    protected override void OnUpdate()
    {
        showTime += Time.SmoothDelta;
        cannon?.SetTouchedTime(showTime);
        cannon?.SetBulletAngle(RotateAnchor.LocalAngle);
    }

    DefaultCannonWeaponController Arm(TurretTierConfig config)
    {
        cannon = weaponsManager.CreateExtraController();
        if (FireSoundName != "")
            cannon.FireSoundName = FireSoundName;
        cannon.SetCannon(
            this,
            new CannonModel(CannonType.Turret, config.PlayingTime, config.PlayingTime, satelliteId: -1),
            CannonAnim,
            FireAnchor,
            FlashMuzzle
        );
        // The cooldown is a factor, so a slower gun hits harder with each bullet: at a fire speed
        // of 10, 0.1 s and 160 percent give 1.6, while 0.05 s and 80 percent give 0.4.
        cannon.DamageMultiplyCombiner.AddOrUpdateMultiplier(
            "Turret",
            playerStatsManager.GetPlayerFireSpeed() * config.DamageCooldown * config.DamagePercent * 0.01f
        );
        cannon.OnFire += OnFire;
        return cannon;
    }

    // The weapon plays no sound for single bullets at a high rate of fire, so the turret plays the sound.
    void OnFire()
    {
        hapticsController.PlayAction(HapticsAction);
        audioManager.PlaySound(cannon!.FireSoundName);
    }

    SceneObject? Borrow(FxEnum kind, Vector3 position)
    {
        var effect = fxManager.GetTurretByEnum(kind, Transform);
        effect?.Transform.Position = position;
        return effect;
    }
}
