using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent;

/// <summary>What the map event pays out.</summary>
public sealed class MapEventRewardConfig : RemoteConfigs
{
    [ShortKey("D")]
    public float ExtraMissilesRewardDurationDays = 7;

    /// <summary>By final place; the last row also serves the places past it.</summary>
    [ShortKey("_R"), Replace]
    public Currencies<string>[] Rewards = [];

    public override string MinVersion => "3.3.0.0";
}
