namespace Tumbrix.Meta.Advertising;

/// <summary>What the game remembers about interstitial adverts.</summary>
public sealed class AdsData : ISavedRecord
{
    /// <summary>False while the grace period without interstitials runs.</summary>
    public bool IsInterGradePeriodOver = true;
    public bool IsAdsExplainingPopupShowed;

    /// <summary>Seconds played within the grace period.</summary>
    public float TimeWithoutInters;
}
