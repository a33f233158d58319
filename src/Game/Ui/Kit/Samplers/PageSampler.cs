/*
 * Builds one full-screen page of widgets with fixed texts and numbers. The sketch is a stack: a
 * backdrop, counters and a settings button pinned to the top corners, and a column with the rest.
 * All sample data is set while sketching, so the page needs no Sample step.
 */
namespace Tumbrix.Ui.Kit.Samplers;

/// <summary>For the gallery: the kit's widgets as they look on a page or over the level.</summary>
[Unused("for the gallery")]
sealed class PageSampler : View
{
    /// <summary>
    /// The order here is the order of the framed items from left to right, and each further name
    /// adds an item to that row.
    /// </summary>
    static readonly string[] Rarities = ["common", "uncommon", "rare", "epic", "legendary"];

    public override bool IsFullScreen => true;

    /// <summary>
    /// Pinned elements take no room in the layout, so only the column's top padding of 170 keeps
    /// its content below the counters. The bar's 13 of 20 fills it to 0.65.
    /// </summary>
    protected override Element Sketch() =>
        Stack(
            Backdrop(),
            Row(Counter("currency/coin", "98.7M"), Counter("currency/diamond", "1250").OnPlus(() => { }), Counter("currency/energy", "5/5"))
                .Gaps(12)
                .Pin(Anchor.TopLeft, 28, 40),
            IconPush(Neutral, "ui/settings").With(Badge()).Pin(Anchor.TopRight, 32, 30),
            Column(
                    Shout("LEVEL 12"),
                    Bar("green").Wide(640).Show(13, 20),
                    Row([.. Rarities.Select(rarity => Framed(rarity, "item/turret").Also(it => it.Caption.Text = "x12"))]),
                    Ribbon("purple", Strong("Daily offers")),
                    Row(
                            Tile("blue", Strong("Silver"), Chest("silver", 220), Pill(Icon("ui/stopwatch", 44), Small("3h 20m"))).Grow(),
                            Tile("orange", Strong("Gold"), Chest("gold", 220), Push(Video, "Free", icon: "ui/video"))
                                .With(Sticker("red", Small("-50%")).Straddle(Anchor.TopRight, 36, 8).Tilted(-8))
                                .Grow(),
                            Tile("dark", Strong("Soon"), Chest("boss", 220).Greyed(), Note("Unlocks at level 30")).Grow()
                        )
                        .Even(),
                    Toast(Icon("ui/warning", 64), Text("Not enough diamonds")),
                    Space(),
                    Bubble(Text("Tap here to begin!")),
                    Space(4),
                    BigPush(Onward, "PLAY")
                )
                .Pad(Sizes.Edge, 170, Sizes.Edge, 80)
        );
}
