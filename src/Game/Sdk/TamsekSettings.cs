namespace Tumbrix.Sdk;

public static class TamsekSettings
{
    /// <summary>The product that removes the adverts.</summary>
    public const string NoAdsBundleId = "com.tessharov.iap.noads";
}
