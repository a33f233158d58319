/*
 * Answers one of two requests held in Properties: a currency that is lacking, or, if the currency
 * is None, an item whose shards are lacking. Refresh picks the matching header, turns an item into
 * its shard currency and passes the sources from RewardSourceManager to ShowSources. It runs on
 * opening and again on each inventory change while the popup is open. A press in a row comes back
 * through OnGoButtonClicked, which asks RewardSourceManager to show that source.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>Lists the places that give a currency which the player lacks.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardSourcesPopupNew : CloseableScreen<RewardSourcesPopupPropertiesNew>
{
    const string NotEnoughColor = "#FF571E";

    Element itemInfo = null!;
    Element coinsInfo = null!;
    Picture rewardIconImage = null!;
    Label rewardNameText = null!;
    Bar unlockProgressBar = null!;
    Scroll scroll = null!;
    Repeat<RewardSourceItem> items = null!;
    Label noSources = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly RewardSourceManager rewardSourceManager = null!;

    protected override Element Sketch() =>
        Stack(
                Closeable(
                    Panel(
                            "SOURCES_TITLE",
                            itemInfo = Row(
                                rewardIconImage = Icon("shard/cannon", 170),
                                Column(rewardNameText = Strong(), unlockProgressBar = Bar("cyan").High(64)).Gaps(10).Wide(560)
                            ),
                            coinsInfo = Row(Icon("pack/coins-2", 170), Strong("SOURCES_NEED_COINS")),
                            Well(scroll = Scroll(items = Repeat<RewardSourceItem>().Gaps(12)), noSources = Note("SOURCES_NONE")).Pad(14)
                        )
                        .Gaps(Sizes.Gap)
                )
            )
            .Pad(0, 200);

    public override void Sample()
    {
        itemInfo.IsShown = false;
        ShowSources([.. Enum.GetValues<RewardSource>()]);
    }

    internal void Refresh()
    {
        var lack = Properties!;
        var currency = lack.InventoryType;
        // Only items and coins have a header; for another currency both stay hidden and the list
        // stands alone.
        itemInfo.IsShown = currency == InventoryType.None;
        coinsInfo.IsShown = currency == InventoryType.Coin;
        if (currency == InventoryType.None)
        {
            currency = ShardOf(lack);
            RefreshItemInfo(lack, currency);
        }
        // The currency can still be None here, if the item has no shard.
        ShowSources(rewardSourceManager.GetRewardSources(currency));
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        AudioManager.PlaySound("DialogOpen");
        Refresh();
        // Done here and not in Refresh, which also runs while the player may be scrolling.
        scroll.Scroller.ResetScrollPosition();
        // Some of the sources open in front of this popup, and the player comes back to it.
        WhileOpen.Add(SignalHub.Get<InventoryChangedSignal>(), (_, _, _) => Refresh());
    }

    static InventoryType ShardOf(RewardSourcesPopupPropertiesNew lack)
    {
        if (lack.Type.HasShard(lack.Id))
            return lack.Type.ShardTypeFromItem(lack.Id);
        // A Defence item without a shard is accepted silently, while other types are logged. Both
        // cases return None.
        if (lack.Type != ItemType.Defence)
            Log.Error(FormattableString.Invariant($"There is no shard for the item {lack.Type} {lack.Id}."));
        return InventoryType.None;
    }

    /// <summary>
    /// An id without an entry, or another item type, gives an empty key instead of null. Drones
    /// share one key whatever their id.
    /// </summary>
    static string NameKeyOf(RewardSourcesPopupPropertiesNew lack) =>
        lack.Type switch
        {
            ItemType.Weapon => LocalizationKeys.WEAPON_SHARD_NAMES.GetValueOrDefault(lack.Id),
            ItemType.Ability => LocalizationKeys.ABILITY_SHARD_NAMES.GetValueOrDefault((AbilityType)lack.Id),
            ItemType.Ultimate => LocalizationKeys.ULTIMATE_SHARD_NAMES.GetValueOrDefault(lack.Id),
            ItemType.Drone => "INVENTORY_SHARD_SPECTRAL",
            _ => null,
        } ?? "";

    void RefreshItemInfo(RewardSourcesPopupPropertiesNew lack, InventoryType shard)
    {
        string? icon = inventoryTypeCollection.GetInfo(shard)?.Sprite;
        rewardIconImage.Hidden(icon is null).Sprite = icon ?? "";
        rewardNameText.Say(NameKeyOf(lack));
        var shards = ProgressOf(lack);
        unlockProgressBar.IsShown = shards is not null;
        // Without a shard price there is no progress to show, so the bar stays hidden and its old
        // value is left alone.
        if (shards is null)
            return;
        unlockProgressBar.Value = shards.Share;
        // With 3 of 10 shards held, only the 3 is coloured.
        unlockProgressBar.Caption.Text = shards.IsEnough
            ? $"{shards}"
            : $"<color={NotEnoughColor}>{shards.Held.ToLine()}</color>/{shards.Needed.ToLine()}";
    }

    /// <summary>The shards held and needed for the next tier. An item at its top tier keeps showing the price of that tier.</summary>
    ShardProgress? ProgressOf(RewardSourcesPopupPropertiesNew lack)
    {
        var prices = lack.ItemConfig?.Prices ?? [];
        // The level is the index of the next price, capped at the last one: with 5 prices, level 2
        // reads index 2, and level 5 reads index 4. A missing item counts as level 0. Without
        // prices the index is -1, which gives null. A shard price below 1 counts as 1.
        return prices
            .ElementAtOrDefault(Math.Min(lack.Item?.GetLevel() ?? 0, prices.Length - 1))
            ?.ToSuperNumber()
            .Resources.Where(part => part.Key.IsAnyShard())
            .Select(part => new ShardProgress(part.Key, inventoryManager.Get(part.Key), SuperNumber.Max(part.Value, 1)))
            .FirstOrDefault();
    }

    void ShowSources(HashSet<RewardSource> sources)
    {
        // Filtering Looks, not the set, gives the rows a fixed order, as a HashSet promises none.
        items.Fill(RewardSourceItem.Looks.Where(look => sources.Contains(look.Source)), (item, look) => item.Show(look, OnGoButtonClicked));
        scroll.IsShown = sources.Count > 0;
        noSources.IsShown = sources.Count == 0;
    }

    void OnGoButtonClicked(RewardSource sourceType) => rewardSourceManager.TryShowRewardSourceInUI(sourceType);
}
