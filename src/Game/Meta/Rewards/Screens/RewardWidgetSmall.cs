namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>A reward widget of the smallest size.</summary>
public sealed class RewardWidgetSmall() : RewardWidgetBase(iconSize: 78)
{
    protected override Label AmountLabel() => Small();
}
