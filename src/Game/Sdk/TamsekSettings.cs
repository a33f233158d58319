namespace Tumbrix.Sdk;

public static class TamsekSettings
{
    /// <summary>The product that the button above the banner buys. It removes the adverts.</summary>
    public const string NoAdsBundleId = "com.tessharov.iap.noads";
}
