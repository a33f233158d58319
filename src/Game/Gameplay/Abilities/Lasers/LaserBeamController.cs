/*
 * Runs the laser from Activate to Deactivate: it shows the emitter and the beams of the current
 * tier, adjusts the cannon's controls and plays the looped sound. While the laser burns, each
 * physics step marks the balls that are hit, and late updates keep the laser on the cannon. Damage
 * is asked for from outside: TryTriggerDamage says whether a tick is due, and GetDamage returns
 * its amount. The tier comes from the laser ultimate unless SetupAsWeapon has supplied a getter,
 * which must happen before Activate for the main weapon to stay enabled.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons.Looks;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Abilities.Lasers;

/// <summary>The laser on the cannon: its emitter, its beams, and what they do to the balls in their way.</summary>
public sealed class LaserBeamController : Component
{
    internal const string MainTag = "LaserBeam";
    internal const string MiniTag = "MiniLaserBeam";
    internal const string SideTag = "SideLaserBeam";

    [Given]
    public LaserGenerator Generator = null!;

    [Given]
    public LaserBeamView[] ViewsByTier = null!;

    [Given]
    public Transform LaserHolder = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly CannonSizeController cannonSizeController = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    readonly DamagePace pace = new();
    /// <summary>
    /// For each kind of beam, the damage per second as computed at activation and the fraction not
    /// yet dealt. A tier change during the burn does not alter the rate.
    /// </summary>
    readonly Dictionary<string, (long PerSecond, float Left)> damageByTag = [];
    Func<int>? overriddenTierGetter;
    /// <summary>
    /// The view that was switched on, or null when the laser is off. Keeping it ensures that
    /// HideBeams hides that view even if the tier has changed since.
    /// </summary>
    LaserBeamView? shownView;
    int laserSoundId = AudioManager.NoSound;

    internal bool IsActive => shownView is not null;
    internal LaserBeamConfig Config => remoteConfigsManager.LaserBeamConfig;

    /// <summary>The current tier, counted from 0.</summary>
    internal int CurrentTier => overriddenTierGetter?.Invoke() ?? itemsManager.TierIndexOf(ItemType.Ultimate, (int)UltimateType.Laser);
    internal LaserBeamTierConfig CurrentTierConfig => Config.TierAt(CurrentTier);
    internal LaserBeamView CurrentView => ViewsByTier.Row(CurrentTier);

    bool IsWeaponMode => overriddenTierGetter is not null;
    CannonController? Cannon => cannonManager.GetMainCannon();

    public void Init() => signalHub.Get<CannonRestoreSignal>().AddListener(OnCannonRestored, this);

    /// <summary>Marks the laser as the main weapon. Any other laser switches the main weapon off while it burns.</summary>
    public void SetupAsWeapon(Func<int> tierGetter) => overriddenTierGetter = tierGetter;

    /// <summary>
    /// A second call while the laser burns does nothing, so the sound and the control changes are
    /// not stacked.
    /// </summary>
    public void Activate()
    {
        if (IsActive || Cannon is not { } cannon)
            return;
        // Places the laser at once; otherwise it would stay at its old position until the next
        // late update.
        FollowCannon();
        Transform.LocalScale = new(cannonSizeController.CurrentSize);
        Generator.Show(CurrentTier, cannon.CannonExplodeController);
        ShowBeams();
        if (!IsWeaponMode)
            cannon.CannonFireController.DisableMainWeaponControl(stopFire: true);
        cannon.CannonFireController.EnableCustomFingerUpTimescale(CurrentTierConfig.TimeScale);
        // Turns a percentage into a factor: 60 becomes 0.6, and 100 leaves the speed as it is.
        cannon.CannonInputController.SetSpeedMultiplier(CurrentTierConfig.CannonSpeedPercent * 0.01f);
        laserSoundId = audioManager.PlaySound("Laser", looped: true);
        // Starts all three kinds with no remainder, so no fraction carries over from an earlier
        // burn.
        foreach (string tag in (string[])[MainTag, MiniTag, SideTag])
            damageByTag[tag] = (GetDamagePerSecond(tag), 0);
    }

    /// <summary>
    /// Undoes the steps of Activate. It needs the main cannon too, because the controls to give
    /// back belong to it.
    /// </summary>
    public void Deactivate()
    {
        if (!IsActive || Cannon is not { } cannon)
            return;
        Generator.Hide();
        HideBeams();
        audioManager.StopSound(laserSoundId);
        if (!IsWeaponMode)
            cannon.CannonFireController.EnableMainWeaponControl(fire: true);
        cannon.CannonFireController.DisableCustomFingerUpTimescale();
        cannon.CannonInputController.SetSpeedMultiplier(1);
    }

    /// <summary>Starts the beams' effects again.</summary>
    public void OnRecharged()
    {
        if (!IsActive)
            return;
        // Hiding first hands the old effects back to their pool; showing again would overwrite the
        // references to them. Sound, controls and damage remainders go on unchanged.
        HideBeams();
        ShowBeams();
    }

    /// <summary>
    /// Called with a null ball, or one without a bounce controller, it does nothing.
    /// </summary>
    public void OnBallHit(Collider beam, BallController? ball) => ball?.BounceController?.AddForce(new(0, CurrentTierConfig.PushForce));

    /// <summary>Whether the next tick of damage is due. One timer serves all beams and all balls.</summary>
    public bool TryTriggerDamage(string tag) => pace.TryPass(Config.DamageCooldown);

    /// <summary>The damage of one hit, rounded down. The rest is added to the next hit of the same kind of beam.</summary>
    public long GetDamage(string tag)
    {
        // Any other tag counts as the main beam, so the dictionary holds no more than three
        // entries.
        if (tag is not (MiniTag or SideTag))
            tag = MainTag;
        var (perSecond, left) = damageByTag.GetValueOrDefault(tag);
        // At 100 damage per second and a cooldown of 0.025, a tick is worth 2.5: the first hit
        // deals 2 and keeps 0.5, the second deals 3 and keeps 0.
        float total = Config.DamageCooldown * perSecond + left;
        damageByTag[tag] = (perSecond, total - MathF.Floor(total));
        return (long)total;
    }

    internal long GetDamagePerSecond(string tag)
    {
        var tier = CurrentTierConfig;
        string formula = tag switch
        {
            MiniTag => tier.MiniBeams.DamagePerSecondFormula,
            SideTag => tier.SideBeams.DamagePerSecondFormula,
            _ => tier.DamagePerSecondFormula,
        };
        return (long)formula.ComputeForItem(Config);
    }

    /// <summary>
    /// Runs after the ordinary updates, so movement made in them is already included.
    /// </summary>
    protected override void OnLateUpdate() => FollowCannon();

    protected override void OnFixedUpdate()
    {
        if (shownView is null)
            return;
        if (hapticsController.IsExtendedHapticsEnabled)
            hapticsController.PlayAction(HapticsActions.LaserShoot);
        shownView.MarkHits();
    }

    void ShowBeams()
    {
        shownView = CurrentView;
        shownView.Show(CurrentTierConfig.PlayingTime);
    }

    void HideBeams()
    {
        shownView?.Hide(LaserHolder);
        shownView = null;
    }

    void FollowCannon()
    {
        if (Cannon?.CannonFireController.WeaponViewController.CurrentWeapon is not { } weapon)
            return;
        Transform.Position = weapon.LaserAnchorPosition;
        // Only the holder of the beams turns, not the emitter beside it. Weapons of another type
        // shoot straight up.
        LaserHolder.Rotation = (weapon as CharacterWeaponView)?.LaserAnchorRotation ?? Quaternion.Identity;
    }

    /// <summary>
    /// Puts the emitter back on the restored cannon, but leaves it visible only if the laser still
    /// burns.
    /// </summary>
    void OnCannonRestored() => Generator.Restore(Cannon?.CannonExplodeController, IsActive);
}
