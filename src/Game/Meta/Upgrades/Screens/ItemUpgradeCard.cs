using Tumbrix.Meta.Items;
using Tumbrix.Meta.Items.Screens;

namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>The picture of the upgrade widget: an item, what its next power level gives, and the button that buys it.</summary>
sealed class ItemUpgradeCard : View
{
    Element slot = null!;
    RarityFrame frame = null!;
    Picture[] stars = null!;
    Label title = null!;
    Label itemName = null!;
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
                            ItemButton = Tappable(frame = Framed(ItemPortrait.FrameOf(1), "", 190)),
                            Row(stars = [.. Enumerable.Range(0, AItem.MaxLevel).Select(_ => Icon("currency/star", 44))])
                                .Gaps(-8)
                                .Straddle(Anchor.Bottom, y: 6)
                        ),
                        sparks = Sparks()
                    )
                    .Sized(190, 190),
                Column(
                        title = Heading(),
                        itemName = Strong(),
                        gain = Column(
                                Row(now = Strong(), Icon("ui/arrow", 40), next = Strong().Tint(Green)).Gaps(12),
                                measure = Note("UPGRADE_DAMAGE_PER_SECOND")
                            )
                            .Gaps(0)
                    )
                    .Gaps(2)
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
        foreach (var (place, star) in stars.Index())
            star.IsShown = place < item.Stars;
        title.Say("UPGRADE_POWER_LEVEL", item.PowerLevel + 1);
        gain.IsShown = item.Gain is not null && offer.State != LevelUpgradeButtonState.Maxed;
        itemName.Say(item.NameKey).Hidden(gain.IsShown);
        if (item.Gain is { } figure)
        {
            measure.Say(figure.Key);
            now.Text = StatText.Of(figure.Now);
            next.Text = StatText.Of(figure.Next);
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

    /// <summary>Takes the item away, and brings it back once <paramref name="change"/> has shown another.</summary>
    public void Exchange(Action change) =>
        slot.Leave(() =>
        {
            change();
            slot.Arrive();
        });

    public void StopExchange() => slot.Hidden(false).Rest();

    public override void Sample() =>
        Show(
            new("", "cannon/default-1", Stars: 3, PowerLevel: 127, ("UPGRADE_DAMAGE_PER_SECOND", 986.5f, 1012)),
            new(LevelUpgradeButtonState.Coins, 1250)
        );

    /// <param name="NameKey">Stands in the place of a gain where there is none to show.</param>
    /// <param name="Gain">The main figure of a weapon or the bridge, at this power level and the next.</param>
    internal sealed record Model(string NameKey, string Sprite, int Stars, int PowerLevel, (string Key, float Now, float Next)? Gain);
}
