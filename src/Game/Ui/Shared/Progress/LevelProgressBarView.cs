/*
 * Keeps two fill values, the target that the level's progress dictates and a follower that glides
 * towards it, and draws both in one bar. Progress signals reach Aim, which moves only the target;
 * OnLateUpdate then moves the follower on each frame of play. Refresh, which also runs on a state
 * change away from play, rereads the boss flag on which Aim and Draw depend and snaps the follower
 * to the target.
 */
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Ui.Shared.Progress;

/// <summary>The progress bar of a level. It fills as balls burst, or shows the health of a boss.</summary>
public sealed class LevelProgressBarView : LiveView
{
    const float MinValueForBoss = 0.03f;
    const float FillLerpSpeed = 10;

    Bar bar = null!;
    Element bossSecondPhaseState = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    LevelModel? levelInSecondPhase;
    bool isBoss;
    float targetFillAmount;
    float follower;

    protected override Element Sketch() =>
        Stack(bar = Bar().Sized(640, 60), bossSecondPhaseState = Sticker("red", Small("x2")).Straddle(Anchor.Right).Hidden());

    /// <summary>
    /// A boss bar empties as the level passes: 0.25 passed gives 0.75, and 0.99 gives 0.03, so a
    /// sliver of health remains. Other levels are clamped only below zero.
    /// </summary>
    internal static float TargetFill(float passed, bool isBoss) => isBoss ? Math.Max(MinValueForBoss, 1 - passed) : Math.Max(0, passed);

    public override void Sample()
    {
        targetFillAmount = 0.62f;
        follower = 0.5f;
        Draw();
    }

    protected override void Listen(Subscriptions subscriptions)
    {
        subscriptions.AddLevelProgress(SignalHub, Aim);
        subscriptions.Add(SignalHub.Get<GameStateChangedSignal>(), OnGameStateChanged);
        subscriptions.Add(SignalHub.Get<BossSecondPhaseStartedSignal>(), _ => OnSecondPhase());
    }

    protected override void Refresh()
    {
        if (levelManager.Model is not { } level)
            return;
        isBoss = level.Parameters.LevelType.IsBoss();
        bar.Colour = isBoss ? "red" : "yellow";
        bossSecondPhaseState.IsShown = levelInSecondPhase == level;
        Aim();
        follower = targetFillAmount;
        Draw();
    }

    protected override void OnLateUpdate()
    {
        if (gameStateManager.ActiveState != GameState.Playing)
            return;
        // A frame of 0.02 seconds closes a fifth of the remaining gap.
        follower = Mathf.Lerp(follower, targetFillAmount, FillLerpSpeed * Time.RealDelta);
        Draw();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Must precede Refresh, which compares this model with the current one to decide on the
        // sticker.
        if (next is GameState.GameOver or GameState.LevelComplete)
            levelInSecondPhase = null;
        if (next != GameState.Playing)
            Refresh();
    }

    void OnSecondPhase()
    {
        levelInSecondPhase = levelManager.Model;
        bossSecondPhaseState.Arrive();
    }

    void Aim()
    {
        if (levelManager.Model is not null)
            targetFillAmount = TargetFill(levelManager.GetLevelPercentPassed(1), isBoss);
    }

    /// <summary>
    /// A boss's health drops at once while the change trails behind; otherwise the fill trails and
    /// the change runs ahead.
    /// </summary>
    void Draw() => (bar.Value, bar.Change) = isBoss ? (targetFillAmount, follower) : (follower, targetFillAmount);
}
