/*
 * Draws one item with its stars, its next power level, the stat that this level raises and the
 * upgrade button. Sketch builds the elements and fills the fields, and Show then writes a Model
 * and an offer into them. The card decides nothing itself: its owner attaches the tap handlers and
 * chooses what to show. Celebrate and Exchange add the animations for an upgrade and for a change
 * of item.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Items.Screens;
using Tumbrix.Meta.Items.Screens.Previews;

namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>The upgrade widget's card: an item, what its next power level gives, and the button that buys it.</summary>
sealed class ItemUpgradeCard : View
{
    Element slot = null!;
    RarityFrame frame = null!;
    /// <summary>
    /// Holds one picture for each possible star, and Show hides those that the item hasn't earned.
    /// </summary>
    Picture[] stars = null!;
    Label title = null!;
    Label itemName = null!;
    Label unequipped = null!;
    Element gain = null!;
    Label now = null!;
    Label next = null!;
    Label measure = null!;
    Sparks sparks = null!;

    public Button ItemButton { get; private set; } = null!;
    public UpgradeButtonState UpgradeButton { get; private set; } = null!;

    protected override Element Sketch() =>
        Card(
                Stack(
                        slot = Stack(
                            ItemButton = Tappable(
                                frame = Framed(ItemPortrait.FrameOf(1), "", 190).Also(it => it.Icon.Box.Position += new Vector2(0, 10))
                            ),
                            Row(stars = [.. Enumerable.Range(0, AItem.MaxLevel).Select(_ => Icon("currency/star", 40))])
                                .Gaps(-8)
                                .Straddle(Anchor.Bottom, y: 24)
                        ),
                        sparks = Sparks()
                    )
                    .Sized(190, 190),
                Column(
                        Row(itemName = Text(), unequipped = Note("ITEM_NOT_EQUIPPED")).Gaps(12),
                        title = Strong(),
                        gain = Column(Row(now = Strong(), Icon("ui/arrow", 40), next = Strong().Tint(Green)).Gaps(12), measure = Note())
                            .Gaps(0)
                    )
                    .Gaps(0)
                    .Grow(),
                UpgradeButton = Insert<UpgradeButtonState>().Named("UpgradeButton")
            )
            .Wide(1000)
            .High(236)
            .Also(it => it.Sprite = "ui/card-inked")
            .Solid();

    public void Show(Model item, UpgradeOffer offer)
    {
        frame.Show(ItemPortrait.FrameOf(item.Stars), item.Sprite);
        // Places count from 0, so an item with 3 stars shows places 0, 1 and 2.
        foreach (var (place, star) in stars.Index())
            star.IsShown = place < item.Stars;
        // The title names the level being sold, not the one owned: an item at 127 reads 128.
        title.Say("UPGRADE_POWER_LEVEL", item.PowerLevel + 1);
        itemName.Say(item.NameKey);
        unequipped.Hidden(item.IsEquipped);
        // Without a gain the whole block is hidden, so the old figures left in its labels can't be
        // seen.
        gain.IsShown = item.Gain is not null;
        if (item.Gain is { } figure)
        {
            measure.Say(figure.Type.NameKey);
            now.Text = figure.Text;
            // NextText can be null, so Gain has to be a line that has a next value.
            next.Text = figure.NextText!;
        }
        UpgradeButton.Show(offer);
    }

    public void Celebrate()
    {
        sparks.Throw();
        frame.Bump();
        title.Bump();
        now.Bump();
    }

    /// <summary>Animates the item out, calls <paramref name="change"/> to show another one, and animates that one in.</summary>
    public void Exchange(Action change) =>
        slot.Leave(() =>
        {
            // The content changes between the two animations, so the player doesn't see the
            // picture switch in place.
            change();
            slot.Arrive();
        });

    /// <summary>
    /// Brings the slot back to its resting place if the widget is hidden halfway through an
    /// exchange, when the slot may be out of view.
    /// </summary>
    public void StopExchange() => slot.Hidden(false).Rest();

    /// <summary>
    /// IsEquipped isn't set and so is false, which makes the sample show the note for unequipped
    /// items too.
    /// </summary>
    public override void Sample() =>
        Show(
            new("WEAPON_0_NAME", "cannon/default-1", Stars: 3, PowerLevel: 127)
            {
                Gain = StatLine.Gain(ItemLevelUpgradeStatType.DamagePerSecond, 986.5f, 1012),
            },
            new(LevelUpgradeButtonState.Coins, 1250)
        );

    internal sealed record Model(string NameKey, string Sprite, int Stars, int PowerLevel)
    {
        public bool IsEquipped { get; init; }

        /// <summary>The first of the item's stats that the next power level raises.</summary>
        public StatLine? Gain { get; init; }
    }
}
