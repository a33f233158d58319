using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>Shows a weapon, and plays its animations and sounds.</summary>
sealed class BaseWeaponView : AWeaponView
{
    public const string IdleState = "Idle";
    public const string ShotTrigger = "Shot";
    public const string ReloadFlag = "IsReloading";
    public const float HideSeconds = 0.12f;

    const float ShowSeconds = 0.3f;
    const int FramesBetweenKicks = 3;

    /// <summary>Each tier lowers the pitch by this share of the usual pitch.</summary>
    const float PitchPerTier = 0.04f;

    /// <summary>Grows when the weapon appears, and shrinks when the weapon disappears.</summary>
    [Given]
    public Transform Rig = null!;

    /// <summary>The muzzle flash, which varies in size.</summary>
    public Transform? Flash;

    /// <summary>The picture of the muzzle flash, if the picture depends on the tier.</summary>
    public Image? TierFlash;

    /// <summary>The projectile that is shown at the muzzle while the damage isn't doubled, if any.</summary>
    public Sprite? DefaultDamage;
    public Sprite? DoubleDamage;
    public Audio Sounds = new();
    public HapticsActions HapticsAction;
    public FxEnum DestroyFxEnum;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    Tween entrance;
    int lastKickFrame = -FramesBetweenKicks;
    int fireSoundId = AudioManager.NoSound;

    float Pitch => Sounds.FirePitch * (1 - PitchPerTier * Tier);

    protected override void OnDisable() => audioManager.StopSound(fireSoundId);

    public override void Init(WeaponPrefabInfo info)
    {
        base.Init(info);
        DestroyFxEnum = info.DestroyFx;
    }

    public override void SetTier(int tier)
    {
        base.SetTier(tier);
        TierFlash?.Sprite = Sprite.Named($"muzzle/{Math.Min(Tier + 1, AItem.MaxLevel)}");
    }

    public override void ResetState()
    {
        base.ResetState();
        ResetAllAnimations();
        IsAnimatorEnabled = false;
    }

    public override void Show()
    {
        ResetAllAnimations();
        entrance.Kill();
        Rig.LocalScale = new(0.7f);
        entrance = Rig.ScaleTo(Vector3.One, ShowSeconds).Ease(Ease.OutBack).OnRealTime();
    }

    public override void Hide()
    {
        entrance.Kill();
        entrance = Rig.ScaleTo(Vector3.Zero, HideSeconds).Ease(Ease.InQuad).OnRealTime();
    }

    public override void StartFiring()
    {
        base.StartFiring();
        lastKickFrame = Time.Frame - FramesBetweenKicks;
        if (Sounds.IsSingleSoundFire || Sounds.ClipName == "")
            return;
        audioManager.StopSound(fireSoundId);
        fireSoundId = audioManager.PlaySound(Sounds.ClipName, Pitch, looped: true);
    }

    public override void StopFiring()
    {
        base.StopFiring();
        audioManager.StopSound(fireSoundId);
    }

    public override void StartReloading()
    {
        base.StartReloading();
        Animator.Set(ReloadFlag, IsReloading = true);
    }

    public override void StopReloading()
    {
        base.StopReloading();
        Animator.Set(ReloadFlag, IsReloading = false);
    }

    public override void Shot()
    {
        base.Shot();
        if (Sounds.IsSingleSoundFire)
            PlayFireSound();
        Kick();
        if (hapticsController.IsExtendedHapticsEnabled)
            hapticsController.PlayAction(HapticsAction);
    }

    /// <summary>Shows the recoil and the flash of a shot, without the sound.</summary>
    public void Kick()
    {
        if (Time.Frame - lastKickFrame < FramesBetweenKicks)
            return;
        lastKickFrame = Time.Frame;
        Animator.Trigger(ShotTrigger);
        float size = Rng.Look.Range(0.85f, 1.15f);
        Flash?.LocalScale = new(Rng.Look.Range(0, 2) == 0 ? -size : size, size, 1);
    }

    public void SetDoubleDamageView() => Load(DoubleDamage);

    public void SetRegularDamageView() => Load(DefaultDamage);

    void Load(Sprite? projectile)
    {
        ProjectileView?.Sprite = projectile;
        ProjectileView?.IsEnabled = projectile is not null;
    }

    void PlayFireSound()
    {
        if (Sounds.ClipName == "")
            return;
        int pick = Rng.Look.Range(0, Sounds.AdditionalFireClipNames.Length + 1);
        audioManager.PlaySound(
            pick == 0 ? Sounds.TierClipNames.ElementAtOrLast(Tier) ?? Sounds.ClipName : Sounds.AdditionalFireClipNames[pick - 1],
            Pitch
        );
    }

    void ResetAllAnimations()
    {
        Animator.ResetTrigger(ShotTrigger);
        Animator.Set(FireFlag, false);
        Animator.Set(ReloadFlag, IsReloading = false);
        Animator.Play(IdleState);
        Animator.Evaluate();
    }

    public sealed class Audio
    {
        public string ClipName = "";
        public float FirePitch = 1;

        /// <summary>Clips by tier, in place of <see cref="ClipName"/>, which must still be set.</summary>
        public string[] TierClipNames = [];

        /// <summary>Whether each shot has a sound of its own. Otherwise one loop plays for as long as the weapon fires.</summary>
        public bool IsSingleSoundFire = true;

        /// <summary>More clips for single shots. Each shot plays the usual clip or one of these, at random.</summary>
        public string[] AdditionalFireClipNames = [];
    }
}
