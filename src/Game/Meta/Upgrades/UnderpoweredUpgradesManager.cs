/*
 * Rates how far an item's power level lags behind the level that the current difficulty suggests.
 * GetItemStatus works out one rating on demand, while RefreshCurrentUnderpoweredStatuses stores a
 * rating for each rated kind in the dictionary behind CurrentStatuses. Init fills that dictionary
 * and then refreshes it when an item is equipped or an equipped item changes its level.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Upgrades;

/// <summary>Compares the equipped items with the power that the level's difficulty assumes.</summary>
public sealed class UnderpoweredUpgradesManager : IInitializable
{
    static readonly ItemType[] RatedKinds = [ItemType.Weapon, ItemType.Ability, ItemType.Ultimate, ItemType.Drone];

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelDifficultyManager levelDifficultyManager = null!;

    readonly Dictionary<ItemType, UnderpoweredItemStatus> statuses = [];

    public IReadOnlyDictionary<ItemType, UnderpoweredItemStatus> CurrentStatuses => statuses;

    public void Init()
    {
        // If the feature is off at this point, no listener is added, and CurrentStatuses stays
        // empty unless someone calls the refresh directly.
        if (!remoteConfigsManager.UnderpoweredUpgradesConfig.IsEnabled)
            return;
        RefreshCurrentUnderpoweredStatuses();
        signalHub.Get<EquippedItem>().AddListener(_ => RefreshCurrentUnderpoweredStatuses());
        signalHub.Get<UpgradedSignal>().AddListener(OnLevelUpgraded);
    }

    public void RefreshCurrentUnderpoweredStatuses()
    {
        foreach (var kind in RatedKinds)
            statuses[kind] =
                itemsManager.GetEquippedItemOfType(kind) is { } item ? GetItemStatus(item, out _)
                : itemsManager.GetAllItemsOfType(kind).Length == 0 ? UnderpoweredItemStatus.Unavailable
                : UnderpoweredItemStatus.Unequipped;
    }

    /// <summary>An item without power levels never counts as too weak.</summary>
    public UnderpoweredItemStatus GetItemStatus(IItem item, out int suggestedLevel)
    {
        // The cap keeps the suggestion within the highest level in the config, even if the
        // difficulty assumes more.
        suggestedLevel = Math.Min(
            remoteConfigsManager.ItemUpgradeConfig.MaxUpgradeLevel,
            levelDifficultyManager.GetUpgradesForCurrentDifficulty()
        );
        var type = item.ItemType.GetUpgradeTypeOrNone(item.GetId());
        int lag = type == UpgradeType.None ? 0 : suggestedLevel - upgradeManager.GetUpgradeLevel(type);
        // With a suggested level of 20 and a range of 5, level 20 is Fine, level 15 lags by 5 and
        // is Underpowered, and level 14 lags by 6 and is Insufficient.
        return lag <= 0 ? UnderpoweredItemStatus.Fine
            : lag > GetCurrentUnderpoweredRange() ? UnderpoweredItemStatus.Insufficient
            : UnderpoweredItemStatus.Underpowered;
    }

    internal int GetCurrentUnderpoweredRange() => remoteConfigsManager.UnderpoweredUpgradesConfig.RangeAt(levelManager.LevelNumber);

    void OnLevelUpgraded(UpgradeType type, int previous, int next)
    {
        // The stored statuses describe equipped items only, so an upgrade of another item can't
        // change them.
        if (itemsManager.GetItemByUpgradeType(type) is { } item && itemsManager.IsItemEquipped(item))
            RefreshCurrentUnderpoweredStatuses();
    }
}
