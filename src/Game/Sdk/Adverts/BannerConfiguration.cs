namespace Tumbrix.Sdk.Adverts;

public sealed class BannerConfiguration : RemoteConfigs
{
    /// <summary>Whether the button above the banner looks like a close button instead of an offer to remove the adverts.</summary>
    public bool bannerCloseButtonEnabled;

    public override string MinVersion => "1.0.0.0";
}
