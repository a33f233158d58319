using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>The items that the player owns and has equipped, and their tiers. Callers take the payment for new items and tiers.</summary>
public sealed class ItemsManager : IInitializable
{
    static readonly ItemType[] KindsKeptEquipped = [ItemType.Ability, ItemType.Ultimate, ItemType.Drone];

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    ItemsData Record => playerDataManager.Get<ItemsData>();
    ItemCatalogue Catalogue => field ??= diContainer.Make<ItemCatalogue>();
    AnnouncedUnlocks Unlocks => field ??= new(playerDataManager);
    TierPrices Prices => field ??= new(inventoryManager);

    public void Init()
    {
        LoadItemsData();
        EnsureEquipForItemsIfUnequipBlocked();
        dataServerManager.serverItemsData.OnMerged += OnCloudMerged;
    }

    /// <summary>Removes retired items, and binds the others to their configurations.</summary>
    public void LoadItemsData() => Record.RemoveDeprecatedItems();

    public void SendDataToServer() => dataServerManager.serverItemsData.CopyFromRecord();

    public WeaponItem AddWeaponItem(int weaponID) => Add(WeaponItemCreator.CreateWeapon(weaponID));

    internal AbilityItem AddAbilityItem(AbilityType abilityType) => Add(AbilityItemCreator.CreateAbility(abilityType));

    internal UltimateItem AddUltimateItem(int ultimateId) => Add(new UltimateItem(ultimateId).WithConfig());

    public DroneItem AddDroneItem(int droneId) => Add(DroneItemCreator.CreateItem(droneId));

    public DefenceItem AddDefenceItem(int defenceId) => Add(DefenceItemCreator.CreateItem(defenceId));

    /// <summary>Unlocks an item for the player, and equips it if its slot is empty. Defences are not unlocked this way.</summary>
    public IItem? AddItemToInventory(ItemType itemType, int itemSubType, Currencies<SuperNumber>? itemPrice)
    {
        using var together = playerDataManager.SaveTogether();
        IItem? item = itemType switch
        {
            ItemType.Weapon => AddWeaponItem(itemSubType),
            ItemType.Ability => AddAbilityItem((AbilityType)itemSubType),
            ItemType.Ultimate => AddUltimateItem(itemSubType),
            ItemType.Drone => AddDroneItem(itemSubType),
            _ => null,
        };
        if (item is null)
            return null;

        Unlocks.Note(itemType, itemSubType);
        var (currency, cost) = itemPrice?.Resources.FirstOrDefault() ?? default;
        analyticsManager.UpgradeItem(item, (int)cost, (int)inventoryManager.Get(currency), PowerLevelOf(item));
        if (!HasEquippedItems(itemType))
            EquipItem(item);
        signalHub.Get<ItemUnlockedSignal>().Dispatch(itemType, itemSubType);
        return item;
    }

    /// <summary>Replaces the equipped item of the same kind.</summary>
    public void EquipItem(IItem item)
    {
        Record.EquipItem(item);
        Save();
        AnnounceEquipped(item);
    }

    /// <summary>Empties the slot of the item's kind.</summary>
    public void UnEquipItem(IItem item)
    {
        Record.UnEquipItem(item);
        Save();
        signalHub.Get<ChangeCurrentItem>().Dispatch(item.ItemType);
        signalHub.Get<UnequippedItem>().Dispatch(item);
    }

    /// <summary>Raises the item's tier. The cost and the balance are only for analytics, because the caller takes the payment.</summary>
    internal void UpgradeItem(IItem item, Currencies<string> cost, int balance)
    {
        using (playerDataManager.SaveTogether())
            UpgradeItem(item, (int)(cost.Resources.Values.FirstOrDefault()?.Compute() ?? 0), balance);
        dataServerManager.dataManager.HardSaveAllData();
    }

    internal void UpgradeItem(IItem item, int cost, int balance)
    {
        item.UpgradeItem();
        analyticsManager.UpgradeItem(item, cost, balance, PowerLevelOf(item));
        Save();
        signalHub.Get<UpgradedItem>().Dispatch(item);
    }

    public T[] GetAllItems<T>()
        where T : IItem => [.. Record.Items.OfType<T>()];

    public IItem[] GetAllItemsOfType(ItemType itemType) => [.. Record.Items.Where(item => item.ItemType == itemType)];

    public T? GetEquippedItem<T>()
        where T : class, IItem => Record.EquippedItems.OfType<T>().FirstOrDefault();

    public IItem? GetEquippedItemOfType(ItemType itemType) => Record.EquippedItems.FirstOrDefault(item => item.ItemType == itemType);

    public AbilityItem? GetEquippedItemByAbilityType(AbilityType type) =>
        GetEquippedItem<AbilityItem>() is { } ability && ability.Type == type ? ability : null;

    /// <summary>If no item of any kind is equipped, the list holds only <see cref="AbilityType.None"/>.</summary>
    public List<AbilityType> GetEquippedAbilities() =>
        Record.EquippedItems.Count == 0 ? [AbilityType.None] : [.. Record.EquippedItems.OfType<AbilityItem>().Select(item => item.Type)];

    public bool HasItemByAbilityType(AbilityType type) => Record.Items.OfType<AbilityItem>().Any(item => item.Type == type);

    public bool HasItemByWeaponID(int id) => Find((ItemType.Weapon, id)) is not null;

    public bool HasItemByUltimateID(int id) => Find((ItemType.Ultimate, id)) is not null;

    public bool HasItemByDroneID(int id) => Find((ItemType.Drone, id)) is not null;

    public bool HasItemByDefenceID(int id) => Find((ItemType.Defence, id)) is not null;

    /// <summary>The item's tier, counted from 0; also 0 for an item that is not owned.</summary>
    public int TierIndexOf(ItemType itemType, int id) => Find((itemType, id))?.GetLevel() - 1 ?? 0;

    public bool HasEquippedItems(ItemType itemType) => GetEquippedItemOfType(itemType) is not null;

    public bool HasEquippedItem(IItem item) => Record.EquippedItems.Contains(item);

    /// <summary>Whether the player owns more than one item, equipped or not.</summary>
    public bool HasAnyNonDefaultEquippedItem() => Record.Items.Count > 1;

    /// <summary>Whether the player owns an available item of at least this tier.</summary>
    public bool IsAnyItemUpgradedALevel(int level) => GetItemsConfigs().Any(entry => OwnedWith(entry.Config)?.Data.Level >= level);

    public AItem? GetItemByUpgradeType(UpgradeType type) => type.BelongsToAnItem() ? Find(type.ItemFromUpgradeType()) : null;

    public (AItemConfig Config, ItemType Type, int Id)[] GetItemsConfigs() => [.. Catalogue.InDisplayOrder()];

    /// <summary>The weapons, abilities and ultimates that the player has not unlocked yet, sorted by unlock level.</summary>
    /// <param name="ignoreUserLevel">If false, items that unlock above the player's level are left out.</param>
    public List<(int Level, ItemType Type, int Id)> GetItemsUnlockOrder(bool ignoreUserLevel = false) =>
        [
            .. from entry in Catalogue.InDisplayOrder()
            let level = entry.Config.UserLevelToUnlock
            where (ignoreUserLevel || level <= playerDataManager.Get<LevelData>().Level) && Unlocks.IsPending(entry.Type, entry.Id)
            orderby level
            select (level, entry.Type, entry.Id),
        ];

    internal ItemPriceData GetItemUpgradePriceData(IItem? item, IItemPaidConfig config) => Prices.OfNextTier(item, config);

    internal ItemPriceData GetItemUpgradePriceData(AItemConfig config) => Prices.OfNextTier(OwnedWith(config), config);

    /// <summary>The price of the next tier of the item that this shard belongs to; null for a shard that buys no tiers.</summary>
    public ItemPriceData? GetCurrentUpgradeForItemByInventoryType(InventoryType type)
    {
        AItem[] owned = [.. GetAllItems<AbilityItem>(), .. GetAllItems<WeaponItem>(), .. GetAllItems<UltimateItem>()];
        return GetItemsConfigs().FirstOrDefault(entry => TierPrices.Uses(entry.Config, type)).Config is { } config
            ? Prices.OfNextTier(owned.LastOrDefault(item => TierPrices.Uses(item.BaseConfig, type)), config)
            : null;
    }

    /// <summary>The item that a shard belongs to. Throws for a currency without an item of its own, such as the spectral shard.</summary>
    public AItemConfig? GetItemConfigByInventoryType(InventoryType type)
    {
        var item = type.ItemFromShardType();
        return GetItemsConfigs().FirstOrDefault(entry => (entry.Type, entry.Id) == item).Config;
    }

    public bool CanBuyTierUpgrade(AItemConfig config, IItem? item) => Prices.CanBuyNextTier(item, config);

    /// <summary>Fills the empty slots of abilities, ultimates and drones if the screens offer no way to take an item off.</summary>
    void EnsureEquipForItemsIfUnequipBlocked()
    {
        if (!remoteConfigsManager.UIConfig.BlockUnequipNonWeapons)
            return;
        foreach (var kind in KindsKeptEquipped)
            if (
                !HasEquippedItems(kind)
                && GetAllItemsOfType(kind)
                    .Where(item => item is AItem { BaseConfig: not null })
                    .MaxBy(item => (PowerLevelOf(item), item.GetPopularity()))
                    is { } best
            )
                EquipItem(best);
    }

    // The merge may have swapped an equipped item or raised its tier without a signal.
    void OnCloudMerged()
    {
        foreach (var item in Record.EquippedItems.ToArray())
            AnnounceEquipped(item);
        EnsureEquipForItemsIfUnequipBlocked();
    }

    void AnnounceEquipped(IItem item)
    {
        signalHub.Get<ChangeCurrentItem>().Dispatch(item.ItemType);
        signalHub.Get<EquippedItem>().Dispatch(item);
    }

    int PowerLevelOf(IItem item) => upgradeManager.GetUpgradeLevel(item.ItemType.GetUpgradeTypeOrNone(item.GetId()));

    /// <summary>Returns null for an item that is not owned or has no configuration.</summary>
    AItem? Find((ItemType, int) kindAndId) =>
        Record.Items.OfType<AItem>().FirstOrDefault(item => item.BaseConfig is not null && (item.ItemType, item.GetId()) == kindAndId);

    AItem? OwnedWith(AItemConfig config) => Record.Items.OfType<AItem>().FirstOrDefault(item => item.BaseConfig == config);

    T Add<T>(T item)
        where T : IItem
    {
        Record.AddItem(item);
        Save();
        return item;
    }

    void Save()
    {
        SendDataToServer();
        playerDataManager.Save<ItemsData>();
    }
}
