using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>Starts the level as soon as the finger comes down, so that the same finger goes on to steer the cannon.</summary>
sealed class PlayButton : Component
{
    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    /// <summary>For sketches: makes an invisible button over the whole screen.</summary>
    public static Element Everywhere() => Stack().Cover().Solid().Named(nameof(PlayButton)).Also(it => it.Object.Add<PlayButton>());

    protected override void OnPress() => OfflineGate.Pass(StartLevel);

    void StartLevel()
    {
        // This button stays on the screen while an offer is shown before the level, and must not start the level again.
        if (gameStateManager.ActiveState != GameState.Waiting)
            return;
        levelManager.GenerateLevel();
        gameStateManager.ChangeGameState(GameState.StartPlay);
        hapticsController.PlayAction(HapticsActions.UITapToPlay);
    }
}
