/*
 * Plays out a lost level: entering records the result, deals with the main cannon, stops the music
 * and, after an optional popup about perks, schedules either the outro or the game-over screen.
 * The steps that wait for a timer, the popup or the outro pass through After or WhileActive, so
 * they are dropped once the state has changed. Leaving clears the ball count and puts the cannon
 * and its satellites back in order for the next state.
 */
using Tumbrix.Core.Offline;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Satellites;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Meta.Revives.Screens;
using Tumbrix.Ui.LevelFlow.Defeat;
using Tumbrix.Ui.LevelFlow.Intro;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Core.States;

/// <summary>The level is lost, and the game-over screen or the outro follows.</summary>
sealed class GameOverState : AGameState
{
    const float WreckSeconds = 1;
    const float FallingBridgeSeconds = 2.5f;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly SatelliteCannonsManager satelliteCannonsManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly SecondChancePopupController secondChancePopupController = null!;

    [Inject]
    readonly GameOverPanelController gameOverPanelController = null!;

    [Inject]
    readonly DestroyableFloorController? destroyableFloorController;

    [Inject]
    readonly LevelOutroController levelOutroController = null!;

    /// <summary>
    /// True only on a bridge level whose floor is missing or destroyed. Without a floor controller
    /// the pattern fails and gives false, so the cannon explodes as on other levels.
    /// </summary>
    bool FallsWithBridge => destroyableFloorController is { IsBridgeAndHpLevel: true, Floor: null or { IsDestroyed: true } };

    public override void OnStateEnter(GameState previousState)
    {
        statManager.CountFinishedGame();
        FlightModeController.Instance?.UnregisterFromInGameDisconnection();
        statManager.ResetStat(StatType.ConsecutiveLevelsPlayed);
        // Has to happen before OnStateExit sets the count to zero. Without a model, 0 is added.
        statManager.IncreaseStat(StatType.TotalTumbrixs, LevelManager.Model?.BlastedBallCount ?? 0);
        if (!FallsWithBridge)
            CannonManager.GetMainCannon()?.ExplodeCannon();
        secondChancePopupController.Close();
        audioManager.TurnOffMusic();

        // With the popup, ShowUI waits for its callback, so the save and the move to the finish
        // phase wait too.
        if (perksManager.CanKeepPerksOnGameOver)
            uiManager.Open<PerksLostPopup>(new PerksLostPopupProperties(WhileActive(ShowUI))).Forget();
        else
            ShowUI();
    }

    public override void OnStateExit(GameState nextState)
    {
        LevelManager.Model?.BlastedBallCount = 0;
        if (CannonManager.GetMainCannon() is { } cannon)
        {
            cannon.ResetVelocity();
            cannon.SetFalling(false);
        }
        var satellites = satelliteCannonsManager.GetPropertiesByDefault();
        CannonManager.RemoveSatelliteCannons(satellites, force: true);
        // Only missing satellites are created, because those with a weapon of their own were not removed.
        CannonManager.CreateSatelliteCannons(satellites, force: false);
    }

    void ShowUI()
    {
        After(SecondsBeforeScreen(), ShowGameOverUI);
        dataServerManager.dataManager.SavePendingData();
        GameUIStates.Gameplay.GoToFinish(isWin: false);
    }

    /// <summary>
    /// The arms are tried from the top, so a formation level gets 0 seconds even if its floor is
    /// destroyed. Otherwise a destroyed floor gives 2.5 seconds, and the rest, including a missing
    /// model, 1 second.
    /// </summary>
    float SecondsBeforeScreen() =>
        LevelManager.Model?.Parameters.LevelType switch
        {
            _ when LevelManager.Traits.IsFormation => 0,
            LevelType.DestroyableFloor when destroyableFloorController?.Floor?.IsDestroyed == true => FallingBridgeSeconds,
            _ => WreckSeconds,
        };

    void ShowGameOverUI()
    {
        if (levelOutroController.IsPendingOutro)
            levelOutroController.Open(isWin: false, WhileActive(() => GameStateManager.ChangeGameState(GameState.Waiting)));
        else
            gameOverPanelController.Open();
        // Slow motion may last until here without stretching the wait before the screen, because
        // After counts real seconds.
        SlowMotionManager.SetToNormal(immediate: false);
    }
}
