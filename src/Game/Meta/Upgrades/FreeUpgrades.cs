/*
 * Keeps track of which upgrades can be had without coins and how many were taken in the current
 * period. Check rebuilds the set of offers, Offers answers from that set and from the saved
 * selection, and Take updates the saved record. The set is only as fresh as the last Check, so
 * that must run again after coins, tickets or adverts change.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Upgrades;

/// <summary>
/// Decides which upgrades an advert or a ticket can pay for. In cost mode, these are upgrades that the player cannot afford. In delay mode,
/// it is the upgrade that an older version of the game has chosen and saved.
/// </summary>
sealed class FreeUpgrades
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    readonly HashSet<UpgradeType> freeUpgradesByCost = [];

    /// <summary>
    /// With a limit of 5 and 2 taken, 3 are left. Once the window has expired all 5 are left,
    /// although the saved count stays at 2 until the next Take.
    /// </summary>
    public int Left => Config.MaxRvCountUntilReset - (HasWindowExpired ? 0 : Record.CostUpgradeCountAfterCooldown);
    public int TakenInWindow => Record.CostUpgradeCountAfterCooldown;
    public bool HasTicket => inventoryManager.Get(InventoryType.Vuvarur) > 0;

    FreeUpgradesConfig Config => remoteConfigsManager.FreeUpgradesConfig;
    FreeUpgradeData Record => playerDataManager.Get<FreeUpgradeData>();
    bool HasWindowExpired => TrustedTime.Timestamp > Record.CooldownByCostStartTime + Config.CostModeResetTimeoutSeconds;

    public bool Offers(UpgradeType type) => IsSelected(type) || (Config.IsCostMode && freeUpgradesByCost.Contains(type));

    /// <summary>
    /// The cost check runs even when its mode is off, because it also clears offers left from
    /// before.
    /// </summary>
    public void Check()
    {
        if (Config.IsDelayMode)
            CheckDelayMode();
        CheckCostMode();
    }

    /// <summary>Records that the player has taken a free upgrade.</summary>
    public void Take(UpgradeType type)
    {
        // Taking the saved selection uses it up and doesn't count towards the limit of cost mode.
        if (IsSelected(type))
        {
            Record.SelectedUpgradeType = UpgradeType.None;
            Record.CooldownStartTime = TrustedTime.Timestamp;
        }
        else if (Config.IsCostMode && HasWindowExpired)
        {
            // The window starts with the first upgrade taken after the old one expired, and that
            // upgrade counts as 1.
            Record.CooldownByCostStartTime = TrustedTime.Timestamp;
            Record.CostUpgradeCountAfterCooldown = 1;
        }
        else if (Config.IsCostMode)
            Record.CostUpgradeCountAfterCooldown++;
        Save();
    }

    bool IsSelected(UpgradeType type) => Config.IsDelayMode && type == Record.SelectedUpgradeType;

    void CheckDelayMode()
    {
        var hasSelection = Record.SelectedUpgradeType != UpgradeType.None;
        // A saved selection is dropped when no video is ready to pay for it.
        if (TamsekKelto.IsPremium() || (hasSelection && !TamsekKelto.IsRewardedVideoAvailable()))
            Record.SelectedUpgradeType = UpgradeType.None;
        else if (!hasSelection && Record.CooldownStartTime == 0)
            Record.CooldownStartTime = TrustedTime.Timestamp;
        else
            return;
        Save();
    }

    void CheckCostMode()
    {
        freeUpgradesByCost.Clear();
        var canPay = TamsekKelto.IsRewardedVideoAvailable() || HasTicket;
        if (!Config.IsCostMode || !canPay || !(HasWindowExpired || Left > 0))
            return;
        foreach (var type in upgradeManager.AllUpgradeTypes)
            if (upgradeManager.IsUpgradedOnce(type) && !upgradeManager.IsMaxed(type) && !upgradeManager.CanUpgrade(type))
                freeUpgradesByCost.Add(type);
    }

    void Save() => playerDataManager.Save<FreeUpgradeData>();
}
