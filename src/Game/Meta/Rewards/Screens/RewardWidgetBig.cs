namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>A reward that is shown large.</summary>
public sealed class RewardWidgetBig() : RewardWidgetBase(iconSize: 192)
{
    protected override Label AmountLabel() => Heading();
}
