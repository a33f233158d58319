/*
 * Keeps owned and equipped items in the saved ItemsData record and answers questions about them
 * from it. Weapons and ultimates can be added; equipping and unequipping change the record, save
 * it and then dispatch two signals. Queries read the record on each call, so nothing here needs
 * refreshing after a change. Members that depend on a configuration answer with null, false, an
 * empty list or a maximum level, and callers must cope with that.
 */
namespace Tumbrix.Gameplay.Items;

/// <summary>The items that the player owns and has equipped.</summary>
[NotYet("No item has a configuration, so none is offered, unlocked or upgraded.")]
public sealed class ItemsManager
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    ItemsData Record => playerDataManager.Get<ItemsData>();

    public void LoadItemsData() { }

    public void SetCanWriteToServer(bool canWrite) { }

    public void SendDataToServer() { }

    /// <summary>
    /// Makes no check here for an owned weapon with this id; HasItemByWeaponID answers that
    /// beforehand.
    /// </summary>
    public WeaponItem AddWeaponItem(int weaponID) => Add(new CustomWeaponItem(weaponID));

    public UltimateItem AddUltimateItem(int ultimateId) => Add(new UltimateItem(ultimateId));

    /// <summary>
    /// Null means that nothing was added or saved; the same goes for drones and defences.
    /// </summary>
    public AbilityItem? AddAbilityItem(AbilityType abilityType) => null;

    public DroneItem? AddDroneItem(int droneId) => null;

    public DefenceItem? AddDefenceItem(int defenceId) => null;

    public IItem? AddItemToInventory(ItemType itemType, int itemSubType, Currencies<SuperNumber> itemPrice) => null;

    /// <summary>
    /// The record is changed and saved before a signal goes out, so listeners can query this class.
    /// ChangeCurrentItem comes first, from SaveSlot, then EquippedItem.
    /// </summary>
    public void EquipItem(IItem item)
    {
        Record.EquipItem(item);
        SaveSlot(item);
        signalHub.Get<EquippedItem>().Dispatch(item);
    }

    public void UnEquipItem(IItem item)
    {
        Record.UnEquipItem(item);
        SaveSlot(item);
        signalHub.Get<UnequippedItem>().Dispatch(item);
    }

    public void UpgradeItem(IItem item, Currencies<string> cost, int balance) { }

    public void UpgradeItem(IItem item, int cost, int balance) { }

    public T[] GetAllItems<T>()
        where T : IItem => [.. Record.Items.OfType<T>()];

    public IItem[] GetAllItemsOfType(ItemType itemType) => [.. Record.Items.Where(item => item.ItemType == itemType)];

    /// <summary>
    /// Takes the first match in the record's order, or null if there is none.
    /// </summary>
    public T? GetEquippedItem<T>()
        where T : class, IItem => Record.EquippedItems.OfType<T>().FirstOrDefault();

    public IItem? GetEquippedItemOfType(ItemType itemType) => Record.EquippedItems.FirstOrDefault(item => item.ItemType == itemType);

    public AbilityItem? GetEquippedItemByAbilityType(AbilityType type) =>
        Record.EquippedItems.OfType<AbilityItem>().FirstOrDefault(item => item.Type == type);

    public List<AbilityType> GetEquippedAbilities() => [.. Record.EquippedItems.OfType<AbilityItem>().Select(item => item.Type)];

    public bool HasItemByAbilityType(AbilityType type) => GetAllItems<AbilityItem>().Any(item => item.Type == type);

    public bool HasItemByWeaponID(int id) => GetAllItems<WeaponItem>().Any(item => item.WeaponData.WeaponID == id);

    public bool HasItemByUltimateID(int id) => GetAllItems<UltimateItem>().Any(item => item.UltimateData.UltimateId == id);

    public bool HasItemByDroneID(int id) => GetAllItems<DroneItem>().Any(item => item.DroneData.DroneId == id);

    public bool HasItemByDefenceID(int id) => GetAllItems<DefenceItem>().Any(item => item.DefenceData.DefenceId == id);

    public bool HasEquippedItems(ItemType itemType) => GetEquippedItemOfType(itemType) != null;

    public bool HasEquippedItem(IItem item) => Record.EquippedItems.Contains(item);

    /// <summary>
    /// True from the second owned item on, whether or not it is equipped.
    /// </summary>
    public bool HasAnyNonDefaultEquippedItem() => Record.Items.Count > 1;

    /// <summary>
    /// Looks at owned items, equipped or not; with no items it is false for every level.
    /// </summary>
    public bool IsAnyItemUpgradedALevel(int level) => Record.Items.Any(item => item.Data.Level >= level);

    public AItem? GetItemByUpgradeType(UpgradeType type) => null;

    public (AItemConfig Config, ItemType Type, int Id)[] GetItemsConfigs() => [];

    public List<(int Level, ItemType Type, int Id)> GetItemsUnlockOrder(bool ignoreUserLevel = false) => [];

    /// <summary>
    /// A maximum level with blank prices tells callers that there is no further upgrade to offer.
    /// </summary>
    public ItemPriceData GetItemUpgradePriceData(IItem item, IItemPaidConfig config) => new(IsMaxLevel: true, new(), new());

    public ItemPriceData GetItemUpgradePriceData(AItemConfig config) => new(IsMaxLevel: true, new(), new());

    public ItemPriceData? GetCurrentUpgradeForItemByInventoryType(InventoryType type) => null;

    public AItemConfig? GetItemConfigByInventoryType(InventoryType type) => null;

    public bool CanBuyTierUpgrade(AItemConfig config, IItem? item) => false;

    /// <summary>
    /// Saves at once but dispatches no signal. A caller that wants the item equipped passes the
    /// result to EquipItem.
    /// </summary>
    T Add<T>(T item)
        where T : IItem
    {
        Record.AddItem(item);
        playerDataManager.Save<ItemsData>();
        return item;
    }

    /// <summary>
    /// The shared end of equipping and unequipping. Its signal carries only the item type, so a
    /// listener that needs the item asks GetEquippedItemOfType, which may return null.
    /// </summary>
    void SaveSlot(IItem item)
    {
        playerDataManager.Save<ItemsData>();
        signalHub.Get<ChangeCurrentItem>().Dispatch(item.ItemType);
    }
}
