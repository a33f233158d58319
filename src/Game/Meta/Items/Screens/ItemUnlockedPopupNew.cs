/*
 * Fills a popup from an item's kind and id, which arrive in the properties. Opening plays a sound
 * and calls Show, which looks up the entry and derives texts, picture and shard progress from it;
 * the sparks wait until the popup is open. The player leaves by the close button or by the store
 * button, and both ways end in Report, with a flag that tells them apart. The entry found by Show
 * is kept for that report and for the store.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Progress;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>Presents an item that the player has enough shards to buy. A button opens the item in the store.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class ItemUnlockedPopupNew : CloseableScreen<ItemUnlockedPopupProperties>
{
    Panel panel = null!;
    Picture picture = null!;
    Sparks sparks = null!;
    Label itemName = null!;
    Label description = null!;
    Label howToUse = null!;
    ProgressBarWidthComponent progressBar = null!;
    Button goToStore = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly TierDesk tierDesk = null!;

    [Inject]
    readonly ItemsViewInfoContainer itemsViewInfoContainer = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    /// <summary>
    /// Null if no config matches the properties. The popup still opens then, with empty texts and
    /// no picture or progress, and Report sends nothing.
    /// </summary>
    ItemEntry? entry;

    protected override Element Sketch() =>
        Stack(
            panel = Closeable(
                    Panel(
                        "",
                        Stack(Rays(680), picture = Icon("", 400), sparks = Sparks()).High(440),
                        Column(itemName = Title().Gold(), description = Text(), howToUse = Text("ABILITY_HOW_TO_USE").Tint(Yellow)).Gaps(4),
                        progressBar = Insert<ProgressBarWidthComponent>(),
                        goToStore = BigPush(Onward, "").OnTap(GoToStore)
                    )
                )
                .Dark()
                .Ribboned("purple")
        );

    public override void Sample() => Show(new(ItemType.Ability, (int)AbilityType.Barrier));

    protected override void OnOpening()
    {
        // Show reads Properties without a null check, so the popup must be opened with them.
        base.OnOpening();
        AudioManager.PlaySound("Unlock");
        Show(Properties!);
    }

    protected override void OnOpened() => sparks.Throw();

    protected override void CloseButtonClicked()
    {
        base.CloseButtonClicked();
        Report(isClosed: true);
    }

    void Show(ItemUnlockedPopupProperties item)
    {
        // The kind's name is part of the translation keys: Ability gives
        // ABILITY_UNLOCKED_POPUP_HEADER and GO_TO_ABILITY. A new or renamed ItemType needs both
        // keys.
        string kind = item.ItemType.ToString().ToUpperInvariant();
        panel.Title.Say($"{kind}_UNLOCKED_POPUP_HEADER");
        goToStore.Caption.Say($"GO_TO_{kind}");
        entry = ItemEntry.Find(itemsManager, item.ItemType, item.ItemSubType);
        if (entry is null)
            Log.Error($"Can't find {kind.ToLowerInvariant()} config for {item.ItemSubType}");
        // A missing entry, a missing view and a view without a sprite all end as null here, and
        // the picture is hidden.
        string? sprite = itemsViewInfoContainer.GetViewByConfig(entry?.Config)?.Sprite;
        picture.Hidden(sprite is null).Sprite = sprite ?? "";
        itemName.Say(entry?.NameKey ?? "");
        description.Say(entry?.DescriptionKey ?? "");
        howToUse.IsShown = item.ItemType == ItemType.Ability;
        ShowShards(entry is null ? null : tierDesk.OfferFor(entry).Shards);
    }

    void ShowShards(ShardProgress? shards)
    {
        // No shards means that the entry is missing or that its offer asks for none; the bar is
        // then hidden and its old values stay untouched.
        progressBar.IsShown = shards is not null;
        if (shards is null)
            return;
        progressBar.SetProgress(shards.Share);
        progressBar.SetText(shards.ToString());
        progressBar.SetResourceSprite(inventoryTypeCollection.GetInfo(shards.Type)?.ResourceSprite ?? "currency/shard");
    }

    void GoToStore()
    {
        // Closes through UI_Close and not through CloseButtonClicked, which would report the visit
        // as closed by the player.
        UI_Close();
        Report(isClosed: false);
        UIManager.Open<NavBarPanel>().Forget();
        // The store receives the config so that it can go to this item; the config is null if no
        // entry was found.
        UIManager.Open<StorePanel>(new ItemStorePanelProperties(NavBarTabType.Items, entry?.Config, null)).Forget();
    }

    void Report(bool isClosed)
    {
        if (entry is not null)
            analyticsManager.OnEnoughShardsToBuyItem(entry.ReportedName, isClosed);
    }
}

/// <param name="itemSubType">The item's id within its kind.</param>
public sealed class ItemUnlockedPopupProperties(ItemType itemType, int itemSubType) : GameScreenProperties
{
    internal ItemType ItemType => itemType;
    internal int ItemSubType => itemSubType;
}
