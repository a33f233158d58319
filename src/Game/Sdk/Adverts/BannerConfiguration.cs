namespace Tumbrix.Sdk.Adverts;

/// <summary>How the banner is framed.</summary>
public sealed class BannerConfiguration : RemoteConfigs
{
    /// <summary>Whether a plain close button takes the place of the game's offer above the banner.</summary>
    public bool bannerCloseButtonEnabled;

    public override string MinVersion => "1.0.0.0";
}
