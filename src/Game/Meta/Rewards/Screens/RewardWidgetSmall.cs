namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>A reward in a table's row.</summary>
public sealed class RewardWidgetSmall() : RewardWidgetBase(iconSize: 78)
{
    protected override Label AmountLabel() => Small();
}
