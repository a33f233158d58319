/*
 * Gives progress views one subscription call that runs the same callback after a destroyed ball,
 * added score or the start of play.
 */
namespace Tumbrix.Ui.Shared.Progress;

/// <summary>Subscribes to the signals after which a level's progress may have changed.</summary>
static class LevelProgressSignals
{
    public static void AddLevelProgress(this Subscriptions subscriptions, SignalHub signalHub, Action refresh)
    {
        subscriptions.Add(signalHub.Get<BallDestroyedSignal>(), _ => refresh());
        subscriptions.Add(signalHub.Get<LevelScoreAddedSignal>(), _ => refresh());
        subscriptions.Add(signalHub.Get<GameStateChangedSignal>(), OnGameStateChanged);

        void OnGameStateChanged(GameState previous, GameState next)
        {
            // Other states don't trigger the callback, so a view must handle leaving play itself.
            if (next == GameState.Playing)
                refresh();
        }
    }
}
