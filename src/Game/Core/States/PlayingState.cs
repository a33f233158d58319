/*
 * Runs the level from its start, or from a resume, until the cannon or the bridge is lost.
 * Entering hooks up the hit and floor signals, closes the start screens, eases time in and, except
 * after a pause, restarts the music. A fatal hit goes through OnCannonHit and OnCannonDestroyed to
 * SwitchToNextState, while a destroyed floor goes there directly. That method stops time and
 * chooses between a revive offer and the end of the game. Leaving removes the signal listeners, so
 * each entry has to add them again.
 */
using Tumbrix.Core.Offline;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Revives.Screens;
using Tumbrix.Ui.LevelFlow.Gauges;
using Tumbrix.Ui.LevelFlow.Start;

namespace Tumbrix.Core.States;

/// <summary>A level is played. If the cannon or the bridge is destroyed, a revive is offered or the game is over.</summary>
sealed class PlayingState : AGameState
{
    const string HurtGhost = "CannonHealthDecreased";

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly FlowPanels flowPanels = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly LogoPanelController logoPanelController = null!;

    [Inject]
    readonly SecondChancePopupController secondChancePopupController = null!;

    [Inject]
    readonly ItemsChargePanelController itemsChargePanelController = null!;

    [Inject]
    readonly LevelAlerts levelAlerts = null!;

    /// <summary>
    /// The first revive is open at any level number; later ones need the unlock level or a free
    /// revive. With one revive used, an unlock level of 10 and no free revive, level 9 ends the
    /// game and level 10 offers again.
    /// </summary>
    bool OffersSecondChance =>
        LevelManager.LevelParametersConfig.UseSecondChance
        && (
            LevelManager.TotalRevivesCount == 0
            || LevelManager.LevelNumber >= remoteConfigsManager.ProgressiveReviveConfig.LevelToUnlock
            || LevelManager.CanReviveForFree
        );

    public override void OnStateEnter(GameState previousState)
    {
        // OnStateExit does not withdraw these callbacks, so HoldTime checks the active state
        // itself.
        FlightModeController.Instance?.RegisterToInGameDisconnection(() => HoldTime(true), () => HoldTime(false));
        signalHub.Get<CannonHitSignal>().AddListener(OnCannonHit);
        signalHub.Get<FloorPreDestroyedSignal>().AddListener(SwitchToNextState);

        logoPanelController.Close();
        flowPanels.CloseMenu();
        secondChancePopupController.Close();

        EaseIn(isLevelStart: previousState == GameState.StartPlay);
        // After a pause the music is left as it was. After a revive it must be restarted, because
        // SwitchToNextState turned it off.
        if (previousState != GameState.Paused)
            RestartMusic();
        GameUIStates.Gameplay.GoTo<InProgressUIState>();
    }

    public override void OnStateExit(GameState nextState)
    {
        signalHub.Get<CannonHitSignal>().RemoveListener(OnCannonHit);
        signalHub.Get<FloorPreDestroyedSignal>().RemoveListener(SwitchToNextState);
        // Releases the lock that HoldTime may still hold if the state ends while the connection is
        // missing.
        SlowMotionManager.PauseLocked = false;
        // The charge panel and the alerts stay for a resume. If the pause leads elsewhere,
        // PausedState clears them instead.
        if (nextState == GameState.Paused)
            return;
        itemsChargePanelController.Close(softly: nextState == GameState.LevelComplete);
        levelAlerts.Clear();
    }

    /// <summary>May slow time down when the level starts or resumes.</summary>
    void EaseIn(bool isLevelStart)
    {
        var config = remoteConfigsManager.GameCoreConfig;
        // A missing main cannon counts as not touching.
        bool isSteering =
            remoteConfigsManager.LevelIntroConfig.IsEnabled && CannonManager.GetMainCannon()?.CannonInputController.IsTouching == true;
        // A player who is already steering gets no slow motion. The level-start setting matters
        // only on entry from StartPlay, so a resume goes on to the choice below even with it
        // switched off.
        if (isSteering || (isLevelStart && !config.UseSlowMoAtLevelStart))
            return;

        if (!config.UseSlowMo || (isLevelStart && config.PermanentShooting))
            SlowMotionManager.SetTemporarySlowMotion();
        else if (isLevelStart)
            SlowMotionManager.SetSlowMotion(immediate: false);
        else
            SlowMotionManager.SetSlowMotionIfEnabled();
    }

    void RestartMusic()
    {
        audioManager.StopMusic();
        audioManager.TurnOnMusic();
        // Without a track of its own, a level alternates by number: level 4 gets TXTrack1 and
        // level 5 gets TXTrack2.
        audioManager.PlayMusic(LevelManager.Traits.Music ?? (LevelManager.LevelNumber % 2 == 0 ? "TXTrack1" : "TXTrack2"));
    }

    /// <summary>
    /// Stops a running level while the connection is missing. In a pause, or while a revive is offered, time is stopped anyway and stays so.
    /// </summary>
    void HoldTime(bool isHeld)
    {
        if (GameStateManager.ActiveState != GameState.Playing)
            return;
        // Without the lock, time would go on as soon as the player lifts the finger or taps.
        SlowMotionManager.PauseLocked = isHeld;
        if (isHeld)
            SlowMotionManager.StopTime(immediate: true);
        else
            SlowMotionManager.SetToNormal(immediate: true);
    }

    void OnCannonHit(CannonModel cannonModel, long damage, float damageForce)
    {
        if (cannonModel.Type != CannonType.Main)
            return;
        hapticsController.PlayCurve(hapticsController.FailureCurve);

        var health = remoteConfigsManager.CannonHealthConfig;
        if (health.Enabled)
            cannonModel.Health -= damage;
        // With health enabled, 100 health and a hit of 30 leave 70 and a short immortality, while
        // a hit of 100 leaves 0 and destroys the cannon. With health disabled, the first hit
        // destroys it.
        if (health.Enabled && cannonModel.Health > 0)
            CannonManager.SetMainCannonGhost(HurtGhost, health.CannonDamageImmortalityTime, setView: false);
        else
            OnCannonDestroyed(cannonModel, damageForce);
    }

    void OnCannonDestroyed(CannonModel cannonModel, float damageForce)
    {
        // Must be set before the state changes, because SecondChanceState uses it to tell a
        // destroyed cannon from a destroyed bridge.
        cannonModel.IsHit = true;
        CannonManager.GetMainCannon()?.SetExplodeForce(damageForce);
        signalHub.Get<BeforeCannonExplodeSignal>().Dispatch();
        SwitchToNextState();
    }

    void SwitchToNextState()
    {
        audioManager.TurnOffMusic();
        audioManager.PlaySound("GameLose");
        SlowMotionManager.StopTime(immediate: true);
        weaponsManager.BulletManager?.ResetState();
        GameStateManager.ChangeGameState(OffersSecondChance ? GameState.SecondChance : GameState.GameOver);
    }
}
