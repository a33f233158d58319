namespace Tumbrix.Meta.Rewards;

/// <summary>Whether the start button tells of the reward that the next level holds.</summary>
public sealed class LevelRewardTeasingConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>Whether the button also shows a picture of the chest.</summary>
    [ShortKey("B")]
    public bool ShowChest;

    public override string MinVersion => "4.4.0.0";
}
