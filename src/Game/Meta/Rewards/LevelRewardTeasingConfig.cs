namespace Tumbrix.Meta.Rewards;

/// <summary>Whether the start button tells of the reward that the next level holds.</summary>
public sealed class LevelRewardTeasingConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>With a picture of the chest, not with words alone.</summary>
    [ShortKey("B")]
    public bool ShowChest;

    public override string MinVersion => "4.4.0.0";
}
