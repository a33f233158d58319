/*
 * Holds what the screens of a lost level have in common: the summary panel, the way it is filled
 * and the way back to the menu. A subclass calls Summary in its Sketch, which sets the views that
 * OnOpening and Sample fill. An override of OnOpening has to call the base, which also makes Leave
 * usable again. Leave then goes through an ad, if the network is reachable, to GoToMenu.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.Advertising;
using Tumbrix.Ui.LevelFlow.Gauges;
using Tumbrix.Ui.LevelFlow.Loot;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Defeat;

/// <summary>The base of both screens of a lost level.</summary>
abstract class DefeatScreen : GameScreen
{
    Label cheer = null!;
    AttemptProgressView progress = null!;
    Element scoreArea = null!;
    ScoreRecordView scoreRecordView = null!;

    [Inject]
    protected readonly LevelResourceManager LevelResourceManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    bool isLeaving;

    // On snake and block levels the game opens this screen at once. The transition then waits, so that the player sees what happened.
    protected internal override UITransition? Transition
    {
        get
        {
            var pop = Ensure<PopTransition>();
            // Set at each read, because the kind of level can differ from one opening to the next.
            pop.FollowsDeath = levelManager.Traits.IsFormation;
            return pop;
        }
    }

    public override void Sample()
    {
        progress.Sample();
        cheer.Say(progress.Cheer);
        scoreRecordView.Sample();
    }

    /// <summary>Makes the panel that both defeat screens show.</summary>
    protected Panel Summary() =>
        Panel(
                "GAME_OVER",
                cheer = Title(),
                progress = Insert<AttemptProgressView>(),
                scoreArea = Well(scoreRecordView = Insert<ScoreRecordView>())
            )
            .Ribboned("red")
            .Wide(LevelLootView.Width);

    protected override void OnOpening()
    {
        isLeaving = false;
        progress.Show();
        cheer.Say(progress.Cheer);
        // The score is hidden on map event levels. Without a level model the comparison is with
        // null, so the score is shown.
        scoreArea.IsShown = levelManager.Model?.Parameters.LevelType != LevelType.MapEvent;
        scoreRecordView.Show();
    }

    protected override void OnClosing() => LevelResourceManager.RefreshAfterPlayerDie();

    protected void Leave()
    {
        // Several controls can ask to leave, and a second request would start another ad. The flag
        // stays set until the next opening.
        if (isLeaving)
            return;
        isLeaving = true;
        if (Network.IsReachable)
            gameAdsManager.TryShowInterstitialVideo(_ => GoToMenu());
        else
            GoToMenu();
    }

    void GoToMenu()
    {
        // The ad's callback may come after the game has moved on, so the state changes only if it
        // is still GameOver.
        if (gameStateManager.ActiveState == GameState.GameOver)
            gameStateManager.ChangeGameState(GameState.Waiting);
    }
}
