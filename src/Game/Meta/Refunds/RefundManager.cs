using Tumbrix.Meta.Refunds.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Meta.Refunds;

/// <summary>Pays back what was spent on things that have left the game. A refund is owed until the player claims it.</summary>
public sealed class RefundManager
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    readonly List<RefundPopupProperties> refundPopupProperties = [];
    bool hasUpgradeRefund;

    RefundData Record => playerDataManager.Get<RefundData>();
    RetiredSkins Skins => field ??= diContainer.Make<RetiredSkins>();

    /// <summary>The loader calls this when the menu has opened.</summary>
    public void Init()
    {
        // With manualOpenOnly, a refund that opens doesn't remove the others from the queue.
        popupQueueManager.RegisterPopup<RefundPopup>("REFUND_POPUP", canOpen: () => false, manualOpenOnly: true);
        CheckRefundsOnInit();
        dataServerManager.OnMergeCompleted -= CheckRefundsOnInit;
        dataServerManager.OnMergeCompleted += CheckRefundsOnInit;
    }

    /// <summary>Runs at the start, and after every merge, which may bring levels, skins or coins of another device.</summary>
    internal void CheckRefundsOnInit()
    {
        CheckUpgradesRefund();
        CheckSkinsV2Refund();
        CheckBridgeUpgradeRefund();
        TryShopPopups();
    }

    internal void TryShopPopups()
    {
        foreach (var refund in refundPopupProperties)
            popupQueueManager.TryOpenPopupImmediately<RefundPopup>(() => Show(refund), ignoreCooldown: true);
        refundPopupProperties.Clear();
    }

    /// <summary>Lowers the upgrades that are above the level limit, and offers a refund for them.</summary>
    internal void CheckUpgradesRefund()
    {
        if (remoteConfigsManager.ItemUpgradeConfig is not { IsUpgradeLevelLimited: true, MaxUpgradeLevel: var limit })
            return;
        if (upgradeManager.AllUpgradeTypes.Any(type => upgradeManager.GetUpgradeLevel(type) > limit))
        {
            SetLevelsBack(limit);
            dataServerManager.dataManager.HardSaveAllData();
        }
        if (hasUpgradeRefund || !Record.PendingLevelUpgradeRefund || Record.PendingLevelUpgradeReward <= 0)
            return;
        hasUpgradeRefund = true;
        Offer(
            "UPGRADES_ROLLBACK",
            "show_refund_upgrades_popup",
            ClaimUpgrades,
            () => Record.PendingLevelUpgradeRefund,
            () => Record.LevelRefundCount,
            coins: Record.PendingLevelUpgradeReward
        );
    }

    internal void CheckSkinsV2Refund()
    {
        if (!Record.RefundSkinsV2 && Skins.Worth() is > 0 and var diamonds)
            Offer("REFUND_SKINS", "show_refund_skins_popup", ClaimSkins, () => !Record.RefundSkinsV2, () => 1, diamonds: diamonds);
    }

    internal void CheckBridgeUpgradeRefund()
    {
        bool IsOwed() => Record.BridgeDefencePotentialRefund > 0;
        if (!remoteConfigsManager.BridgeDefenceConfig.IsEnabled && IsOwed())
            Offer(
                "BRIDGE_UPGRADE_ROLLBACK",
                "show_refund_bridge_upgrade_popup",
                ClaimBridge,
                IsOwed,
                () => Record.BridgeRefundCount + 1,
                coins: Record.BridgeDefencePotentialRefund
            );
    }

    void Show(RefundPopupProperties refund)
    {
        if (refund.IsOwed())
            uiManager.Open<RefundPopup>(refund).Forget();
    }

    /// <summary>Offers a refund. A merge may offer the same refund again, so claiming checks whether the refund is still owed.</summary>
    void Offer(
        string texts,
        string eventName,
        Action claim,
        Func<bool> isOwed,
        Func<int> time,
        SuperNumber coins = default,
        SuperNumber diamonds = default
    )
    {
        refundPopupProperties.Add(
            new(diamonds, coins, $"{texts}_TITLE", $"{texts}_DESCRIPTION", $"{texts}_INFO", eventName, Claim) { IsOwed = isOwed }
        );

        void Claim()
        {
            if (!isOwed())
                return;
            using (playerDataManager.SaveTogether())
            using (inventoryManager.Once($"{texts}", time()))
            {
                claim();
                playerDataManager.Save<RefundData>();
            }
            dataServerManager.dataManager.HardSaveAllData();
        }
    }

    void SetLevelsBack(int limit)
    {
        using var oneWrite = playerDataManager.SaveTogether();
        SuperNumber sum = default;
        foreach (var type in upgradeManager.AllUpgradeTypes.Where(type => upgradeManager.GetUpgradeLevel(type) > limit))
        {
            sum += upgradeManager.GetUpgradeCost(type, limit, upgradeManager.GetUpgradeLevel(type));
            upgradeManager.TakeBack(type, limit);
        }
        // A merge with the cloud can bring back levels that the refund already covers.
        if (hasUpgradeRefund || Record.PendingLevelUpgradeRefund)
            return;
        Record.LevelRefundCount++;
        Record.PendingLevelUpgradeRefund = true;
        Record.PendingLevelUpgradeReward = sum;
        playerDataManager.Save<RefundData>();
    }

    void ClaimUpgrades()
    {
        inventoryManager.Add(
            InventoryType.Coin,
            Record.PendingLevelUpgradeReward,
            ItemPlacement.item_upgrade_refund,
            ItemSubPlacement.refund_upgrades
        );
        // Older versions didn't count refunds. The count tells the account's other computers that this refund was claimed.
        Record.LevelRefundCount = Math.Max(1, Record.LevelRefundCount);
        Record.PendingLevelUpgradeRefund = false;
        Record.PendingLevelUpgradeReward = default;
    }

    void ClaimSkins()
    {
        inventoryManager.Add(InventoryType.Diamond, Skins.Worth(), ItemPlacement.refund, ItemSubPlacement.refund_skins);
        Record.RefundSkinsV2 = true;
        Skins.TakeAway();
    }

    void ClaimBridge()
    {
        inventoryManager.Add(
            InventoryType.Coin,
            Record.BridgeDefencePotentialRefund,
            ItemPlacement.refund,
            ItemSubPlacement.refund_bridge_upgrade
        );
        Record.BridgeDefencePotentialRefund = default;
        Record.BridgeRefundCount++;
        upgradeManager.TakeBack(UpgradeType.DefenceBridgePower, 0);
    }
}
