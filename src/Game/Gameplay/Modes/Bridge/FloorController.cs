/*
 * Holds the bridge's health during a level and turns hits, repairs and state changes into looks,
 * sounds and signals. PreInit prepares for the tutorial, Init builds the model and starts
 * listening for balls that hit the ground, and Dispose ends both. A hit goes through TakeDamage to
 * the model, whose event moves the health bar, and to FloorView. At zero health the bridge either
 * collapses at once or, if a revive can mend it, waits for what comes next. The flags initialized,
 * isBroken and isPreDestroyed decide which steps still apply.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge.Looks;
using Tumbrix.Gameplay.Modes.Bridge.Screens;
using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The bridge that balls wear down. Without health it collapses, unless a revive mends it.</summary>
public sealed class FloorController : Component
{
    const float DangerShare = 0.25f;
    const float RepairFxHeight = 0.445f;
    const float TutorialBelowBar = 0.5f;
    const float LowestTutorialY = 210;

    /// <summary>Long enough for the player to read the hint during a fight.</summary>
    const float HintSeconds = 8;

    [Given]
    public FloorViewBase FloorView = null!;

    /// <summary>The place of the health bar: a canvas in world space.</summary>
    [Given]
    public Transform HealthViewHolder = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly EnvironmentCollidersController environmentCollidersController = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly BridgeHealth bridgeHealth = null!;

    [Inject]
    readonly StatManager statManager = null!;

    readonly Subscriptions ofTutorial = new();
    readonly Subscriptions ofLevel = new();
    /// <summary>
    /// Kept after Dispose, so initialized, not this field, tells whether a level is running.
    /// </summary>
    DestroyableFloorModel? model;
    Tween immortalTween;
    Tween hintEnd;
    /// <summary>
    /// The health has run out but the bridge still stands, waiting for a revive, a repair or
    /// GameOver.
    /// </summary>
    bool isPreDestroyed;
    /// <summary>
    /// The collapse has begun; from then on neither damage nor repairs count until the next Init.
    /// </summary>
    bool isBroken;
    bool initialized;

    /// <summary>
    /// Also true before the first Init, when there is no model and the health reads as 0.
    /// </summary>
    public bool IsDestroyed => Health <= 0;
    internal float Health => model?.Health ?? 0;
    public float FullHealth => model?.FullHealth ?? 0;

    /// <summary>All health from this level's repair kits, including any surplus over the full health.</summary>
    internal float RestoredHealthAmount { get; private set; }

    /// <summary>
    /// Made on first use and then kept, so a later change of the config doesn't swap the bar.
    /// </summary>
    internal DestroyableFloorHealthViewBase HealthView =>
        field ??= remoteConfigsManager.ParallaxEnvironmentConfig is { IsEnabled: true, NewBridgeHealthBar: true }
            ? Views.Make<DestroyableFloorHealthViewNew>(HealthViewHolder)
            : Views.Make<DestroyableFloorHealthView>(HealthViewHolder);

    DestroyableFloorConfig Config => remoteConfigsManager.DestroyableFloorConfig;
    bool IsDefended => remoteConfigsManager.BridgeDefenceConfig.IsEnabled;
    /// <summary>
    /// Holds for a defended bridge at a quarter of its health or less: with a full health of 400,
    /// from 100 down. Without a model the comparison is false.
    /// </summary>
    bool IsInDanger => IsDefended && model?.Share <= DangerShare;

    /// <summary>Sets up the undamaged bridge, for the menu and the start of a level.</summary>
    internal void PreInit()
    {
        FloorView.Init();
        hintEnd.Kill();
        HealthView.HideImmediate();
        HealthView.Hint.IsShown = false;
        ofTutorial.Clear();
        ofTutorial.Add(signalHub.Get<DestroyableFloorIntroTutorialStartedSignal>(), OnTutorialStarted);
        ofTutorial.Add(signalHub.Get<DestroyableFloorIntroTutorialFinishedSignal>(), OnTutorialFinished);
    }

    /// <summary>Called when a level on the bridge begins.</summary>
    internal void Init()
    {
        SetFloorState(true);
        model = new(CalculateBridgeHealth());
        model.OnHealthChanged += OnHealthChanged;
        HealthView.SetProgressWithoutAnimation(model.Share, FullHealth);
        HealthView.Show(force: true);
        HealthView.Hint.IsShown =
            statManager.GetStat(StatType.DestroyedFloorIntroCounter) == 0 && statManager.GetStat(StatType.LevelAttempts) == 0;
        // PreInit kills this timer when the next level is set up, so that it can't dismiss that
        // level's hint.
        hintEnd = Tween.After(HintSeconds, () => HealthView.Hint.Leave()).TiedTo(Object);
        FloorView.SetInitialHealth(FullHealth);
        FloorView.SetDangerFlashEnabled(false, null);
        ofLevel.Clear();
        ofLevel.Add(signalHub.Get<BallGroundHitSignal>(), OnBallHitGround);
        ofLevel.Add(signalHub.Get<GameStateChangedSignal>(), OnGameStateChanged);
        isPreDestroyed = isBroken = false;
        initialized = true;
        RestoredHealthAmount = 0;
    }

    public void Dispose()
    {
        // Otherwise the pending end of immortality could fall into the next level and change that
        // level's model.
        immortalTween.Kill();
        FloorView.SetDangerFlashEnabled(false, null);
        FloorView.Dispose();
        // A collapse switches the floor's colliders off, so they are put back on here.
        SetFloorState(true);
        HealthView.HideImmediate();
        ofTutorial.Clear();
        ofLevel.Clear();
        isBroken = initialized = false;
    }

    internal float CalculateBridgeHealth() => bridgeHealth.Calculate();

    public void TakeDamage(Vector3 position, long damage, ABallController? ball)
    {
        // The pattern also turns away a null model. An immortal bridge gets neither the damage nor
        // the effects below.
        if (!initialized || isBroken || model is not { IsImmortal: false })
            return;
        // The setter stops at 0 and raises OnHealthChanged, so the health bar is told before
        // IsDestroyed is read below.
        model.Health -= damage;
        FloorView.DamageFloor(position, damage);
        // The ball is passed on just for a blow that leaves no health, and it glows only on a
        // defended bridge.
        FloorView.SetDangerFlashEnabled(IsInDanger, IsDestroyed ? ball : null);
        fxManager.CreateFloorDamageFloater(position, FormattableString.Invariant($"{damage}"), ball?.Model.BallType.IsBoss() == true);
        if (IsDestroyed)
            GiveWay();
    }

    /// <summary>Restores health. <paramref name="restorePercent"/> is a share of the full health, from 0 to 1.</summary>
    public void RestoreHealth(float restorePercent)
    {
        if (!initialized || isBroken || gameStateManager.ActiveState is GameState.GameOver or GameState.LevelComplete)
            return;
        float amount = Mathf.Clamp01(restorePercent) * FullHealth;
        // Counts the whole amount: at 350 of 400 health, a share of 0.25 adds 100 here, though the
        // health rises by 50.
        RestoredHealthAmount += amount;
        Mend(amount);
        // A repair that lifts the health above 0 cancels the wait for a revive; a repair of 0
        // leaves it in force.
        isPreDestroyed &= IsDestroyed;
    }

    protected override void OnDestroy()
    {
        ofTutorial.Clear();
        ofLevel.Clear();
    }

    void SetFloorState(bool isActive)
    {
        environmentCollidersController.SetFloorState(isActive);
        environmentCollidersController.BounceOnFloor = isActive;
    }

    void OnBallHitGround(ABallController ball, Vector3 position)
    {
        bool isSpared = Config.UsePowerUpBallMinDamageOnDestroyableFloorLevels && ball.Model.BallType == BallType.PowerUp;
        TakeDamage(position, isSpared ? 1 : ball.Model.Value, ball);
    }

    void OnHealthChanged(float old, float health, float full)
    {
        // Guards the division below: a full health of 0 has no share to show.
        if (full <= 0)
            return;
        HealthView.SetProgress(health / full, full);
        if (old > health)
            HealthView.OnDamage(old, health, full);
        else
            HealthView.OnHeal(old, health, full);
    }

    void GiveWay()
    {
        hapticsController.PlayAction(HapticsActions.BridgeDestroy);
        // At 0 or less no revive can mend the bridge, so it falls now. Otherwise it stays up while
        // the signal announces the loss, and the collapse comes with GameOver.
        if (Config.RestoreFloorHpOnRevive <= 0)
        {
            OnFloorDestroyed();
            return;
        }
        isPreDestroyed = true;
        levelManager.Model?.LevelEndReason = LevelEndReason.Lava;
        signalHub.Get<FloorPreDestroyedSignal>().Dispatch();
    }

    /// <summary>
    /// Starts the collapse; FloorView sends the two signals at its end. This can run twice for one
    /// defeat: on the last hit, and again when the second signal has led to GameOver. The second
    /// run handles just the stones that still stand.
    /// </summary>
    void OnFloorDestroyed()
    {
        HealthView.Hide(force: false);
        SetFloorState(false);
        isBroken = true;
        FloorView.SetDangerFlashEnabled(false, null);
        FloorView.DestroyFloor(signalHub.Get<FloorCannonFallSignal>().Dispatch, signalHub.Get<FloorDestroyedSignal>().Dispatch);
    }

    void OnGameStateChanged(GameState previous, GameState current)
    {
        if (current is GameState.SecondChance or GameState.GameOver)
            HealthView.Hint.IsShown = false;
        if (current is GameState.GameOver or GameState.LevelComplete)
            HealthView.Hide(force: true);
        // GameOver brings the bridge down whatever caused the defeat. On a return from
        // SecondChance, a defended bridge is mended even if it had not given way, an undefended
        // one only if it had.
        if (current == GameState.LevelComplete)
            ShowWhole();
        else if (current == GameState.GameOver)
            OnFloorDestroyed();
        else if (previous == GameState.SecondChance && current == GameState.Playing && (isPreDestroyed || IsDefended))
            Revive();
    }

    /// <summary>Shows the undamaged bridge, even if the level was won while the bridge was falling.</summary>
    void ShowWhole()
    {
        immortalTween.Kill();
        // Must come before FloorView.Dispose, which empties the stones' health and so would leave
        // SetHealth without any effect on their looks.
        FloorView.SetHealth(FullHealth);
        FloorView.SetDangerFlashEnabled(false, null);
        FloorView.SetImmortalState(false);
        FloorView.Dispose();
        // A bridge that was falling also needs its stones put back and its colliders on. isBroken
        // stays set, so later hits are still ignored.
        if (!isBroken)
            return;
        FloorView.Init();
        SetFloorState(true);
    }

    void Revive()
    {
        // A full health of 400 and a share of 0.5 add 200 to whatever health is left.
        Mend(FullHealth * Config.RestoreFloorHpOnRevive);
        SetImmortal(true);
        // An earlier timer that is still running would end the new immortality too soon.
        immortalTween.Kill();
        immortalTween = Tween.After(Config.RestoreFloorImmortalityDuration, () => SetImmortal(false)).TiedTo(Object);
        isPreDestroyed = false;
        if (IsDefended)
            fxManager.CreateFloorRepairFx(FloorView.Transform.Position + Vector3.UnitY * RepairFxHeight, "");
    }

    /// <summary>
    /// The model caps the health at its full value. FloorView divides the new total evenly, so a
    /// repair also levels out stones that were worn unequally.
    /// </summary>
    void Mend(float amount)
    {
        model!.Health += amount;
        FloorView.SetHealth(Health);
        FloorView.SetDangerFlashEnabled(IsInDanger, null);
        audioManager.PlaySound("BridgeRepair");
    }

    void SetImmortal(bool isImmortal)
    {
        model!.IsImmortal = isImmortal;
        FloorView.SetImmortalState(isImmortal);
    }

    void OnTutorialStarted(Transform tutorial, Transform arrow)
    {
        // The tutorial's listeners exist before Init has built this level's model, so the full
        // health is calculated afresh.
        HealthView.SetProgressWithoutAnimation(1, CalculateBridgeHealth());
        HealthView.Show(force: true);
        FloorView.StartHighlight();
        tutorial.Position = tutorial.Position with { Y = HealthViewHolder.Position.Y - TutorialBelowBar };
        var box = tutorial.Object.Box;
        // Keeps the box from sinking below 210 when the bar, which it was just placed under, sits
        // low.
        box.Position = box.Position with { Y = Math.Max(box.Position.Y, LowestTutorialY) };
    }

    void OnTutorialFinished()
    {
        HealthView.Hide(force: true);
        FloorView.StopHighlight();
    }
}
