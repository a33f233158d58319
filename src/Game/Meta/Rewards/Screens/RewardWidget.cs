namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>A reward in a row of a few.</summary>
public sealed class RewardWidget() : RewardWidgetBase(iconSize: 140)
{
    protected override Label AmountLabel() => Strong();
}
