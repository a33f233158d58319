namespace Tumbrix.Meta.Advertising;

/// <summary>When a box advert appears to a player who does nothing.</summary>
[Unused("no screen shows such an advert")]
sealed class MRECInactivityAdsConfig
{
    public bool IsEnabled;
    public float InactityScreenMrecDuration = 12;

    public override string ToString() => FormattableString.Invariant($"IsEnabled = {IsEnabled}, ShowDelay = {InactityScreenMrecDuration}");
}
