using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items.Screens.Buttons;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Items.Screens.Sheets;

/// <summary>The sheet of an item's tiers: what each tier brings, the shards for the next tier, and the button that buys it.</summary>
sealed class ItemTierUpgradeSectionNew : ItemSubTabSectionBase
{
    const string EnoughColor = "#A2F700";
    const string ShortColor = "#FF571E";

    Element tiersWell = null!;
    Repeat<ItemUpgradeUIItem> rows = null!;
    Element shardPlaces = null!;
    Picture shardIcon = null!;
    Bar progress = null!;
    ItemStarState stars = null!;
    Picture glow = null!;
    ItemUpgradeBigButton evolve = null!;
    Button unlock = null!;
    Button getShards = null!;
    Label lockedText = null!;
    Element topTier = null!;
    Sparks sparks = null!;

    [Inject]
    readonly TierDesk tierDesk = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    protected override Element[] Content() =>
        [
            tiersWell = Well(rows = Repeat<ItemUpgradeUIItem>().Gaps(8)).Pad(16),
            shardPlaces = Row(
                    stars = Insert<ItemStarState>(),
                    Tappable(Row(shardIcon = Icon("currency/shard", 96), progress = Bar("cyan").Wide(460).High(64)).Gaps(8))
                        .Named("Shards")
                        .OnTap(OpenShardsPlacePopup),
                    IconPush(Onward, "ui/plus", 96).Named("MoreShards").OnTap(OpenShardsPlacePopup)
                )
                .Gaps(20),
            Space(),
            Stack(
                    glow = Surface("ui/halo").Tint(Yellow).Sized(720, 330).Free(),
                    evolve = Insert<ItemUpgradeBigButton>().Also(it => it.Button.OnTap(OnUpgradeButtonClicked)),
                    unlock = BigPush(Onward, "UNLOCK", "ui/unlock").OnTap(OnUpgradeButtonClicked),
                    getShards = BigPush(Neutral, "ITEMS_GET_SHARDS").OnTap(OpenShardsPlacePopup),
                    lockedText = Text(),
                    topTier = Row(Icon("league/crown", 110), Heading("ITEMS_TOP_TIER").Gold()),
                    sparks = Sparks()
                )
                .Sized(976, 170),
        ];

    public override void Show(ItemEntry entry)
    {
        foreach (var row in rows.Rows)
            row.StopUnlockAnimation();
        base.Show(entry);
    }

    public override void UpdateUI()
    {
        string[] keys = Entry.TierKeys;
        int count = Entry.Kind == ItemType.Defence ? 0 : Entry.Config.Prices.Length;
        tiersWell.IsShown = count > 0;
        rows.Fill(Enumerable.Range(1, count), (row, tier) => row.Show(tier, keys.ElementAtOrDefault(tier - 1) ?? "", Entry.Stars >= tier));
        stars.Show(count, lit: Entry.Stars);
        var offer = tierDesk.OfferFor(Entry);
        ShowShards(offer.Action == TierAction.Wait ? null : offer.Shards);
        ShowAction(offer);
        base.UpdateUI();
    }

    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        if (type.IsCurrencyForItems())
            UpdateUI();
    }

    void ShowShards(ShardProgress? shards)
    {
        shardPlaces.IsShown = shards is not null;
        if (shards is null)
            return;
        shardIcon.Sprite = inventoryTypeCollection.GetInfo(shards.Type)?.Sprite ?? "currency/shard";
        progress.Value = shards.Share;
        progress.Caption.Text =
            $"<color={(shards.IsEnough ? EnoughColor : ShortColor)}>{shards.Held.ToLine()}</color>/{shards.Needed.ToLine()}";
    }

    void ShowAction(TierOffer offer)
    {
        int gate = remoteConfigsManager.DronesConfig.MinLevelToUnlock;
        glow.IsShown = offer.IsAffordable;
        evolve.IsShown = offer.Action == TierAction.Evolve;
        evolve.SetPrice(InventoryType.Diamond, offer.Diamonds ?? default);
        evolve.SetAvailableBadgeStatus(offer.IsAffordable);
        evolve.Button.IsOff = !offer.IsAffordable;
        unlock.IsShown = offer.Action == TierAction.Unlock;
        getShards.IsShown = offer.Action == TierAction.GetShards;
        topTier.IsShown = Entry.IsAtTopTier;
        lockedText.IsShown = offer.Action == TierAction.Wait;
        lockedText.Say("ITEMS_DRONE_LOCKED", string.Concat(Enumerable.Repeat("<sprite=currency/star>", gate)), gate);
    }

    void OnUpgradeButtonClicked()
    {
        var offer = tierDesk.OfferFor(Entry);
        if (tierDesk.TryBuy(Entry))
        {
            Celebrate(isUnlock: offer.Action == TierAction.Unlock);
            // The next tier's button is in the same place, and a double click must not buy that tier too.
            DoubleClick.IgnoreSecond();
            return;
        }
        HapticsController.PlayDeny();
        UpdateUI();
        if (offer.LacksDiamonds)
            UIManager
                .Open<ShopInGamePopup>(
                    new ShopInGamePopupProperties(ShopSection.Diamonds, instant: true, nameof(ItemTierUpgradeSectionNew))
                )
                .Forget();
        else if (offer.Action is not (TierAction.None or TierAction.Wait))
            OpenShardsPlacePopup();
    }

    void Celebrate(bool isUnlock)
    {
        audioManager.PlaySound(isUnlock ? "Unlock" : "ItemEvolve");
        weaponsManager.WeaponController?.RefreshView(false, null);
        UpdateUI();
        rows.Rows.ElementAtOrDefault(Entry.Stars - 1)?.StartUnlockAnimation();
        stars.Celebrate(Entry.Stars);
        Header.Celebrate();
        sparks.Throw();
    }

    void OpenShardsPlacePopup() =>
        UIManager.Open<RewardSourcesPopupNew>(new RewardSourcesPopupPropertiesNew(Entry.Kind, Entry.Id, Entry.Item, Entry.Config)).Forget();
}
