using Tumbrix.Gameplay.Cannon;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Items.Screens;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Core.States;

/// <summary>Clears the screen behind the splash while the game switches to other player data.</summary>
sealed class ReloadState : AGameState
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly FlowPanels flowPanels = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly LogoPanelController logoPanelController = null!;

    public override void OnStateEnter(GameState previousState)
    {
        flowPanels.CloseLevelEndScreens();
        logoPanelController.Close();
        uiManager.Close<SettingsPopup>();
        uiManager.Close<SignUpRewardPopup>();
        uiManager.Close<ItemUnlockedPopupNew>();
        uiManager.Close<ShopInGamePopup>();
        uiManager.Close<StorePanel>();
        // The menu is closed after the shop, because the shop brings the side buttons back as it closes.
        flowPanels.CloseMenu();
        CannonManager.RefreshCannon();
        GameUIStates.GoTo<LoadingUIState>();
    }

    public override void OnStateExit(GameState nextState)
    {
        // The new player data may have arrived after this state was entered.
        CannonManager.RefreshCannon();
        gameAdsManager.Refresh();
        signalHub.Get<AfterReloadSignal>().Dispatch();
    }
}
