namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>A reward widget of the largest size.</summary>
public sealed class RewardWidgetBig() : RewardWidgetBase(iconSize: 192)
{
    protected override Label AmountLabel() => Heading();
}
