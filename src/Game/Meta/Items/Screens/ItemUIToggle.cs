/*
 * Builds one item's card and keeps it in step with the item. The grid calls Show to bind an entry
 * and a tap action, and Show ends in UpdateUI, which works out the card's look again from Entry,
 * the tier offer and the power level. UpdateUI reads Entry, so Show has to come first; after that
 * the grid can call UpdateUI alone whenever the wallet or the item changes. Selection is separate:
 * the grid decides which card is selected, and SetSelected only starts or stops the pulse.
 */
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>An item's card in the grid of items.</summary>
sealed class ItemUIToggle : View
{
    /// <summary>
    /// At the peak of the pulse, the portrait of 196 measures about 209.
    /// </summary>
    const float PulseScale = 1 + 1 / 15f;
    const float PulseSeconds = 2;

    Picture card = null!;
    ItemPortrait portrait = null!;
    Label itemName = null!;
    Element levelTag = null!;
    Label level = null!;
    Element tick = null!;
    Element rim = null!;
    Element shardRow = null!;
    Picture shard = null!;
    Bar progress = null!;
    Picture marker = null!;
    Label markerText = null!;
    Label power = null!;
    Element sparkle = null!;
    Element badge = null!;

    [Inject]
    readonly TierDesk tierDesk = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    /// <summary>
    /// Read at the moment of the tap, so the handler made once in Sketch follows the latest call of
    /// Show.
    /// </summary>
    Action? onTap;
    Tween pulse;

    public ItemEntry Entry { get; private set; } = null!;

    protected override Element Sketch() =>
        Tappable(
                card = Tile(
                        "blue",
                        Stack(
                            portrait = Insert<ItemPortrait>().OfSize(196),
                            levelTag = Pill(level = Small()).Pad(16, 0).AtLeast(64, 48).Pin(Anchor.TopLeft, -6, -6),
                            sparkle = Icon("item/sparkles", 84).Beating().Straddle(Anchor.TopLeft, 30, 30),
                            tick = Tick()
                        ),
                        itemName = Small().High(72),
                        Stack(
                                shardRow = Row(shard = Icon("currency/shard", 56), progress = Bar("cyan").Wide(154).High(50)).Gaps(0),
                                marker = Sticker("green", markerText = Small()).Pad(12, 4).Sized(210, 56),
                                power = Small()
                            )
                            .High(56)
                    )
                    .Gaps(2)
                    .Pad(12, 18, 12, 22)
                    .With(rim = Rim(), badge = Badge())
            )
            .Wide(238)
            .OnTap(() => onTap?.Invoke());

    public void Show(ItemEntry entry, Action? tapped)
    {
        Entry = entry;
        onTap = tapped;
        this.Named($"{entry.Kind}{entry.Id}");
        UpdateUI();
    }

    public void UpdateUI()
    {
        var item = Entry.Item;
        card.Sprite = item is null ? "ui/card-dark" : "ui/card-blue";
        tick.IsShown = rim.IsShown = Entry.IsEquipped;
        portrait.Show(Entry);
        itemName.Say(Entry.NameKey);
        bool hasPower = item is not null && Entry.UpgradeType != UpgradeType.None;
        // Upgrade levels count from 0 but are shown from 1: level 0 reads as 1.
        int powerLevel = upgradeManager.GetUpgradeLevel(Entry.UpgradeType) + 1;
        levelTag.IsShown = hasPower && Entry.HasTiers;
        level.Show(powerLevel);
        power.Hidden(!hasPower || Entry.HasTiers).Say("UPGRADE_POWER_LEVEL", powerLevel);

        var offer = tierDesk.OfferFor(Entry);
        // Ready means that the offer has an action, that its shards are enough or not asked for,
        // and that the drone gate doesn't hold the item back. An offer with an action but too few
        // shards isn't ready.
        bool isReady = offer is { Action: not TierAction.None, Shards: null or { IsEnough: true } } && !tierDesk.IsBehindDroneGate(Entry);
        marker.Hidden(!isReady).Sprite = item is null ? "ui/badge-purple" : "ui/badge-orange";
        markerText.Say(item is null ? "UNLOCK" : "UPGRADE");
        sparkle.IsShown = isReady && item is null;
        // The badge also appears for a power upgrade the player can pay for, so it can show while
        // the marker is hidden.
        badge.IsShown = isReady || (Entry.UpgradeType != UpgradeType.None && upgradeManager.CanDoPaidItemUpgrade(item));
        // The marker lies in the same stack as the shard row, so the row gives way when the item
        // is ready.
        shardRow.IsShown = Entry.HasTiers && !isReady;
        // With no shards in the offer, the row turns into a crown, an empty bar and the caption
        // for the maximum.
        shard.Sprite = offer.Shards is { } shards
            ? inventoryTypeCollection.GetInfo(shards.Type)?.Sprite ?? "currency/shard"
            : "league/crown";
        progress.Value = offer.Shards?.Share ?? 0;
        progress.Caption.Say(offer.Shards?.ToString() ?? "ABILITIES_TAB_UPGRADE_BUTTON_MAX");
    }

    public void SetSelected(bool isSelected)
    {
        // The old loop has to end before Rest, or it would go on scaling the portrait. Selecting
        // twice also leaves just one loop running. Each half takes one second, so a full pulse
        // lasts PulseSeconds.
        pulse.Kill();
        portrait.Rest();
        if (isSelected)
            pulse = portrait
                .Transform.ScaleTo(PulseScale, PulseSeconds / 2)
                .Ease(Ease.InOutSine)
                .Loops(Tween.Forever, LoopType.YoYo)
                .OnRealTime();
    }

    public override void Sample() => Show(ItemEntry.Find(itemsManager, ItemType.Weapon, (int)WeaponType.Default)!, null);
}
