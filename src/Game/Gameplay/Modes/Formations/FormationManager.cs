using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Gameplay.Surroundings;
using Tumbrix.Ui.LevelFlow.Tutorials;

namespace Tumbrix.Gameplay.Modes.Formations;

/// <summary>What snakes and falling blocks share: the balls come down together, carry prizes, and wreck the cannon if they land.</summary>
public abstract class FormationManager(LevelType type) : IInitializable
{
    const float DangerCheckSeconds = 0.5f;
    const float DangerSeconds = 2;
    const float SecondsToWreck = 0.25f;

    [Inject]
    protected readonly SignalHub SignalHub = null!;

    [Inject]
    protected readonly LevelManager LevelManager = null!;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly BallSpawnManager BallSpawnManager = null!;

    [Inject]
    protected readonly PlayerDataManager PlayerDataManager = null!;

    [Inject]
    protected readonly FxManager FxManager = null!;

    [Inject]
    protected readonly AudioManager AudioManager = null!;

    [Inject]
    protected readonly AnalyticsManager AnalyticsManager = null!;

    [Inject]
    protected readonly LevelAlerts LevelAlerts = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly LevelRewardsCalculator levelRewardsCalculator = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly ThemeManager themeManager = null!;

    [Inject]
    readonly ArrowTutorialManager arrowTutorialManager = null!;

    EnvironmentController? raisedGround;
    Routine? dangerWatch;
    Routine? wrecking;
    Routine? leaving;
    bool isRunning;
    bool hasArrived;

    /// <summary>What each ball carries, in spawn order.</summary>
    public List<BaseLevelDrop>[] Drops { get; private set; } = [];

    protected abstract bool IsDangerNear { get; }
    protected abstract bool IsOffScreen { get; }

    bool IsOwnLevel => LevelManager.Model?.Parameters.LevelType == type;

    public virtual void Init()
    {
        SignalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        SignalHub.Get<BallSpawnedSignal>().AddListener(OnBallSpawned);
    }

    /// <summary>Called when a level of this kind is about to be played.</summary>
    protected abstract void Prepare(LevelModel level);

    protected virtual void OnPlayBegun() { }

    protected abstract void Enlist(ABallController ball);

    protected abstract void Finish(LevelModel level, bool isWon);

    /// <summary>Cleans up after a level of this kind.</summary>
    protected abstract void Disband();

    protected void PlanRewards(BaseLevelRewardConfig config) =>
        Drops = levelRewardsCalculator.GetRewards(config, LevelManager.LevelNumber, LevelManager.LevelTotalSmallBallsCount + 1);

    /// <summary>Counts the first <paramref name="most"/> level starts, and shows the tutorial's arrows at all but the last.</summary>
    protected void CountTutorial(ref int shown, int most)
    {
        if (shown < most && ++shown < most)
            arrowTutorialManager.ActivateTutorial();
    }

    /// <summary>Wrecks the cannon because the formation has reached the ground. Only the first call in a level counts.</summary>
    protected void Arrive(LevelEndReason reason, float force)
    {
        if (hasArrived)
            return;
        hasArrived = true;
        statManager.IncreaseStat(StatType.LevelAttempts);
        raisedGround = themeManager.GetThemeObject();
        raisedGround?.SetGroundSortingLayer(SortingLayers.Drop);
        foreach (var ball in BallSpawnManager.Balls.Where(IsUnseen).ToList())
            Withdraw(ball);
        wrecking = App.Start(Wreck(reason, force));
    }

    protected virtual void Withdraw(ABallController ball)
    {
        ball.Model.Value = 0;
        ball.Model.State = BallState.Blasted;
        BallSpawnManager.Withdraw(ball);
    }

    static bool IsUnseen(ABallController ball) => ball.View.VisibilityTracker is { HasBecomeVisibleAtLeastOnce: false };

    void OnBallSpawned(ABallController ball)
    {
        if (!isRunning || !IsOwnLevel)
            return;
        // The count already includes this ball, so the ball's index is one less.
        var drops = Drops.ElementAtOrDefault(LevelManager.Model!.SpawnedTotalBallsCount - 1);
        ball.Model.AddDrops(drops?.Where(drop => drop.Amount >= 1));
        Enlist(ball);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // The player may be back in the menu before the formation has left the screen.
        if (next is GameState.Waiting or GameState.StartPlay or GameState.Reload)
            CleanUp();
        if (!IsOwnLevel)
            return;
        if (next == GameState.StartPlay)
            Begin(LevelManager.Model!);
        else if ((previous, next) is (GameState.StartPlay, GameState.Playing))
            OnPlayBegun();
        else if (isRunning && next is GameState.GameOver or GameState.LevelComplete)
            End(LevelManager.Model!, isWon: next == GameState.LevelComplete);
    }

    void Begin(LevelModel level)
    {
        isRunning = true;
        hasArrived = false;
        Prepare(level);
        dangerWatch = App.Start(WatchForDanger());
    }

    void End(LevelModel level, bool isWon)
    {
        StopWarning();
        Finish(level, isWon);
        if (isWon)
            CleanUp();
        else
            leaving = App.Start(CleanUpWhenGone());
    }

    IEnumerator<Wait> WatchForDanger()
    {
        do yield return Wait.Seconds(DangerCheckSeconds);
        while (!IsDangerNear);
        FxManager.ShowDangerFullScreenEffect();
        LevelAlerts.ShowDanger();
        yield return Wait.RealSeconds(DangerSeconds);
        FxManager.HideDangerFullScreenEffect();
    }

    void StopWarning()
    {
        App.Stop(dangerWatch);
        FxManager.HideDangerFullScreenEffect();
    }

    /// <summary>Repeats the hit until the game is over: a paused level ignores hits, and a revived player has to be hit again.</summary>
    IEnumerator<Wait> Wreck(LevelEndReason reason, float force)
    {
        do
        {
            yield return Wait.RealSeconds(SecondsToWreck);
            LevelManager.Model?.LevelEndReason = reason;
            if (gameStateManager.ActiveState == GameState.Playing && cannonManager.GetMainCannon()?.CannonModel is { } cannon)
                SignalHub.Get<CannonHitSignal>().Dispatch(cannon, (long)MathF.Ceiling(cannon.FullHealth), force);
        } while (gameStateManager.ActiveState != GameState.GameOver);
    }

    IEnumerator<Wait> CleanUpWhenGone()
    {
        yield return Wait.Until(() => IsOffScreen);
        CleanUp();
    }

    void CleanUp()
    {
        if (!isRunning)
            return;
        isRunning = false;
        StopWarning();
        App.Stop(wrecking);
        App.Stop(leaving);
        Disband();
        if (raisedGround.IsAlive())
            raisedGround.SetGroundSortingLayer(SortingLayers.Environment);
        raisedGround = null;
        BallSpawnManager.ClearBalls();
    }
}
