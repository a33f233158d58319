using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent;

/// <summary>What the map event pays out.</summary>
public sealed class MapEventRewardConfig : RemoteConfigs
{
    [ShortKey("D")]
    public float ExtraMissilesRewardDurationDays = 7;

    /// <summary>The prizes by final place. The last row also holds for all places after it.</summary>
    [ShortKey("_R"), Replace]
    public Currencies<string>[] Rewards = [];

    public override string MinVersion => "3.3.0.0";
}
