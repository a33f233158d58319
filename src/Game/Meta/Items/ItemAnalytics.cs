/*
 * Turns events of the wallet, items and chests into named analytics events with a dictionary of
 * properties. The methods extend AnalyticsManager and keep no state, so a caller reports an event
 * with a single call and needs no set-up. Most hand their properties to SendWithLevel, while
 * UpgradeItem and PowerUpgrade use Send and put the level in themselves. ItemsManager calls
 * UpgradeItem only after it has created the item or raised its tier, so the reported item_level is
 * the new tier.
 */
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

public enum TransactionType
{
    In = 0,
    Out = 1,
}

/// <summary>The kinds of goods in a transaction, under the names by which they are reported.</summary>
public enum AnalyticsItemType
{
    soft_currency = 0,
    hard_currency = 1,
    consumable = 2,
    persistent = 3,
    other = 4,
    unknown = 5,
}

/// <summary>Reports what happens to the wallet, items and chests.</summary>
public static class ItemAnalytics
{
    extension(AnalyticsManager analytics)
    {
        // The context is copied into a new dictionary, so the caller's own is not changed, and
        // null counts as empty. The fixed properties are written after the copy and win over a
        // context entry with the same key: an "amount" in the context is replaced by the amount of
        // the transaction.
        public void SendItemTransaction(
            TransactionType transactionType,
            SuperNumber amount,
            SuperNumber balance,
            AnalyticsItemType itemType,
            Enum itemName,
            ItemPlacement placement,
            AnalyticsManager.Currency currency,
            Dictionary<string, object>? contextProperties = null,
            ItemSubPlacement subPlacement = default
        ) =>
            analytics.SendWithLevel(
                "item_transaction",
                new(contextProperties ?? [])
                {
                    ["transaction_type"] = transactionType,
                    ["amount"] = SuperNumber.AnalyticsDecimalAbs(amount),
                    ["balance"] = SuperNumber.AnalyticsDecimalAbs(balance),
                    ["item_type"] = itemType,
                    ["item_name"] = itemName,
                    ["placement"] = placement,
                    ["sub_placement"] = subPlacement,
                    ["currency"] = currency,
                }
            );

        /// <summary>Reports a new tier of an item, or an unlocked item.</summary>
        internal void UpgradeItem(IItem item, int cost, int balance, int powerLevel) =>
            analytics.Send(
                "upgrade_item",
                new()
                {
                    ["Level"] = analytics.Level,
                    ["shard_cost"] = cost,
                    ["shard_balance"] = balance,
                    ["item_type"] = item.ItemType,
                    ["item_level"] = item.Data.Level,
                    ["item_id"] = item.Data.GetId(),
                    ["power_level"] = powerLevel,
                }
            );

        /// <summary>Reports a power upgrade. If the cost is 0, the player paid with a ticket or an advert.</summary>
        public void PowerUpgrade(
            UpgradeType upgradeType,
            int powerLevel,
            SuperNumber cost,
            bool usedVuvarur,
            int freeUpgradeOrder,
            int itemLevel
        ) =>
            analytics.Send(
                "upgrade_item_level",
                new()
                {
                    ["Level"] = analytics.Level,
                    ["power_level"] = powerLevel,
                    ["cost"] = SuperNumber.AnalyticsDecimalAbs(cost),
                    ["ad_upgrade_type"] =
                        cost > 0 ? ""
                        : usedVuvarur ? "vuvarur"
                        : "rv_watched",
                    ["upgrade_order"] = freeUpgradeOrder,
                    ["item_type"] = upgradeType,
                    ["item_level"] = itemLevel,
                }
            );

        // The action tells how the player left the popup: "close" if isClosed is true, otherwise
        // "click_inventory".
        internal void OnEnoughShardsToBuyItem(string itemName, bool isClosed) =>
            analytics.SendWithLevel(
                "shard_popup_shown",
                new() { ["action"] = isClosed ? "close" : "click_inventory", ["item_name"] = itemName }
            );

        // Either item may be null, for a slot that was empty or becomes empty, and is then sent as
        // "". Replacing weapon 1 with weapon 3 sends "Weapon_1" as previous_item and "Weapon_3" as
        // item.
        public void OnItemSwapped(IItem? previous, IItem? current) =>
            analytics.SendWithLevel("equip_item", new() { ["previous_item"] = NameOf(previous), ["item"] = NameOf(current) });

        // The caller chooses the event name, so different skin events share the same two
        // properties.
        public void SendSkinEvent(string eventName, IItem item, string skinId) =>
            analytics.SendWithLevel(eventName, new() { ["item"] = NameOf(item), ["skin_id"] = skinId });

        public void OnOpenedSkinScreen(string itemName) => analytics.SendWithLevel("open_skin_screen", new() { ["item_name"] = itemName });

        public void TrackChestOpen(ChestType chestType, InventoryType openedWithCurrency, int cost)
        {
            Dictionary<string, object> context = new() { ["chest_type"] = chestType, ["cost"] = cost };
            // Without a currency the key open_with is left out, instead of being sent with the
            // value None. The cost is sent in both cases.
            if (openedWithCurrency != InventoryType.None)
                context["open_with"] = openedWithCurrency;
            analytics.Send("chest_open", context);
        }

        public void SendRefundPopupShowEvent(string eventName) => analytics.Send(eventName);
    }

    /// <summary>
    /// The kind is part of the name because ids are unique only within one kind: a weapon and a
    /// drone may both have the id 3, and become "Weapon_3" and "Drone_3".
    /// </summary>
    static string NameOf(IItem? item) => item is null ? "" : $"{item.ItemType}_{item.Data.GetId()}";
}
