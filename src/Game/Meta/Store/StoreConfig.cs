namespace Tumbrix.Meta.Store;

/// <summary>The order of the shop's sections, and which of its largest packs are marked as the best value.</summary>
public sealed class StoreConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool ShowDiamondsBestValueBadge = true;

    [ShortKey("B")]
    public bool ShowCoinsBestValueBadge = true;

    [ShortKey("C")]
    public bool ShowVuvarurBestValueBadge = true;

    /// <summary>Sections that this list leaves out come after the listed ones.</summary>
    [ShortKey("D"), Replace]
    public ShopSection[] ShopSectionOrder =
    [
        ShopSection.Subscription,
        ShopSection.ProgressiveRewards,
        ShopSection.Shards,
        ShopSection.ExtraCannon,
        ShopSection.Chests,
        ShopSection.NoAds,
        ShopSection.Diamonds,
        ShopSection.Vuvarur,
        ShopSection.Coins,
    ];

    public override string MinVersion => "4.2.0.0";
}
