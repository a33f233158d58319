using Tumbrix.Meta.Items.Screens.Previews;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Items.Screens.Sheets;

/// <summary>Shows one of an item's stats and what the next power level adds to it.</summary>
sealed class ItemLevelUpgradeStatItem : View, IPrize
{
    Picture sign = null!;
    Label statName = null!;
    Label currentStat = null!;
    Element gain = null!;
    Label statDelta = null!;

    protected override Element Sketch() =>
        Card(
                sign = Icon("", 64),
                statName = Text().Align(Anchor.Left).Grow(),
                currentStat = Strong(),
                gain = Row(statDelta = Strong(), Icon("ui/upgrade", 44)).Gaps(4)
            )
            .Gaps(18)
            .Pad(22, 6, 28, 12)
            .Sized(944, 126);

    public void Show(StatLine line)
    {
        sign.Sprite = line.Type.Icon;
        statName.Say(line.Type.NameKey);
        currentStat.Text = line.Text;
        gain.IsShown = line.IsUpgradeable;
        statDelta.Text = "+" + line.GainText;
    }

    /// <summary>Bumps the stat's number if the next power level raises the stat.</summary>
    public void PlayUpgrade()
    {
        if (gain.IsShown)
            currentStat.Bump();
    }

    public override void Sample() => Show(StatLine.Gain(ItemLevelUpgradeStatType.DamagePerSecond, 104.4f, 111));
}
