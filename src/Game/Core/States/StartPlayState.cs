/*
 * Runs the chain of steps between pressing start and playing. The starter pack offer, where there
 * is one, leads to the choice of perks, then to PrepareLevelStart, which plays either the level
 * intro or the logo animation. Both end in LevelAnimFinish, which may insert the destroyable-floor
 * intro before the warm-up changes the state to Playing. Each step starts the next through a
 * callback wrapped in WhileActive, so a step that fails to call back leaves the game waiting here.
 * Leaving the state counts the boosters in use.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge.Screens;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Tournament.Screens;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.LevelFlow.Intro;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.LevelFlow.Victory;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Core.States;

/// <summary>Leads from pressing start to the running level, with steps such as the choice of perks and the intro.</summary>
sealed class StartPlayState : AGameState
{
    /// <summary>
    /// PrepareLevelStart resets the stats listed here and OnStateExit raises them. A counted
    /// booster needs a row here to take part in both.
    /// </summary>
    static readonly (BoostersType Booster, StatType Uses)[] countedBoosters =
    [
        (BoostersType.ExtraCannon, StatType.ExtraCannonBoostersUsed),
        (BoostersType.Shield, StatType.ShieldBoostersUsed),
        (BoostersType.DoubleDamage, StatType.DoubleDamageBoostersUsed),
        (BoostersType.FastCharge, StatType.FastChargeBoostersUsed),
    ];

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly FlowPanels flowPanels = null!;

    [Inject]
    readonly LevelWarmUp levelWarmUp = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    [Inject]
    readonly LevelCompletePanelController levelCompletePanelController = null!;

    [Inject]
    readonly InventoryHudController inventoryHudController = null!;

    [Inject]
    readonly LogoPanelController logoPanelController = null!;

    /// <summary>
    /// May be null, in which case the choice of perks comes first.
    /// </summary>
    [Inject]
    readonly PreLevelStarterPackController? preLevelStarterPackController;

    [Inject]
    readonly LevelIntroController? levelIntroController;

    public override void OnStateEnter(GameState previousState)
    {
        if (preLevelStarterPackController != null)
            preLevelStarterPackController.TryShowOnLevelStart(WhileActive(OfferPerks));
        else
            OfferPerks();
    }

    public override void OnStateExit(GameState nextState)
    {
        dataServerManager.dataManager.SavePendingData();
        foreach (var (booster, uses) in countedBoosters)
        {
            // Only boosters active at the moment of leaving are counted, once in their own stat
            // and once in the total.
            if (!boostersManager.IsBoosterUpActive(booster))
                continue;
            statManager.IncreaseStat(uses);
            statManager.IncreaseStat(StatType.TotalBoostersUsed);
        }
    }

    void OfferPerks()
    {
        // The result of the popup is ignored; the chain goes on once it calls back.
        var goOn = WhileActive(PrepareLevelStart);
        perksManager.ShowPerksChoosePopupPreLevel(_ => goOn());
    }

    void PrepareLevelStart()
    {
        // Null both without a controller and without a pending intro, so one check below covers
        // both cases.
        var intro = levelIntroController?.IsPendingIntro == true ? levelIntroController : null;
        // Set before the gameplay state is entered, so the flag is already in place for whatever
        // reacts to the change.
        GameUIStates.Gameplay.Start.IntroEnabled = intro != null;
        GameUIStates.GoTo<GameplayUIState>();

        // Read before CloseMenu and the intro change what is on the screen.
        bool hideBattleButton =
            uiManager.IsShown<SwipeToStartPanel>() || uiManager.IsShown<FtueTutorialPanel>() || uiManager.IsShown<TournamentIntro>();
        flowPanels.CloseMenu();
        levelCompletePanelController.Close();

        if (intro != null)
        {
            logoPanelController.Close();
            // With 0 attempts the intro plays in full; from 1 on it is shortened.
            bool isRetry = statManager.GetStat(StatType.LevelAttempts) > 0;
            intro.Open(boostersManager.CanShowBoosters, shortened: isRetry, hideBattleButton, WhileActive(LevelAnimFinish));
        }
        else
        {
            inventoryHudController.SetInitialFlowStartState();
            logoPanelController.PlayLevelStart(inventoryHudController.SetInitialFlowHudState, WhileActive(LevelAnimFinish));
        }
        // Clears the counts of the previous start, so that OnStateExit counts for this level
        // alone. The total is left to add up.
        foreach (var (_, uses) in countedBoosters)
            statManager.ResetStat(uses);
    }

    void LevelAnimFinish()
    {
        inventoryHudController.SetInitialFlowFinishState();
        logoPanelController.Close();
        // A missing level takes this branch too and starts without the floor intro.
        if (LevelManager.Model?.Parameters.LevelType != LevelType.DestroyableFloor)
            StartPlay();
        else if (statManager.GetStat(StatType.DestroyedFloorIntroCounter) >= remoteConfigsManager.DestroyableFloorConfig.IntroCount)
            DestroyableFloorIntroClosed();
        else
            uiManager
                .Open<DestroyableFloorIntroPanel>(new DestroyableFloorIntroPanelProperties(WhileActive(DestroyableFloorIntroClosed)))
                .Forget();
    }

    void DestroyableFloorIntroClosed()
    {
        // Also reached when the panel was skipped, so the counter keeps growing. With an
        // IntroCount of 2, the panel is shown at 0 and 1; at 2 it is skipped and the counter
        // becomes 3.
        statManager.IncreaseStat(StatType.DestroyedFloorIntroCounter);
        StartPlay();
    }

    void StartPlay() => levelWarmUp.Run(WhileActive(() => GameStateManager.ChangeGameState(GameState.Playing))).Forget();
}
