/*
 * Queues a popup for each weapon, ability or ultimate that the player could buy but does not own,
 * and saves which items need no further announcement. Init hooks the events that fill the popup
 * queue. Each of them runs TryAddPopupsToQueue, which filters the item configurations and queues
 * one action per item. When the queue runs that action, Tease marks the item and opens its popup.
 * A visit to the items tab marks the same candidates without opening anything.
 */
using Tumbrix.Meta.Items.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Meta.Items;

/// <summary>Opens a popup when the player could unlock a weapon, an ability or an ultimate, unless the item is marked as shown.</summary>
sealed class ItemsTeasingManager : IInitializable
{
    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    // The queue recognises a waiting popup by its action, so each item always uses the same action.
    readonly Dictionary<(ItemType, int), Action> itemOpenMethods = [];

    List<ItemsTeasingData.Item> Marks => playerDataManager.Get<ItemsTeasingData>().Items;
    IEnumerable<ItemEntry> Teasable =>
        itemsManager.GetItemsConfigs().Select(row => new ItemEntry(row.Config, itemsManager)).Where(CanOpenPopupForItem);

    public void Init()
    {
        popupQueueManager.RegisterPopup<ItemUnlockedPopupNew>("ITEM_UNLOCK", () => true, manualOpenOnly: true);
        signalHub.Get<OnNavBarTabChanged>().AddListener(OnNavBarTabChanged);
        popupQueueManager.OnPreGameLaunchQueueFill += TryAddPopupsToQueue;
        popupQueueManager.OnPreMenuEnterQueueFill += TryAddPopupsToQueue;
        popupQueueManager.OnPreBattleTabQueueFill += TryAddPopupsToQueue;
        popupQueueManager.OnPreMenuPopupCloseQueueFill += TryAddPopupsToQueue;
    }

    public bool CanOpenPopupForItem(ItemEntry entry) =>
        !entry.IsOwned && itemsManager.CanBuyTierUpgrade(entry.Config, null) && !IsTeasingShown(entry.Kind, entry.Id);

    public bool IsTeasingShown(ItemType type, int id) => MarkOf(type, id) is { IsTeasingShown: true };

    public void SetTeasingShown(ItemType type, int id)
    {
        // An existing mark is reused, so a pair of type and id gets one record at most.
        if (MarkOf(type, id) is not { } mark)
            Marks.Add(mark = new() { Type = type, Id = id });
        mark.IsTeasingShown = true;
        playerDataManager.Save<ItemsTeasingData>();
    }

    ItemsTeasingData.Item? MarkOf(ItemType type, int id) => Marks.Find(mark => mark.Type == type && mark.Id == id);

    void TryAddPopupsToQueue()
    {
        foreach (var entry in Teasable.Where(entry => entry.Kind is ItemType.Weapon or ItemType.Ability or ItemType.Ultimate))
        {
            // TryAdd keeps the first action, so later fills queue that same one and the entry it
            // captured.
            itemOpenMethods.TryAdd((entry.Kind, entry.Id), () => Tease(entry));
            popupQueueManager.TryAddPopupToNextQueue<ItemUnlockedPopupNew>(itemOpenMethods[(entry.Kind, entry.Id)]);
        }
    }

    void Tease(ItemEntry entry)
    {
        // Time passes between queueing and opening: the item may have been bought or marked on the
        // items tab by then.
        if (!CanOpenPopupForItem(entry))
            return;
        SetTeasingShown(entry.Kind, entry.Id);
        uiManager.Open<ItemUnlockedPopupNew>(new ItemUnlockedPopupProperties(entry.Kind, entry.Id)).Forget();
    }

    // The items tab shows which items can be unlocked, so their popups are no longer needed.
    void OnNavBarTabChanged(NavBarTabType previous, NavBarTabType next)
    {
        if (next != NavBarTabType.Items)
            return;
        // Marks can grow during this loop. That does not disturb the enumeration, which walks the
        // item configurations and only searches Marks for each one.
        foreach (var entry in Teasable)
            SetTeasingShown(entry.Kind, entry.Id);
    }
}
