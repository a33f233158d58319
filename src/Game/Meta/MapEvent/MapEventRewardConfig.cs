namespace Tumbrix.Meta.MapEvent;

/// <summary>What the map event pays out.</summary>
[NotYet("It has no rewards, only the time for which extra missiles last.")]
public sealed class MapEventRewardConfig : RemoteConfigs
{
    [ShortKey("D")]
    public float ExtraMissilesRewardDurationDays = 7;

    public override string MinVersion => "3.3.0.0";
}
