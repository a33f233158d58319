/*
 * Offers a revive after a loss and carries out the answer. Entering blows up the hit cannon, if
 * there is one, and opens the popup after a short delay. The answer comes back as a signal: a
 * revive is recorded and returns to PlayingState, while a retry goes on to GameOver. PlayingState
 * has stopped time before this state, so accepting a revive must start it again.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Revives.Screens;

namespace Tumbrix.Core.States;

/// <summary>The cannon or the bridge is destroyed, and a revive is offered.</summary>
sealed class SecondChanceState : AGameState
{
    const string RevivedGhost = "SecondChanceState";
    const float GhostDelay = 0.01f;
    const float OfferDelay = 0.1f;
    const float RestoreSpeed = 2;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly ReviveLedger reviveLedger = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly SecondChancePopupController secondChancePopupController = null!;

    /// <summary>Null if the bridge was destroyed instead.</summary>
    CannonController? HitCannon => CannonManager.GetMainCannon() is { CannonModel.IsHit: true } cannon ? cannon : null;

    public override void OnStateEnter(GameState previousState)
    {
        signalHub.Get<SecondChanceRequestedSignal>().AddListener(OnSecondChanceRequested);
        signalHub.Get<RetryRequestedSignal>().AddListener(OnRetry);
        HitCannon?.ExplodeCannon();
        // Raised on each entry, even if the player then revives. StartPlayState shortens the intro
        // once this count is above 0.
        statManager.IncreaseStat(StatType.LevelAttempts);
        After(OfferDelay, secondChancePopupController.Open);
        GameUIStates.Gameplay.GoTo<SecondChanceUIState>();
    }

    public override void OnStateExit(GameState nextState)
    {
        signalHub.Get<SecondChanceRequestedSignal>().RemoveListener(OnSecondChanceRequested);
        signalHub.Get<RetryRequestedSignal>().RemoveListener(OnRetry);
        // On other exits the cannon stays destroyed here, and WaitingState restores it later.
        if (nextState is GameState.Playing or GameState.LevelComplete)
            HitCannon?.RestoreCannon(RestoreSpeed, signalHub.Get<CannonRestoreSignal>().Dispatch);
    }

    // The screen that offers the revive has taken the cost already.
    void OnSecondChanceRequested(ReviveMode reviveMode, SuperNumber cost)
    {
        // Without a level, the request ends here before time, counters or state are touched.
        if (LevelManager.Model is not { } level)
            return;
        ResumeSlowly();
        reviveLedger.Record(level, reviveMode);
        GameStateManager.ChangeGameState(GameState.Playing);
        // Covers all cannons and shows the effect, unlike the ghost after an ordinary hit, which
        // covers only the main cannon and leaves the view alone.
        CannonManager.SetAllCannonsGhost(
            RevivedGhost,
            remoteConfigsManager.ProgressiveReviveConfig.GhostDuration,
            GhostDelay,
            setView: true
        );
        // PlayingState started this sound when the level was lost.
        audioManager.StopSound("GameLose");
        signalHub.Get<SecondChanceUsedSignal>().Dispatch();
    }

    void ResumeSlowly()
    {
        if (remoteConfigsManager.GameCoreConfig.UseSlowMo)
        {
            // Leaves the full stop for normal time first, and then enters slow motion from there.
            SlowMotionManager.SetToNormal(immediate: true);
            SlowMotionManager.SetSlowMotion(immediate: true);
        }
        else
            SlowMotionManager.SetTemporarySlowMotion();
    }

    void OnRetry()
    {
        GameStateManager.ChangeGameState(GameState.GameOver);
        audioManager.PlaySound("ButtonRetry");
    }
}
