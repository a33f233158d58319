/*
 * Settles a won level: entering counts the win, takes control of the cannon from the player,
 * schedules the gathering of drops and a save, and starts a chain of popups. The chain begins with
 * the chest popup if the level has a chest. Then comes either the outro or the league popup, the
 * perk choice and the victory menu, each started by the callback of the one before. Leaving
 * removes the listeners that entering added.
 */
using Tumbrix.Core.Offline;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Ui.LevelFlow.Intro;

namespace Tumbrix.Core.States;

/// <summary>The level is won: the loot is gathered, and the popups that are due come one after another.</summary>
sealed class LevelCompleteState : AGameState
{
    const float WaitCollectDropTime = 1;
    const float LeaguePopupDelay = 0.5f;
    const float CloudSaveDelay = 0.5f;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly VictoryMenu victoryMenu = null!;

    [Inject]
    readonly FlowPanels flowPanels = null!;

    [Inject]
    readonly DropManager dropManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    [Inject]
    readonly LevelOutroController levelOutroController = null!;

    public override void OnStateEnter(GameState previousState)
    {
        statManager.CountFinishedGame();
        FlightModeController.Instance?.UnregisterFromInGameDisconnection();
        SlowMotionManager.SetToNormal(immediate: false);
        CountWin();
        upgradeManager.CheckFreeUpgrades();
        if (CannonManager.GetMainCannon() is { } cannon)
        {
            cannon.SetHealthAutoHide(false);
            cannon.ShowHealth();
            cannon.CannonInputController.DisableUserControl();
        }
        audioManager.TurnOffMusic();
        audioManager.PlaySound("GameWin");
        // Uses Tween.After directly, so unlike the popups this step is not tied to the state and
        // still runs if the state changes within the second.
        Tween.After(WaitCollectDropTime, CollectDrops);
        GameUIStates.Gameplay.GoToFinish(isWin: true);

        // If the level has a chest, the celebration waits until the chest's popup is closed.
        if (LevelManager.LevelParametersConfig.ChestType != ChestType.None)
            signalHub.Get<ChestPopupClosedSignal>().AddListener(OnChestPopupClosed);
        else
            Celebrate(LeaguePopupDelay);
        // Also not tied to the state, so leaving early doesn't cancel the save. Real time keeps it
        // going when game time stands still.
        Tween.After(CloudSaveDelay, dataServerManager.dataManager.SavePendingData).OnRealTime();
        // A merge may finish while the victory menu is open. OnStateExit has to remove this
        // handler, or each further win would add one more refresh.
        dataServerManager.OnMergeCompleted += flowPanels.RefreshMenu;
    }

    public override void OnStateExit(GameState nextState)
    {
        // Matters when the state is left before the chest popup closes, because a later signal
        // would otherwise start the celebration in another state.
        signalHub.Get<ChestPopupClosedSignal>().RemoveListener(OnChestPopupClosed);
        dataServerManager.OnMergeCompleted -= flowPanels.RefreshMenu;
        LevelManager.Model?.BlastedBallCount = 0;
        CannonManager.GetMainCannon()?.SetHealthAutoHide(true);
    }

    /// <summary>
    /// Raises the current streak first and then compares it with the best: with a best of 5, a
    /// streak of 5 leaves it alone and a streak of 6 replaces it. GameOverState resets only the
    /// current streak.
    /// </summary>
    void CountWin()
    {
        statManager.IncreaseStat(StatType.ConsecutiveLevelsPlayed);
        long streak = statManager.GetStat(StatType.ConsecutiveLevelsPlayed);
        if (streak > statManager.GetStat(StatType.ConsecutiveLevelsPassed))
            statManager.SetStat(StatType.ConsecutiveLevelsPassed, streak);
        statManager.ResetStat(StatType.LevelAttempts);
        statManager.ResetStat(StatType.LevelAttemptsWithoutRevives);
        statManager.IncreaseStat(StatType.TotalTumbrixs, LevelManager.Model?.BlastedBallCount ?? 0);
    }

    void CollectDrops()
    {
        if (dropManager.HasAnyDrop())
            dropManager.SetAllDropsToPlayer();
    }

    void OnChestPopupClosed()
    {
        // Removed first, so that a second closing signal during this visit can't start the popups
        // again.
        signalHub.Get<ChestPopupClosedSignal>().RemoveListener(OnChestPopupClosed);
        Celebrate(delay: 0);
    }

    /// <summary>
    /// A pending outro replaces the rest of the chain and ends in CompleteFinished. Without a
    /// network the league popup is skipped and the delay is not used.
    /// </summary>
    void Celebrate(float delay)
    {
        if (levelOutroController.IsPendingOutro)
            levelOutroController.Open(isWin: true, victoryMenu.CompleteFinished);
        else if (Network.IsReachable)
            After(delay, () => leagueManager.ShowLeaguePopup(WhileActive(ShowPerksPopup), refreshLeagues: true));
        else
            ShowPerksPopup();
    }

    /// <summary>
    /// Two guards apply: After drops the popup if the state has changed, and WhileActive does the
    /// same for the menu once the perk choice ends.
    /// </summary>
    void ShowPerksPopup() => After(0, () => perksManager.ShowPerksChoosePopup(WhileActive(victoryMenu.Open)));
}
