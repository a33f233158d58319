namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>A reward widget of medium size.</summary>
public sealed class RewardWidget() : RewardWidgetBase(iconSize: 140)
{
    protected override Label AmountLabel() => Strong();
}
