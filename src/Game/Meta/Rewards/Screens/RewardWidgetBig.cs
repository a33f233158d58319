namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>A reward that has the stage to itself.</summary>
public sealed class RewardWidgetBig() : RewardWidgetBase(iconSize: 192)
{
    protected override Label AmountLabel() => Heading();
}
