/*
 * Sells one of the day's shard offers for diamonds. Of sets the size, from which Trade finds the
 * pack in the remote config and Shard finds the type in the day's draw. Refresh shows the offer
 * and whether it is still available, and AskToConfirm opens the popup, whose callback OnBought
 * marks the offer as sold and saves.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>One of the day's three shard offers, with the player's progress towards the next tier of the shard's item.</summary>
sealed class StoreShardsButton : DiamondTradeButton
{
    Label shardsCount = null!;
    Picture shardImage = null!;
    Label shardName = null!;
    Bar progress = null!;
    Element soldOut = null!;

    [Inject]
    readonly DailyShardOffers dailyShardOffers = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    StoreShardsButtonType size;

    protected override DiamondTrade Trade => RemoteConfigsManager.StoreShardsConfig.PackOf(size);

    /// <summary>
    /// Looked up at each read, so a new draw changes the shard without another call of Of.
    /// </summary>
    InventoryType Shard => dailyShardOffers.ShardOf(size);

    protected override Element Sketch() =>
        Pack(
            "purple",
            shardsCount = Heading(),
            shardImage = Icon("currency/shard", 170),
            shardName = Small().Sized(250, 76),
            progress = Bar("green").Wide(250).High(44),
            Space(8),
            PriceButton(),
            soldOut = Done("SHOP_SOLD_OUT").Hidden()
        );

    /// <summary>
    /// Call this before the button is refreshed, or it shows the offer of the default size.
    /// </summary>
    public StoreShardsButton Of(StoreShardsButtonType packSize)
    {
        size = packSize;
        return this.Named($"{size}Shards");
    }

    public void UpdateUI() => Refresh();

    protected override void Listen(Subscriptions subscriptions)
    {
        base.Listen(subscriptions);
        subscriptions.Add(SignalHub.Get<InventoryChangedSignal>(), OnShardsChanged);
    }

    protected override void Refresh()
    {
        base.Refresh();
        var shard = inventoryTypeCollection.GetInfo(Shard);
        bool isAvailable = dailyShardOffers.IsAvailable(size);
        shardsCount.Text = "x" + Trade.Amount.ToLine();
        shardImage.Faded(isAvailable ? 1 : 0.55f).Sprite = shard?.Sprite ?? "currency/shard";
        shardName.Say(shard?.TranslationKey ?? "");
        Buy.IsShown = isAvailable;
        soldOut.IsShown = !isAvailable;
        ShowProgress();
    }

    protected override void AskToConfirm()
    {
        // Read before the popup opens. Read inside the callback, it would always equal the current
        // draw, and the check in OnBought would be pointless.
        double drawnAt = dailyShardOffers.DrawnAt;
        UIManager
            .Open<StoreShardsConfirmationPopup>(new StoreShardConfirmationPopupProperties(Shard, Trade, () => OnBought(drawnAt)))
            .Forget();
    }

    void OnShardsChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        // Only the player's balance has changed, so the bar is enough and the rest of the offer
        // isn't redrawn.
        if (type == Shard)
            ShowProgress();
    }

    void ShowProgress()
    {
        var next = itemsManager.GetCurrentUpgradeForItemByInventoryType(Shard);
        // Without an upgrade to show, the bar is faded out completely, though the code below still
        // fills it.
        progress.Faded(next is null ? 0 : 1);
        // With 30 shards and a price of 50, the bar shows 30 of 50. At the top level, or if the
        // price doesn't include this shard, it is full and has the "max" caption.
        if (next is { IsMaxLevel: false } && next.Prices.Resources.TryGetValue(Shard, out var price))
            progress.Show((long)(double)next.Balances.Resources[Shard], (long)(double)price);
        else
            progress.Show(1, 1).Caption.Say("ABILITIES_TAB_UPGRADE_BUTTON_MAX");
    }

    void OnBought(double drawnAt)
    {
        // If the player buys one of yesterday's offers after midnight, today's offer stays available.
        if (drawnAt == dailyShardOffers.DrawnAt)
            dailyShardOffers.MarkSold(size);
        // Saved before the check below, since the sale counts even if the button is gone by now.
        dataServerManager.dataManager.SavePendingData();
        if (this.IsAlive())
            Refresh();
    }
}
