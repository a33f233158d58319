/*
 * Scales the speed of animations and particles to the weapon's shots per second. The base class
 * asks WeaponsManager for the rate when the game enters StartPlay and passes it to KeepPace, where
 * each subclass turns it into CurrentSpeedUpFactor and applies it. A change of rate during play
 * has no effect until KeepPace is called again.
 */
namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>An observer that adapts to the rate of fire that the weapon has when a level starts.</summary>
abstract class RateOfFireObserver : WeaponViewObserver
{
    protected const float MinShotsPerSecond = 3;
    protected const float MaxShotsPerSecond = 20;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    public float CurrentSpeedUpFactor { get; protected set; } = 1;

    public abstract void KeepPace(float shotsPerSecond);

    protected override void OnGameStateEntered(GameState state)
    {
        if (state == GameState.StartPlay)
            KeepPace(weaponsManager.GetShotsPerSecond(weaponsManager.ActiveWeapon?.Config, weaponsManager.GetCurrentWeaponTier(), 0));
    }
}

/// <summary>Plays animations faster when the weapon fires faster.</summary>
sealed class WeaponViewAnimationSpeedUp : RateOfFireObserver
{
    public float MinSpeedFactor = 1;
    public float MaxSpeedFactor = 2;
    public Animator[] Animators = [];

    public override void KeepPace(float shotsPerSecond)
    {
        // Maps 3 to 20 shots per second onto the factor range. A rate of 11.5 lies halfway and
        // gives 1.5.
        CurrentSpeedUpFactor = Mathf.Lerp(
            MinSpeedFactor,
            MaxSpeedFactor,
            Mathf.InverseLerp(MinShotsPerSecond, MaxShotsPerSecond, shotsPerSecond)
        );
        foreach (var animator in Animators)
            animator.Speed = CurrentSpeedUpFactor;
    }
}

/// <summary>Adapts the speed of particles to the weapon's rate of fire.</summary>
sealed class WeaponViewShotParticlesSpeedUp : RateOfFireObserver
{
    public float SwitchShotsPerSecond = 8;
    public float MinSpeedFactorAfterSwitch = 1.5f;
    public float MaxSpeedFactorAfterSwitch = 2.2f;
    public Particles[] TargetFXs = [];

    float[]? initialSpeeds;

    public bool IsEffectModeBeforeSwitch { get; private set; }

    public override void KeepPace(float shotsPerSecond)
    {
        IsEffectModeBeforeSwitch = shotsPerSecond < SwitchShotsPerSecond;
        // The factor rises in two separate ramps and drops between them. From 3 to 8 shots it
        // climbs from 1 towards 8 / 3, about 2.67, so 5.5 shots give about 1.83. At 8 it starts
        // again from 1.5 and reaches 2.2 at 20, so 14 shots give 1.85.
        CurrentSpeedUpFactor = IsEffectModeBeforeSwitch
            ? Mathf.Lerp(
                1,
                SwitchShotsPerSecond / MinShotsPerSecond,
                Mathf.InverseLerp(MinShotsPerSecond, SwitchShotsPerSecond, shotsPerSecond)
            )
            : Mathf.Lerp(
                MinSpeedFactorAfterSwitch,
                MaxSpeedFactorAfterSwitch,
                Mathf.InverseLerp(SwitchShotsPerSecond, MaxShotsPerSecond, shotsPerSecond)
            );
        // The speeds are recorded on the first call only, so that repeated calls scale the initial
        // values and do not multiply up. They are matched by position, so TargetFXs must keep its
        // order after that.
        initialSpeeds ??= [.. TargetFXs.Select(effect => effect.Speed)];
        foreach (var (effect, speed) in TargetFXs.Zip(initialSpeeds))
            effect.Speed = speed * CurrentSpeedUpFactor;
    }
}
