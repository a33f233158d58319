namespace Tumbrix.Meta.Offers;

/// <summary>When the running starter pack is shown again: at the start of a level or before an interstitial.</summary>
public sealed class PreLevelStarterPackConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B")]
    public int MaxCountPerSession = 1;

    [ShortKey("C")]
    public int LevelPassedBetweenShow = 1;

    [ShortKey("D")]
    public bool TriggerOnLevelStart = true;

    [ShortKey("E")]
    public bool TriggerOnInterstitial;

    public override string MinVersion => "4.4.0.0";
}
