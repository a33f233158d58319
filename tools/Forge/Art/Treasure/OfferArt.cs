namespace Tumbrix.Forge.Art.Treasure;

/// <summary>The pictures over the offers, each a thing of its own in a heap of riches, and the same things as signs for side buttons.</summary>
static class OfferArt
{
    [OnSheet("offers", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Hero("starter", Starter),
            Hero("daily", pen => InRiches(pen, Sack, Currencies.Diamond)),
            Hero("pedestal", Pedestal),
            Hero("power", pen => InRiches(pen, Potion, Currencies.Coin)),
            Hero("crown", pen => InRiches(pen, CrownOnCushion, Currencies.Diamond)),
            Hero("ladder-1", pen => Stairway(pen, Orange, Currencies.Coin)),
            Hero("ladder-2", pen => Stairway(pen, Purple, Currencies.Diamond)),
            Hero("adverts", pen => pen.Put(Television, 0, 8, 1.25f)),
            Sign("starter", Gift),
            Sign("daily", Sack),
            Sign("unlock", Padlock),
            Sign("shards", Cluster),
            Sign("skin", Bucket),
            Sign("crown", Crown),
            Sign("ladder-1", pen => Steps(pen, Orange, Currencies.Coin)),
            Sign("ladder-2", pen => Steps(pen, Purple, Currencies.Diamond)),
            Sign("ladder-2-alt", pen => Steps(pen, Cyan, star => Currencies.GoldStar(star, Yellow))),
            Centred("offer/seal", 190, 190, Seal),
        ];

    [OnSheet("sponsors", scale: 3)]
    public static IEnumerable<Shape> Sponsors() =>
        [
            Centred("sponsor/wheels", 140, 140, pen => pen.Put(wheel => Chassis.Wheel(wheel, Livery.Of(Red, 2)), 0, 0, 2.4f)),
            Centred("sponsor/mail", 140, 140, Letter),
        ];

    static Shape Hero(string name, Action<Pen> draw) => Centred($"offer/{name}", 340, 190, draw) with { Zoom = 1.5f };

    static Shape Sign(string name, Action<Pen> draw) => Centred($"offer/sign-{name}", 140, 140, draw);

    static void InRiches(Pen pen, Action<Pen> thing, Action<Pen> piece)
    {
        pen.Glow(0, 76, 165, Ink.Alpha(.55f), .11f);
        pen.Mirrored(() => Heap(pen, piece, 92));
        pen.Put(thing, 0, 0, 1.25f);
        foreach (var (x, y) in new[] { (-62f, 72f), (70, 73) })
            pen.Put(Currencies.Coin, x, y, .44f, x);
        Sparkle(pen);
    }

    static void Heap(Pen pen, Action<Pen> piece, float middle)
    {
        var dice = new Dice(3);
        for (int row = 0; row < 4; row++)
        for (int i = 0; i <= row; i++)
            pen.Put(piece, middle + (i - row / 2f) * 31, 2 + row * 21, .58f, dice.Between(-24, 24));
    }

    static void Sparkle(Pen pen)
    {
        foreach (var (x, y, radius) in new[] { (-112f, -38f, 11f), (104, -52, 14), (146, 6, 7), (-150, 18, 7), (-78, -70, 6) })
            pen.Twinkle(x, y, radius);
    }

    static void Starter(Pen pen)
    {
        pen.Glow(0, 76, 165, Ink.Alpha(.55f), .11f);
        pen.Put(coins => Packs.Stacks(coins, 3), -100, 34, .9f);
        Heap(pen, Currencies.Diamond, 92);
        pen.Put(CannonLooks.Plain, 0, -26, .78f, -8);
        pen.Body(Bar(16, 124, 64, 8), Red);
        pen.Body(Bar(16, 26, 64), Yellow, 2.2f);
        pen.Mirrored(() => pen.Body(((Figure)"M62 18L92 -2L84 -14L52 12Z").Rounded(4), Red.Shade(.15f)));
        pen.Body(Bar(10, 132, 16, 6), Red.Shade(.15f));
        pen.Put(star => Currencies.GoldStar(star, Yellow), 0, 50, .56f);
        Sparkle(pen);
    }

    static void Pedestal(Pen pen)
    {
        pen.Glow(0, 80, 165, Ink.Alpha(.55f), .09f);
        pen.Mirrored(() => Heap(pen, Currencies.Diamond, 104));
        pen.Fade("M-54 52L-84 -90H84L54 52Z", Ice.Alpha(0), Ice.Alpha(.45f));
        pen.Body(Bar(64, 156, 22, 8), Steel);
        pen.Body(Bar(48, 124, 20, 8), Yellow);
        foreach (float x in new[] { -48f, 0, 48 })
            pen.Lamp(x, 76, 4.5f, Cyan);
        Sparkle(pen);
    }

    static void Stairway(Pen pen, SKColor colour, Action<Pen> piece)
    {
        pen.Glow(0, 82, 170, Ink.Alpha(.55f), .07f);
        float[] tops = [62, 44, 26, 8];
        for (int i = 0; i < tops.Length; i++)
        {
            var step = Box(-152 + i * 62, tops[i], i == 3 ? 118 : 66, 86 - tops[i], 6);
            pen.Body(step, colour.Shade(-.15f + i * .08f));
            pen.Body(Box(step.Bounds.Left - 3, tops[i] - 2, step.Bounds.Width + 6, 11, 5), Yellow, 2.4f);
            for (int k = 0; k <= i && i < 3; k++)
                pen.Put(piece, -121 + i * 62 + (k == 2 ? 0 : k * 22 - Math.Min(i, 1) * 11), tops[i] - 15 - k / 2 * 18, .46f, k * 20 - 12);
        }
        pen.Put(chest => Chests.Overflowing(chest, piece, isGrand: colour == Purple), 93, -42, .76f);
        pen.Put(star => Currencies.GoldStar(star, Yellow), 93, 52, .6f);
        pen.Twinkle(-100, -20, 10);
        pen.Twinkle(10, -62, 13);
        pen.Twinkle(154, -70, 8);
    }

    static void Steps(Pen pen, SKColor colour, Action<Pen> prize)
    {
        for (int i = 0; i < 3; i++)
        {
            pen.Body(Box(-60 + i * 39, 34 - i * 22, 42, 28 + i * 22, 5), colour.Shade(i * .1f - .1f), 4);
            pen.Body(Box(-62 + i * 39, 31 - i * 22, 46, 10, 4), Yellow, 3);
        }
        pen.Put(prize, 38, -40, .86f);
        pen.Rod("M-48 8L-16 -26M-36 -28H-14V-6", Lime, 8, 3.5f);
    }

    public static void Gift(Pen pen)
    {
        pen.Mirrored(() => pen.Body("M0 -26Q14 -66 38 -54Q52 -36 0 -24Z", Yellow, 4));
        pen.Body(Bar(-8, 96, 68, 8), Red, 4);
        pen.Body(Bar(-28, 114, 28, 7), Red.Shade(.15f), 4);
        pen.Body(Bar(-28, 24, 88, 2), Yellow, 3);
        pen.Twinkle(-36, -18, 10);
    }

    static void Sack(Pen pen)
    {
        pen.Body("M-26 -18Q-62 14 -52 46Q-46 62 0 62Q46 62 52 46Q62 14 26 -18Z", Green, 3.5f);
        foreach (var (x, y) in new[] { (0f, -48f), (-21, -38), (21, -38) })
            pen.Put(Currencies.Diamond, x, y, .54f, x);
        pen.Body("M-40 -34Q0 -22 40 -34L27 -14H-27Z", Green.Shade(.25f), 3.5f);
        pen.Rod("M-28 -13Q0 -6 28 -13", Yellow, 5, 2.4f);
        using var sun = pen.At(0, 26);
        pen.Body(Star(10, 27, 19).Rounded(2), Orange, 2.2f);
        pen.Body(Circle(0, 0, 14), Yellow, 2);
    }

    static void Padlock(Pen pen)
    {
        pen.Rod("M24 -8V-34A24 24 0 0 0 -22 -42", Silver, 13, 4);
        pen.Body(Bar(-14, 96, 76, 16), Yellow, 4);
        pen.Put(stone => Currencies.Crystal(stone, Cyan), 0, 24, .82f);
    }

    static void Cluster(Pen pen)
    {
        pen.Put(stone => Currencies.Crystal(stone, Cyan), -34, 24, .9f, -20);
        pen.Put(stone => Currencies.Crystal(stone, Pink), 34, 26, .9f, 22);
        pen.Put(stone => Currencies.Crystal(stone, Purple), 0, -14, 1.35f);
    }

    static void Bucket(Pen pen)
    {
        pen.Rod("M14 -20L44 -56", Wood, 11, 4);
        pen.Tube(((Figure)"M-46 -20H46L38 60H-38Z").Rounded(8), Silver, 4);
        pen.Body(Bar(-28, 102, 20, 10) + Box(-34, -20, 16, 46, 8) + Box(-10, -20, 15, 28, 7) + Box(16, -20, 16, 58, 8), Pink, 3.5f);
        pen.Twinkle(-44, -46, 14);
    }

    static void Potion(Pen pen)
    {
        var flask = Circle(0, 16, 46) + Bar(-52, 30, 40, 4);
        pen.Body(Bar(-68, 24, 20, 5), Wood);
        pen.Body(flask, Ice);
        using (pen.Inside(Circle(0, 16, 42)))
            pen.Fade("M-50 -4Q-24 -16 0 -6T50 -8V64H-50Z", Lime, Green, Green.Shade(-.3f));
        pen.Body(Bar(-54, 42, 11, 5), Silver);
        pen.Body(((Figure)"M0 -8L24 20H10V44H-10V20H-24Z").Rounded(3), Yellow, 2.4f);
        pen.Line("M-35 2A38 38 0 0 1 -20 -16", White.Alpha(.9f), 4);
    }

    static void CrownOnCushion(Pen pen)
    {
        pen.Body("M-66 34Q0 20 66 34Q58 46 68 60Q0 70 -68 60Q-58 46 -66 34Z", Red);
        pen.Put(Crown, 0, -8, .92f);
    }

    static void Crown(Pen pen)
    {
        pen.Body("M-44 30Q-46 -24 0 -26Q46 -24 44 30Z", Purple, 3.5f);
        pen.Body(((Figure)"M-50 40L-60 -28L-28 4L0 -46L28 4L60 -28L50 40Z").Rounded(5), Yellow, 3.5f);
        pen.Body(Bar(30, 108, 20, 8), Orange.Shade(.25f), 3.5f);
        pen.Mirrored(() => pen.Lamp(58, -30, 7, Cyan));
        pen.Lamp(0, -48, 8, Cyan);
        pen.Lamp(0, 10, 10, Red);
        foreach (float x in new[] { -34f, 0, 34 })
            pen.Lamp(x, 40, 4, White);
    }

    static void Television(Pen pen)
    {
        pen.Mirrored(() =>
        {
            pen.Rod("M0 -42L26 -68", Silver, 4);
            pen.Lamp(26, -68, 5, Red);
            pen.Rod("M44 50L52 62", Wood, 8);
        });
        pen.Body(Bar(-44, 150, 98, 16), Orange);
        pen.Body(Box(-64, -33, 102, 76, 14), Cyan, 2.4f);
        pen.Body(((Figure)"M-26 -16L10 5L-26 26Z").Rounded(6), White, 2.2f);
        pen.Lamp(56, -16, 7, Yellow);
        pen.Line("M48 10H64M48 20H64M48 30H64", Ink.Alpha(.6f), 3);
    }

    static void Letter(Pen pen)
    {
        using var tilted = pen.At(0, 0, turn: -10);
        pen.Body(Bar(-40, 116, 80, 8), Cream);
        pen.Line("M-56 37L-14 0M56 37L14 0", Wood.Alpha(.5f), 2.5f);
        pen.Body(((Figure)"M-57 -39H57L0 14Z").Rounded(7), White, 2);
        pen.Put(Interface.Emblems.Heart, 0, 8, .52f);
    }

    static void Seal(Pen pen)
    {
        pen.Body(Star(14, 90, 77).Rounded(5), Red, 4);
        pen.Line(Circle(0, 0, 68), White.Alpha(.45f), 3);
    }
}
