namespace Tumbrix.Meta.Upgrades;

/// <summary>When an item counts as too weak for the level, and whether the menu says so.</summary>
[NotYet("It has no steps to rate an item by.")]
public sealed class UnderpoweredUpgradesConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("C")]
    public bool ShowBubble;

    [ShortKey("D")]
    public float BubbleNoInputSeconds = 5;

    public override string MinVersion => "3.9.0.0";
}
