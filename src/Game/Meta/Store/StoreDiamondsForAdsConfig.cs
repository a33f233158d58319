namespace Tumbrix.Meta.Store;

/// <summary>How often the shop gives diamonds for a video.</summary>
public sealed class StoreDiamondsForAdsConfig : RemoteConfigs
{
    /// <summary>How many videos the player can watch before waiting for more; negative for no limit.</summary>
    [Within(-1)]
    public int AdsCount = 2;

    /// <summary>Seconds of waiting for one more video.</summary>
    public int AdsCooldown = 7200;

    public override string MinVersion => "4.1.0.0";
}
