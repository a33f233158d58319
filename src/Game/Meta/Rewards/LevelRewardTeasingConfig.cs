namespace Tumbrix.Meta.Rewards;

/// <summary>Settings of the start button's hint that the next level has a reward.</summary>
public sealed class LevelRewardTeasingConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>Whether the hint is a picture of the chest instead of a text.</summary>
    [ShortKey("B")]
    public bool ShowChest;

    public override string MinVersion => "4.4.0.0";
}
