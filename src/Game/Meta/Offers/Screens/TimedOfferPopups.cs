using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Screens;

/// <summary>Sells the shards that unlock an item.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class PredefinedTimedOfferPopup() : TimedOfferPopupBase("OFFER_PREDEFINED_TITLE", "cyan", "offer/pedestal")
{
    protected override string? Prize => ShardSprite;

    public override void Sample() => ShowSample(TimedOfferType.Predefined, InventoryType.ShardAbilityShockWave);
}

/// <summary>Sells shards for an item's next tier.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class ShardsTimedOfferPopup() : TimedOfferPopupBase("OFFER_SHARDS_TITLE", "purple", "offer/pedestal")
{
    protected override string? Prize => ShardSprite;

    public override void Sample() => ShowSample(TimedOfferType.Shards, InventoryType.ShardWeaponBoomerang);
}

/// <summary>Sells the starter pack, which also ends the adverts.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class StarterPackTimedOfferPopup() : TimedOfferPopupBase("OFFER_STARTER_TITLE", "yellow", "offer/starter")
{
    public override void Sample() => ShowSample(TimedOfferType.StarterPack, InventoryType.ShardWeaponDefault);

    protected override Element[] TopRows() => [Insert<NoAdsRow>()];
}

/// <summary>Sells a pack of currencies on certain days of the week.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class DailyTimedOfferPopup() : TimedOfferPopupBase("OFFER_DAILY_TITLE", "green", "offer/daily")
{
    public override void Sample() => ShowSample(TimedOfferType.Daily);
}
