/*
 * Shows an item's stats and sells power levels, singly or in bulk. UpdateUI rebuilds the rows and
 * picks between the upgrade button and the badge for the top power, and it runs again when a level
 * or item changes. The bulk buttons stay hidden until an upgrade succeeds; OnUpgraded then offers
 * each count that the cap and the coins allow. The price drawn on a button is remembered, and a
 * tap buys only if the current price isn't higher. Refreshing, hiding or tapping the sheet
 * withdraws the offers.
 */
using Tumbrix.Meta.Items.Screens.Buttons;
using Tumbrix.Meta.Items.Screens.Previews;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items.Screens.Sheets;

/// <summary>The sheet of an item's power, with the item's stats and the buttons that raise its level.</summary>
sealed class ItemLevelUpgradeSectionNew : ItemSubTabSectionBase
{
    // Up to this number of rows, the stats are shown in taller rows.
    const int MostTallRows = 4;
    const float RowHeight = 100;
    const float TallRowHeight = 126;

    /// <summary>
    /// Keep these ascending, since offering stops at the first count that can't be bought. The
    /// layout pins exactly two buttons.
    /// </summary>
    static readonly int[] BulkCounts = [10, 100];

    Element statsWell = null!;
    Repeat<ItemLevelUpgradeStatItem> statItems = null!;
    Repeat<ItemLevelUpgradePreviewItem> previewItems = null!;
    ItemLevelUpgradeButton levelUpgrade = null!;
    Button[] bulkButtons = null!;
    Element maxUpgrade = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly StatPreviews statPreviews = null!;

    /// <summary>
    /// The price last drawn for each bulk count. An entry exists only while that count is on offer.
    /// </summary>
    readonly Dictionary<int, SuperNumber> offeredPrices = [];

    UpgradeType Type => Entry.UpgradeType;

    protected override Element[] Content()
    {
        // Must come before the layout below, which pins these buttons by index.
        bulkButtons = [.. BulkCounts.Select(BulkButton)];
        return
        [
            statsWell = Well(
                    statItems = Repeat<ItemLevelUpgradeStatItem>().Gaps(10),
                    previewItems = Repeat<ItemLevelUpgradePreviewItem>().Gaps(10)
                )
                .Gaps(10)
                .Pad(16),
            Space(),
            Stack(
                    levelUpgrade = Insert<ItemLevelUpgradeButton>(),
                    maxUpgrade = Row(Icon("league/crown", 110), Heading("ITEMS_TOP_POWER").Gold())
                )
                .With(bulkButtons[0].Pin(Anchor.Left), bulkButtons[1].Pin(Anchor.Right))
                .Sized(976, 180),
        ];
    }

    public override void Hide()
    {
        base.Hide();
        CloseMultiUpgrade();
    }

    public override void UpdateUI()
    {
        // The offers were priced for the earlier level or item, so they go before anything is
        // redrawn.
        CloseMultiUpgrade();
        var stats = Entry.Item is { } item ? statPreviews.Of(item) : new();
        // Previews count towards the limit although only stat rows get the height: 3 stats and 2
        // previews make 5 rows, so the stats use 100.
        float height = stats.Lines.Count + stats.Previews.Count > MostTallRows ? RowHeight : TallRowHeight;
        statItems.Hidden(stats.Lines.Count == 0).Fill(stats.Lines, (row, line) => row.High(height).Show(line));
        previewItems.Hidden(stats.Previews.Count == 0).Fill(stats.Previews, (row, preview) => row.Show(preview));
        // Reads the visibility set just above, so it has to follow both lists. An empty well would
        // otherwise leave a bare frame.
        statsWell.IsShown = statItems.IsShown || previewItems.IsShown;
        // The badge and the button exclude each other, and neither appears for an item that isn't
        // owned or has no upgrade type.
        bool isForSale = Entry.IsOwned && Type != UpgradeType.None;
        maxUpgrade.IsShown = isForSale && upgradeManager.IsMaxed(Type);
        levelUpgrade.IsShown = isForSale && !maxUpgrade.IsShown;
        if (levelUpgrade.IsShown)
            levelUpgrade.Refresh(Type);
        base.UpdateUI();
    }

    protected override void OnCreate() => levelUpgrade.OnUpgraded += OnUpgraded;

    protected override void Listen(Subscriptions subscriptions)
    {
        subscriptions.Add(SignalHub.Get<UpgradedSignal>(), OnLevelChanged);
        // Reacts to any item, without comparing it to the one shown.
        subscriptions.Add(SignalHub.Get<UpgradedItem>(), _ => UpdateUI());
    }

    protected override void OnSheetTapped() => CloseMultiUpgrade();

    /// <summary>
    /// Starts hidden with a placeholder price; OfferMultiUpgrade sets the real one when it reveals
    /// the button.
    /// </summary>
    Button BulkButton(int count) =>
        Push(Onward, "x" + NumberText.Of(count))
            .Priced("currency/coin", "0")
            .Also(it => it.Caption.InPoints(48))
            .Named($"Upgrade{count}")
            .Sized(268, 156)
            .Pad(14, 10, 14, 22)
            .OnTap(() => BuyLevels(count))
            .Hidden();

    void OnLevelChanged(UpgradeType type, int before, int after)
    {
        if (type == Type)
            UpdateUI();
    }

    void OnUpgraded()
    {
        // An upgrade can be paid with a video, which may end after the sheet was closed.
        if (!Object.IsActiveInTree)
            return;
        // Runs for single and bulk upgrades alike. The offers come last because they are priced
        // from the new level and the coins that remain.
        Header.CelebrateLevel();
        foreach (var row in statItems.Rows)
            row.PlayUpgrade();
        OfferMultiUpgrade();
    }

    /// <summary>Null if the cap or the player's coins don't allow that many levels.</summary>
    SuperNumber? PriceOfLevels(int count)
    {
        var cap = remoteConfigsManager.ItemUpgradeConfig;
        // Reaching the cap exactly is allowed: with a cap of 100, ten levels can be bought at 90
        // but not at 91. An unlimited config skips this check.
        if (cap.IsUpgradeLevelLimited && upgradeManager.GetUpgradeLevel(Type) + count > cap.MaxUpgradeLevel)
            return null;
        var price = upgradeManager.GetNextUpgradePrice(Type, count);
        return inventoryManager.CanAfford(InventoryType.Coin, price) ? price : (SuperNumber?)null;
    }

    void OfferMultiUpgrade()
    {
        CloseMultiUpgrade();
        foreach (var (count, button) in BulkCounts.Zip(bulkButtons))
        {
            // More levels would exceed the cap or the coins as well, so the larger counts stay
            // hidden.
            if (PriceOfLevels(count) is not { } price)
                break;
            offeredPrices[count] = price;
            button.Hidden(false).Price.Amount.Text = price.ToLine();
        }
    }

    void CloseMultiUpgrade()
    {
        offeredPrices.Clear();
        foreach (var button in bulkButtons)
            button.Hidden();
    }

    /// <summary>
    /// Prices the levels again at the tap. A price equal to or below the one drawn goes through and
    /// is the one passed on; a higher or missing one is refused.
    /// </summary>
    void BuyLevels(int count)
    {
        // Coins and level may have changed since the button was drawn.
        if (PriceOfLevels(count) is not { } price || !offeredPrices.TryGetValue(count, out var offered) || price > offered)
        {
            HapticsController.PlayDeny();
            levelUpgrade.Deny();
            // Draws the offers anew, so that the next tap is compared with the current price.
            OfferMultiUpgrade();
            return;
        }
        // The next levels cost much more, and a double click doesn't know that price.
        DoubleClick.IgnoreSecond();
        upgradeManager.UpgradeSeveralTimes(Type, count, price);
        OnUpgraded();
    }
}
