/*
 * Gives the shared reward widget an icon size of 192 and a heading for its amount.
 */
namespace Tumbrix.Meta.Rewards.Screens;

public sealed class RewardWidgetBig() : RewardWidgetBase(iconSize: 192)
{
    protected override Label AmountLabel() => Heading();
}
