/*
 * Shows a locked row with the stat's name and the number of stars at which the item gets it.
 */
using Tumbrix.Meta.Items.Screens.Previews;

namespace Tumbrix.Meta.Items.Screens.Sheets;

/// <summary>A stat that the item only gets at a later tier.</summary>
sealed class ItemLevelUpgradePreviewItem : View
{
    Label statName = null!;
    Label label = null!;
    ItemStarState stars = null!;

    protected override Element Sketch() =>
        Row(
                Icon("ui/lock", 64),
                Column(statName = Text(), label = Note()).Gaps(-6).Align(Anchor.Left).Grow(),
                stars = Insert<ItemStarState>()
            )
            .Gaps(18)
            .Pad(22, 0, 24, 0)
            .Sized(944, 100);

    public void Show(StatPreview preview)
    {
        statName.Say(preview.Type.NameKey);
        // TierIndex counts from 0 but stars count from 1, so index 2 asks for 3 stars. Count and
        // lit are equal below, so no empty star is drawn.
        label.Say("EVOLVE_N_STARS", preview.TierIndex + 1);
        stars.Show(count: preview.TierIndex + 1, lit: preview.TierIndex + 1);
    }

    public override void Sample() => Show(new(ItemLevelUpgradeStatType.SideBulletStreams, TierIndex: 2));
}
