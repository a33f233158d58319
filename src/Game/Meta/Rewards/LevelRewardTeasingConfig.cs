namespace Tumbrix.Meta.Rewards;

/// <summary>Whether the start button announces the next level's reward.</summary>
public sealed class LevelRewardTeasingConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>Whether the button shows a picture of the chest instead of a text.</summary>
    [ShortKey("B")]
    public bool ShowChest;

    public override string MinVersion => "4.4.0.0";
}
