/*
 * Keeps upgrade levels in the saved UpgradeData record. SetUpgrade makes every change of a level
 * here, also for ResetUpgrade: it stores, saves and, unless silent, dispatches a signal. Prices
 * are default values, the checks for buying are false and the buying methods do nothing.
 */
namespace Tumbrix.Gameplay.Items;

/// <summary>The power levels that coins buy, and their prices.</summary>
[NotYet("Levels are kept, but nothing has a price or can be bought.")]
public sealed class UpgradeManager
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    public event Action? OnFreeUpgradesUpdated;
    public IReadOnlyList<UpgradeType> AllUpgradeTypes => [];

    public int GetUpgradeLevel(UpgradeType type) => playerDataManager.Get<UpgradeData>().Get(type);

    /// <summary>
    /// Level 0 counts as not upgraded, so a reset makes this false again.
    /// </summary>
    public bool IsUpgradedOnce(UpgradeType type) => GetUpgradeLevel(type) > 0;

    public SuperNumber GetUpgradeCost(UpgradeType type) => default;

    public SuperNumber GetUpgradeCost(UpgradeType type, int fromLevel, int toLevel) => default;

    public SuperNumber GetNextUpgradePrice(UpgradeType type, int count) => default;

    public SuperNumber GetRefundAllUpgradeCosts(UpgradeType type, float refundFactor) => default;

    public SuperNumber CalculatePrice(UpgradeType type, int upgradeLevel) => default;

    public SuperNumber GetOldUpgradePrice(UpgradeType type) => default;

    public SuperNumber GetMostExpensiveEquippedItemUpgradeCost() => default;

    /// <summary>
    /// False doesn't mean that an upgrade is on offer, as CanUpgrade is false too.
    /// </summary>
    public bool IsMaxed(UpgradeType type) => false;

    public bool CanUpgrade(UpgradeType type) => false;

    public bool CanUpgradeForFree(UpgradeType type) => false;

    public bool CanDoPaidItemUpgrade(AItem? item) => false;

    public int GetFreeUpgradesLeft() => 0;

    public ItemPlacement GetTypePlacement(UpgradeType type) =>
        type == UpgradeType.Health ? ItemPlacement.upgrade_health : ItemPlacement.upgrade;

    public ItemSubPlacement GetTypeSubPlacement(UpgradeType type) => ItemSubPlacement.none;

    public void Upgrade(UpgradeType type, int amount = 1) { }

    public void UpgradeSeveralTimes(UpgradeType type, int count, SuperNumber cost) { }

    /// <summary>
    /// Replaces the level rather than adding to it: at level 3, an amount of 5 gives level 5, and
    /// the signal carries 3 and 5. Silent leaves out the signal but not the save.
    /// </summary>
    public void SetUpgrade(UpgradeType type, int amount, bool silent)
    {
        var before = GetUpgradeLevel(type);
        playerDataManager.Get<UpgradeData>().Set(type, amount);
        playerDataManager.Save<UpgradeData>();
        if (!silent)
            signalHub.Get<UpgradedSignal>().Dispatch(type, before, amount);
    }

    /// <summary>
    /// Pays nothing back, whatever the factor, and dispatches the signal even if the level was
    /// already 0.
    /// </summary>
    public void ResetUpgrade(UpgradeType type, float refundFactor) => SetUpgrade(type, 0, silent: false);

    /// <summary>
    /// Calls back before it returns, so a caller waiting for the answer gets its refusal at once.
    /// </summary>
    public void TryUpgradeForFree(UpgradeType type, Action<bool>? onFinish = null) => onFinish?.Invoke(false);

    public void FreeUpgrade(UpgradeType type, bool usedVuvarur) { }

    public void CheckFreeUpgrades() => OnFreeUpgradesUpdated?.Invoke();

    public void SaveToServer(bool shouldDispose) { }

    public void PlayUpgradeSound() { }
}
