using Tumbrix.Autoplay;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Store.Screens;

namespace Tumbrix.Player.Errands;

/// <summary>Buys tiers for the items in use, then unlocks new items. The game itself equips the first item of each kind.</summary>
sealed class TierErrand(Wayfinder wayfinder) : Errand(wayfinder)
{
    /// <summary>The items that the player collects shards for: first the equipped items, then those that the player doesn't own.</summary>
    public static IEnumerable<ItemEntry> Wanted =>
        All.Where(entry => entry.IsEquipped || !entry.IsOwned).OrderByDescending(entry => entry.IsEquipped);

    public static IEnumerable<ItemEntry> All =>
        Get<ItemsManager>().GetItemsConfigs().Select(item => new ItemEntry(item.Config, Get<ItemsManager>()));

    /// <summary>False if the player only unlocks items.</summary>
    public bool BuysStars { get; init; } = true;

    public override void Run()
    {
        while (Wanted.FirstOrDefault(entry => (BuysStars || !entry.IsOwned) && Get<TierDesk>().OfferFor(entry).IsAffordable) is { } entry)
        {
            int stars = entry.Stars;
            Wayfinder.Open<StorePanel>("ItemsTab");
            Driver.Tap($"{entry.Kind}{entry.Id}");
            Driver.Tap(entry.IsOwned ? "ItemUpgradeBigButton" : "ItemTierUpgradeSectionNew/Unlock");
            Driver.Until(() => entry.Stars > stars, seconds: 1, $"The next tier of {entry.ReportedName}");
        }
    }
}
