namespace Tumbrix.Meta.Purchases;

/// <summary>The products that end adverts, and how they are offered above the banner.</summary>
public sealed class PurchaseConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool EnableCrossBanner = true;

    /// <summary>Which of <see cref="NoAdsBundles"/> the shop offers.</summary>
    [ShortKey("B")]
    public int NoAdsIndex = 1;

    [ShortKey("C")]
    public string[] NoAdsBundles = ["com.tessharov.iap.removeads", "com.tessharov.iap.noads", "com.tessharov.iap.removeadvertisements"];

    /// <summary>How much higher the offer above the banner stands, by the screen's aspect ratio.</summary>
    [ShortKey("D")]
    public SerializableKeyValuePair<float, int>[] AspectRatioBannerExtraTopPositions = [];

    [ShortKey("E")]
    public int MinLevelToShowBanner = 1;

    public override string MinVersion => "3.9.0.0";
}
