namespace Tumbrix.Sdk;

/// <summary>What the game has told the SDK about itself.</summary>
public static class TamsekSettings
{
    /// <summary>The product that the banner offers.</summary>
    public const string NoAdsBundleId = "com.tessharov.iap.noads";
}
