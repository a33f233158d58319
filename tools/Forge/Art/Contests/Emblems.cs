/*
 * Draws the pictures of the leagues and a small cup for the currencies. All walks the list of
 * metals and numbers them from 1; that number, the tier, goes to Medal. Medal stacks an emblem
 * from back to front: sun, wings, laurels or weapons, crown, plate, face and heart, asking small
 * helpers for the shape, colour and ornaments of the tier. SmallCup and Crown are drawn around the
 * origin and can be reused by other art.
 */
namespace Tumbrix.Forge.Art.Contests;

/// <summary>The emblems of the ten leagues, from wood to immortal, and the other pictures of the leagues.</summary>
static class Emblems
{
    static readonly SKColor Iron = Hex(0x8494BC);
    static readonly SKColor Platinum = Hex(0x7FE3D2);
    /// <summary>
    /// The order sets the tiers: index 0 is league 1. The field must stay below Iron and Platinum,
    /// because static initialisers run from top to bottom and would otherwise read colours not yet
    /// set.
    /// </summary>
    static readonly SKColor[] Metals = [Wood, Iron, Bronze, Silver, Yellow, Platinum, Hex(0x4FB4FF), Purple, Red, Hex(0x3A3F8F)];

    [OnSheet("leagues", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            .. Metals.Select((metal, i) => Centred($"league/medal-{i + 1}", 240, 220, pen => Medal(pen, metal, i + 1))),
            .. Metals.Select((metal, i) => Centred($"league/bar-{i + 1}", 64, 64, pen => Plate(pen, metal)) with { Slice = 26 }),
            Icon("league/players", Players),
            .. new[] { Yellow, Silver, Bronze }.Select((metal, i) => Icon($"league/place-{i + 1}", pen => Rosette(pen, metal))),
        ];

    [OnSheet("currencies", scale: 3)]
    public static IEnumerable<Shape> Currency() => [Icon("currency/cup", SmallCup)];

    /// <summary>
    /// In its 64-wide picture the plate has a margin of 4, and its corners of radius 18 end 22 from
    /// the edge, within the Slice of 26.
    /// </summary>
    static void Plate(Pen pen, SKColor metal) => pen.Body(Bar(-28, 56, 56, 18), metal);

    static void Players(Pen pen)
    {
        foreach (var (x, y, colour) in new[] { (12f, -5f, Silver), (-11, 3, White) })
            pen.Put(bust => bust.Body(Circle(0, -12, 12) + "M-20 26Q-20 2 0 2Q20 2 20 26Z", colour, 3.5f), x, y, .95f);
    }

    static void Rosette(Pen pen, SKColor metal)
    {
        pen.Mirrored(() => pen.Body("M2 14L18 8L28 29L18 27L13 33Z", Red, 2));
        using var place = pen.At(0, -3);
        pen.Body(Star(12, 30, 25.5f).Rounded(3), metal, 2.4f);
        pen.Fade(Circle(0, 0, 20), metal.Shade(-.3f), metal.Shade(-.05f));
    }

    public static void SmallCup(Pen pen)
    {
        pen.Mirrored(() => pen.Rod("M16 -21H26Q30 -21 28 -12Q25 -1 12 1", Yellow, 4, 2.4f));
        // The parts overlap on purpose: the bowl, drawn later, reaches y 12 and covers the top of
        // the stem at 6, and the wooden foot covers its end at 22.
        pen.Tube("M-4 6H4Q4 18 11 22H-11Q-4 18 -4 6Z", Yellow, 2.4f);
        pen.Tube("M-19 -27H19Q21 11 0 12Q-21 11 -19 -27Z", Yellow, 2.4f);
        pen.Tube(Bar(-31, 43, 6, 3), Yellow, 2.2f);
        pen.Body(Bar(21, 32, 10, 3), Wood, 2.4f);
        pen.Twinkle(-8, -15, 7);
    }

    /// <summary>
    /// Marks the face in tiers 1 and 7 and leaves the others plain. The lines run to 90, past the
    /// plate, so the caller must have clipped the pen to it.
    /// </summary>
    static void Grain(Pen pen, SKColor metal, int tier)
    {
        if (tier == 1)
            foreach (float x in new[] { -30f, -10, 10, 30 })
                pen.Line($"M{x} -90V90", Ink.Alpha(.3f), 2);
        if (tier == 7)
            pen.Mirrored(() => pen.Fill("M20 -90L0 90L90 -20Z", metal.Shade(.6f).Alpha(.35f)));
    }

    static void Medal(Pen pen, SKColor metal, int tier)
    {
        // Emblems without a crown are drawn larger, so that they fill their place.
        using var sized = pen.At(
            0,
            tier <= 7 ? -2 : 10,
            tier <= 7 ? 1.1f
                : tier == 10 ? .95f
                : 1
        );
        // The rim has its own colour at both ends of the scale; tiers 3 to 7 use their metal.
        var trim = tier switch
        {
            <= 2 => Silver,
            >= 8 => Yellow,
            _ => metal,
        };
        if (tier == 10)
            pen.Put(sun => sun.Body(Star(14, 92, 72).Rounded(4), Yellow), 0, -4);
        // The division drops the remainder, so tiers 5 to 10 get 2, 3, 3, 4, 4 and 5 feathers. The
        // size grows from .72 to .97.
        if (tier >= 5)
            pen.Mirrored(() => pen.Put(wing => Wing(wing, WingColour(tier), 2 + (tier - 4) / 2), 38, 22, .72f + (tier - 5) * .05f));
        if (tier is 3 or 4)
            pen.Mirrored(() => Laurel(pen, leaves: tier == 3 ? 3 : 5));
        if (tier == 1)
            pen.Mirrored(() => Pennant(pen));
        // The else belongs to this test alone, so every tier but 2 gets ribbons, including tier 1
        // with its pennants.
        if (tier == 2)
            pen.Mirrored(() => Sword(pen));
        else
            pen.Mirrored(() => pen.Body("M4 50L36 40L52 84L32 78L22 94Z", tier == 9 ? Purple : Red));
        // Tiers 8, 9 and 10 get 1, 2 and 3 gems. The crown's base lands at 4 * 1.25 - 62 = -57, so
        // the plate, whose top is at -60, must follow to cover it.
        if (tier >= 8)
            pen.Put(crown => Crown(crown, tier - 7), 0, -62, 1.25f);
        var plate = Outline(tier);
        pen.Body(plate, trim, 4);
        Face(pen, plate, metal, tier);
        // The rivets sit on the rim: in tier 1 they span 52 to 60 from the middle, between the
        // face, which ends at 64 * .76 = 48.6, and the plate's edge at 64.
        if (tier <= 2)
            pen.Around(tier == 1 ? 8 : 6, () => pen.Rivet(0, tier == 1 ? -56 : -59, 4));
        pen.Put(heart => Heart(heart, tier), 0, -4);
        if (tier >= 5)
            pen.Twinkle(-36, -40, 8 + tier);
    }

    /// <summary>
    /// Medal asks for wings from tier 5 up, so the last case is tier 10.
    /// </summary>
    static SKColor WingColour(int tier) =>
        tier switch
        {
            5 => Cream,
            6 or 8 => White,
            7 => Ice,
            9 => Yellow,
            _ => Orange,
        };

    /// <summary>
    /// Tiers 3 and 4 share a shield, as do 5 and 6, and the last case serves 8 to 10. Medal uses
    /// the same figure for the plate and the face, so a change here alters both.
    /// </summary>
    static Figure Outline(int tier) =>
        tier switch
        {
            1 => Circle(0, 0, 64),
            2 => Regular(6, 70).Rounded(10),
            3 or 4 => "M-46 -58H46Q56 -58 56 -48V8Q54 50 0 72Q-54 50 -56 8V-48Q-56 -58 -46 -58Z",
            5 or 6 => ((Figure)"M0 -72Q28 -52 58 -56V6Q54 50 0 76Q-54 50 -58 6V-56Q-28 -52 0 -72Z").Rounded(5),
            7 => ((Figure)"M-38 -62H38L70 -20L0 80L-70 -20Z").Rounded(8),
            _ => ((Figure)"M-40 -60H40Q44 -44 62 -42Q62 44 0 80Q-62 44 -62 -42Q-44 -44 -40 -60Z").Rounded(5),
        };

    static void Face(Pen pen, Figure plate, SKColor metal, int tier)
    {
        // The face is the plate's own outline at .76 of its size, which leaves an even-looking rim
        // of trim. The dark line goes first, so the fill hides its inner half.
        using var inner = pen.At(0, 0, .76f);
        pen.Line(plate, Ink.Alpha(.55f), 5);
        pen.Fade(plate, metal.Shade(tier == 1 ? -.1f : -.38f), metal.Shade(tier is 1 or >= 8 ? .2f : -.05f));
        using var inside = pen.Inside(plate);
        Grain(pen, metal, tier);
        pen.Fill("M-90 -90H60L-90 50Z", White.Alpha(.14f));
    }

    /// <summary>The middle of an emblem: a star, in the seventh league a diamond, and in the last two a star with a gem.</summary>
    static void Heart(Pen pen, int tier)
    {
        if (tier == 7)
            Currencies.Diamond(pen);
        else
            Currencies.GoldStar(pen, tier is 1 or 2 or 4 or 5 or 6 ? Cream : Yellow);
        if (tier >= 9)
            pen.Lamp(0, 3, 9, tier == 9 ? Red : Cyan);
    }

    static void Wing(Pen pen, SKColor colour, int feathers)
    {
        // Counting down paints the rear feathers first. With 3 feathers, the first one drawn has i
        // = 2: size .78, turn 38 and shade -.16. The last is full-sized, unturned and on top.
        for (int i = feathers - 1; i >= 0; i--)
        {
            using var turned = pen.At(0, 0, 1 - i * .11f, i * 19);
            pen.Body("M0 6Q52 4 68 -42Q74 -60 70 -80Q44 -50 0 -40Z", colour.Shade(-.08f * i), 3.6f);
        }
    }

    static void Pennant(Pen pen)
    {
        using var leaning = pen.At(0, 6, turn: 34);
        pen.Body("M0 -98Q22 -100 46 -84Q24 -72 0 -62Z", Red);
        pen.Rod("M0 -100V0", Wood.Shade(.3f), 6);
        pen.Body(Circle(0, -103, 6), Yellow, 2.4f);
    }

    static void Sword(Pen pen)
    {
        // The sword is described upright and then turned by 45, so the mirrored pair crosses. The
        // guard comes after the blade and grip to cover their joint at y 76.
        using var leaning = pen.At(0, 0, turn: 45);
        pen.Rod("M0 76V104", Wood, 11);
        pen.Body("M0 -122L14 -102V76H-14V-102Z", Silver.Shade(.5f));
        pen.Fill("M0 -119L13 -101V74H0Z", Steel.Alpha(.45f));
        pen.Body(Bar(74, 52, 12, 6), Yellow);
        pen.Body(Circle(0, 110, 8), Yellow);
    }

    static void Laurel(Pen pen, int leaves)
    {
        // Leaf 0 is drawn last and lies on top. From leaf to leaf the angle falls by 20 and the
        // turn by 18, so 5 leaves end at angle 56 and turn 6.
        for (int i = leaves - 1; i >= 0; i--)
        {
            var at = Polar(136 - i * 20, 70);
            using var place = pen.At(at.X, at.Y, turn: 78 - i * 18);
            pen.Body("M0 10Q-15 -8 0 -28Q15 -8 0 10Z", Green, 2.6f);
        }
    }

    public static void Crown(Pen pen, int gems)
    {
        pen.Body(((Figure)"M-26 4L-33 -22L-14 -11L0 -28L14 -11L33 -22L26 4Z").Rounded(3), Yellow, 2.6f);
        for (int i = 0; i < gems; i++)
            pen.Lamp((i - (gems - 1) / 2f) * 15, -5, 4, i % 2 == 0 ? Red : Cyan);
    }
}
