/*
 * Runs the show around a burst, while BossAttacks throws the balls. Play starts the charge and
 * schedules three steps: the attack clip, Discharge and Finish. Discharge comes after the same
 * delay as the first ball of BossAttacks. Two flags track progress: isCharging lasts until
 * Discharge, and IsAnimating until Finish, so that other animations hold back. StopAll can cut in
 * at any moment, on game over or when the component is disabled, and undoes whatever is still in
 * effect.
 */
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Modes.Bosses.Looks;

/// <summary>
/// The numbers are indexes into AngryVeins.
/// </summary>
public enum BurstType
{
    First = 0,
    Second = 1,
}

/// <summary>The charge before a burst: the boss swells, cracks and trembles while time and music slow down.</summary>
public sealed class BossBallBurstPhaseEffect : Component
{
    internal const string Appear = nameof(Appear);

    /// <summary>The time in the attack's clip at which the first ball should appear, in seconds.</summary>
    internal const float WaitBeforeEffect = 55 / 60f;

    const float ExtraDuration = 0.5f;
    const float ShortestPreparation = 0.2f;
    const float Trembling = 0.15f;
    const int Vibrato = 30;
    const float ChargePitch = 0.95f;

    /// <summary>One vein for each <see cref="BurstType"/>.</summary>
    [Given]
    public Animator[] AngryVeins = [];

    [Given]
    public BossBallView BallView = null!;

    [Given]
    public BossEyes BossEyes = null!;

    [Given]
    public Renderer Cracks = null!;

    /// <summary>The particles that the boss sucks in during the charge.</summary>
    [Given]
    public Particles Gathering = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly SlowMotionManager slowMotionManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    int chargeSound = AudioManager.NoSound;
    bool isCharging;

    internal bool IsAnimating { get; private set; }

    Animator Animator => BallView.Animator;

    public void Play(BurstType type, BossSecondPhaseBurstConfig burstConfig)
    {
        var delay = burstConfig.Delay;
        // Steps left from an earlier burst would otherwise end this charge too soon.
        Tween.KillAll(this);
        IsAnimating = isCharging = true;
        BossEyes.Pause();
        hapticsController.Play(new HapticConstantParams(Amplitude: 0.6f, Frequency: 0.2f, delay));
        AngryVeins[(int)type].Object.IsActive = true;
        AngryVeins[(int)type].Trigger(Appear);
        Animator.Trigger(BossClips.BurstPrepare);
        Animator.Transform.ShakePosition(Trembling, delay, Vibrato, fadeOut: false).Tag(this);
        Gathering.Play();
        slowMotionManager.SetSlowMotion(immediate: false);
        audioManager.SetMusicPitch(ChargePitch);
        chargeSound = audioManager.PlaySound("BossCharge");
        Cracks.FadeTo(1, delay).Tag(this);

        // Starts the clip early, so that its throw falls on the end of the delay. A delay of 2
        // gives 1.08 seconds; the default of 0.5 would give less than zero, so the clip starts
        // after 0.2.
        After(Math.Max(delay - WaitBeforeEffect, ShortestPreparation), () => Animator.Trigger(BossClips.BurstAttack));
        After(delay, Discharge);
        // The last ball comes Count - 1 cooldowns after the first. By default that makes 0.5 + 0.1
        // * 1 + 0.5 = 1.1 seconds.
        After(delay + burstConfig.Cooldown * (burstConfig.Count - 1) + ExtraDuration, Finish);
    }

    public new void StopAll()
    {
        Tween.KillAll(this);
        // Must be asked before EndCharge, which clears the flag. After the discharge, the
        // vibration has already run its length.
        if (isCharging)
            hapticsController.Stop();
        EndCharge();
        if (IsAnimating)
            Finish();
        // Finish leaves the veins on, so they stay visible between bursts and go only here.
        foreach (var vein in AngryVeins)
            vein.Object.IsActive = false;
    }

    protected override void OnEnable() => signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);

    protected override void OnDisable()
    {
        signalHub.Get<GameStateChangedSignal>().RemoveListener(OnGameStateChanged);
        StopAll();
    }

    void After(float seconds, Action step) => Tween.After(seconds, step).Tag(this);

    void Discharge()
    {
        EndCharge();
        BallView.Roar.Play();
        signalHub.Get<ShakeCameraSignal>().Dispatch(CameraShakeType.BossAdditionalPhase, 0);
    }

    /// <summary>
    /// Can run twice for one burst, from Discharge and again from StopAll. The flag makes sure that
    /// sound, pitch and time are restored once per charge.
    /// </summary>
    void EndCharge()
    {
        // A shake that is killed halfway would leave the boss off its place.
        Animator.Transform.LocalPosition = default;
        Cracks.Alpha = 0;
        if (!isCharging)
            return;
        isCharging = false;
        Gathering.Stop();
        audioManager.StopSound(chargeSound);
        audioManager.SetMusicPitch(1);
        // While a revive is offered, time must stay stopped.
        if (gameStateManager.ActiveState == GameState.Playing)
            slowMotionManager.SetToNormal(immediate: false);
    }

    void Finish()
    {
        Animator.Trigger(BossClips.Idle);
        IsAnimating = false;
        BossEyes.Resume();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Any state other than playing or game over only pauses the charge's sound, so that it can
        // go on when play resumes.
        if (next == GameState.GameOver)
            StopAll();
        else if (next == GameState.Playing)
            audioManager.ResumeSound(chargeSound);
        else
            audioManager.PauseSound(chargeSound);
    }
}
