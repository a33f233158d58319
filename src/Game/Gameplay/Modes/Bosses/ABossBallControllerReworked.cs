using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bosses.Looks;

namespace Tumbrix.Gameplay.Modes.Bosses;

/// <summary>A boss enters, follows its pattern and throws balls. As it loses health, it can fly into a rage, at most twice.</summary>
public abstract class ABossBallControllerReworked : ABallController
{
    const float MinSecondsBetweenBossPhases = 3;

    [Given]
    public Transform BallSpawnAnchor = null!;

    [Given]
    public BossBallBurstPhaseEffect BurstPhaseEffect = null!;

    [Inject]
    protected readonly AudioManager AudioManager = null!;

    [Inject]
    readonly Camera camera = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    readonly List<Tween> movementSequences = [];
    readonly Subscriptions subscriptions = new();
    BossAttacks? attacks;
    Tween appearSequence;
    BossConfig config = new();
    bool isFirstPhaseActive;
    bool isSecondPhaseActive;
    double firstPhaseStartedTime;
    float moveSpeedMultiplier;

    public abstract BallType BossBallType { get; }

    public BossBallView BossView => (BossBallView)View;

    protected float ScreenTop => cameraPositionController.GameplayPositionY + camera.Size;

    /// <summary>The height at which a flying boss begins its pattern, the same on every screen that is high enough.</summary>
    protected float HoverHeight => Mathf.Clamp(ScreenTop, 0, 8);

    public override void Init(BallModel model, int order)
    {
        base.Init(model, order);
        Halt();
        config = remoteConfigsManager.BossReworkedConfig.GetBossConfig(BossBallType, levelManager.LevelNumber);
        isFirstPhaseActive = isSecondPhaseActive = false;
        firstPhaseStartedTime = double.NegativeInfinity;
        moveSpeedMultiplier = 1;
        BurstPhaseEffect.StopAll();
        attacks = diContainer.Fill(new BossAttacks(this));
        attacks.Prepare(config, levelManager.LevelNumber);
        subscriptions.Add(signalHub.Get<OnBallCommonDamageSignal>(), OnBallGotDamage);
        subscriptions.Add(signalHub.Get<OnCriticalDamageSignal>(), OnBallGotDamage);

        Transform.Position = new(0, 20, 0);
        Transform.LocalAngle = 0;
        appearSequence = PlayEntrance().OnComplete(OnEntranceComplete);
    }

    /// <summary>Whether the boss will be high enough after the delay for the player to dodge a burst of balls.</summary>
    public virtual bool IsHighEnoughAfterDelay(float delay) => true;

    /// <summary>Moves the boss from above the screen to where its pattern begins.</summary>
    protected abstract Tween PlayEntrance();

    protected abstract void StartMoving();

    /// <summary>Repeats a tween forever. The base <see cref="OnUpdate"/> adapts the tween's pace to freezes and rages.</summary>
    protected Tween Repeat(Tween movement, LoopType type = LoopType.Restart)
    {
        movementSequences.Add(movement.Loops(Tween.Forever, type).TiedTo(Object));
        return movement;
    }

    protected override void OnUpdate()
    {
        if (!MoveController.TryGetDeltaTime(out _))
            return;
        foreach (var sequence in movementSequences)
        {
            var movement = sequence;
            movement.TimeScale = MoveController.FreezeValue * moveSpeedMultiplier;
        }
    }

    protected override void OnDisable() => Halt();

    void Halt()
    {
        appearSequence.Kill();
        foreach (var sequence in movementSequences)
            sequence.Kill();
        movementSequences.Clear();
        subscriptions.Clear();
        StopAll();
    }

    void OnEntranceComplete()
    {
        // Frost can keep a beaten boss on the field. Such a boss must not begin to fight.
        if (Model.State == BallState.Blasted)
            return;
        Model.State = BallState.Normal;
        BossView.AnimateBallSpawn();
        attacks!.Begin();
        StartMoving();
    }

    void OnBallGotDamage(ABallController ball, DamageSource source, long damage)
    {
        // A rage changes the speed of time, but time must stay stopped while a revive is offered.
        if (ball != this || Model.Value == 0 || gameStateManager.ActiveState != GameState.Playing)
            return;
        var healthPercent = 100f * Model.Value / Model.OriginalValue;
        if (!isFirstPhaseActive && ShouldStartPhase(config.FirstPhase, healthPercent))
        {
            isFirstPhaseActive = true;
            firstPhaseStartedTime = Time.RealNow;
            signalHub.Get<BossSecondPhaseStartedSignal>().Dispatch(this);
            StartBossPhase(BurstType.First, config.FirstPhase);
        }
        else if (
            !isSecondPhaseActive
            && (isFirstPhaseActive || !config.FirstPhase.IsEnabled)
            && ShouldStartPhase(config.SecondPhase, healthPercent)
        )
        {
            // A second rage that would begin too soon after the first is skipped for good.
            isSecondPhaseActive = true;
            if (Time.RealNow - firstPhaseStartedTime >= MinSecondsBetweenBossPhases)
                StartBossPhase(BurstType.Second, config.SecondPhase);
        }
    }

    bool ShouldStartPhase(BossSecondPhaseConfig phase, float healthPercent) =>
        phase.IsEnabled && healthPercent <= phase.HealthPercent && IsHighEnoughAfterDelay(phase.BallBurst.Delay);

    void StartBossPhase(BurstType type, BossSecondPhaseConfig phase)
    {
        BurstPhaseEffect.Play(type, phase.BallBurst);
        moveSpeedMultiplier = phase.MoveSpeedMutiplier;
        attacks!.BeginPhase(phase);
    }
}
