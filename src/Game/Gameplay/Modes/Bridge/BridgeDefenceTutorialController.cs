/*
 * Leads the player from a lava defeat to the bridge's upgrade. The defeat sets a flag, the next
 * menu turns it into a pending tutorial, and a routine waits until the menu is free before
 * ShowTutorial adds coins, ties the upgrade panel to the bridge and opens the tutorial panel.
 * EndTutorial undoes the changes to the panel; it runs after the upgrade, when the tutorial panel
 * closes, or when a level starts or the game reloads.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge.Screens;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Refunds;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Upgrades.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>After a defeat by lava, points out the bridge's upgrade, and gives the player any coins that are missing for it.</summary>
sealed class BridgeDefenceTutorialController : IInitializable
{
    const UpgradeType BridgePower = UpgradeType.DefenceBridgePower;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly DefenceManager defenceManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    /// <summary>
    /// Outlives the change from GameOver to the menu, where it is used up.
    /// </summary>
    bool shouldShowTutorialOnMenu;
    /// <summary>
    /// True from the menu's opening until EndTutorial, so it also covers the wait before anything
    /// is shown.
    /// </summary>
    bool isPendingTutorial;
    ItemUpgradeTypePanel? upgradePanel;

    public void Init()
    {
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
        signalHub.Get<UpgradedSignal>().AddListener(OnUpgraded);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    /// <summary>
    /// Does nothing until ShowTutorial has found the upgrade panel.
    /// </summary>
    public void ForceShowBridgeDefence(AItem bridgeItem) => upgradePanel?.ForceSetItem(bridgeItem);

    void OnGameStateChanged(GameState previous, GameState current)
    {
        // The "or" keeps an earlier defeat; a plain assignment would lose it at the next change of
        // state.
        shouldShowTutorialOnMenu |= current == GameState.GameOver && levelManager.Model?.LevelEndReason == LevelEndReason.Lava;
        // The tutorial also ends if the player starts a level without buying the upgrade, or changes the account.
        if (current is GameState.StartPlay or GameState.Reload)
            EndTutorial();
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is not MenuUIState || !shouldShowTutorialOnMenu)
            return;
        // Cleared before the checks below, so one defeat leads to one attempt at most, even if the
        // tutorial is then skipped.
        shouldShowTutorialOnMenu = false;
        if (!defenceManager.IsBridgeEnabled || playerDataManager.Get<RefundData>().BridgeDefencePotentialRefund > 0)
            return;
        isPendingTutorial = true;
        App.Start(ShowOnceTheMenuIsFree());
    }

    IEnumerator<Wait> ShowOnceTheMenuIsFree()
    {
        // By the next frame, the menu has opened the upgrade widget, which the tutorial needs.
        do yield return Wait.Frame;
        while (leagueManager.IsLeaguePopupActive);
        ShowTutorial();
    }

    void ShowTutorial()
    {
        // The tutorial may have been ended during the wait, for example by the start of a level.
        if (!isPendingTutorial || itemsManager.GetEquippedItem<BridgeDefenceItem>() is not { } bridge)
            return;
        // Tops up just the difference: with a cost of 500 and 320 coins, it adds 180. A player who
        // has enough gets nothing.
        if (upgradeManager.GetUpgradeCost(BridgePower) - inventoryManager.Get(InventoryType.Coin) is var missing && missing > 0)
            inventoryManager.Add(InventoryType.Coin, missing, ItemPlacement.free);
        upgradePanel = uiManager.GetScreen<UpgradePanelNew>()?.ItemUpgrade;
        if (upgradePanel is null)
            return;
        // From here on the panel is restricted to the bridge, until EndTutorial lifts that.
        upgradePanel.OnlyItem = bridge;
        ForceShowBridgeDefence(bridge);
        upgradePanel.SetItemButtonRaycastTarget(false);
        var properties = new BridgeDefenceTutorialPanelProperties(upgradePanel.GetUpgradeButtonTransform) { OnClosed = EndTutorial };
        uiManager.Open<BridgeDefenceTutorialPanel>(properties).Forget();
    }

    void OnUpgraded(UpgradeType type, int before, int after)
    {
        if (type == BridgePower)
            EndTutorial();
    }

    void EndTutorial()
    {
        if (!isPendingTutorial)
            return;
        // Cleared before the panel is closed, because OnClosed leads back to this method; the
        // check above then ends the second call.
        isPendingTutorial = false;
        upgradePanel?.OnlyItem = null;
        upgradePanel?.SetItemButtonRaycastTarget(true);
        uiManager.Close<BridgeDefenceTutorialPanel>();
    }
}
