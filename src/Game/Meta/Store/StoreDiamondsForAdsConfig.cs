namespace Tumbrix.Meta.Store;

/// <summary>How often the shop gives diamonds for a video.</summary>
public sealed class StoreDiamondsForAdsConfig : RemoteConfigs
{
    /// <summary>How many videos there can be; negative for no limit.</summary>
    [Within(-1)]
    public int AdsCount = 2;

    /// <summary>Seconds until one video is back.</summary>
    public int AdsCooldown = 7200;

    public override string MinVersion => "4.1.0.0";
}
