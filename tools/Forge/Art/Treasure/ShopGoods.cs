/*
 * Draws the remaining shop pictures: the striped awning, four amounts of tickets, the shards and
 * the second cannon. They share the "store" sheet and the "pack/" prefix with Packs, so names must
 * differ between the two lists. The awning is measured from its left edge, while the others are
 * centred on their origin.
 */
namespace Tumbrix.Forge.Art.Treasure;

/// <summary>The shop's awning, tickets, shards and extra cannon.</summary>
static class ShopGoods
{
    [OnSheet("store", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            new("store/awning", 540, 100, Awning),
            Centred("pack/tickets-1", 160, 140, pen => Fan(pen, count: 2, scale: 1.35f)),
            Centred("pack/tickets-2", 160, 140, pen => Fan(pen, count: 4, scale: 1.3f)),
            Centred("pack/tickets-3", 160, 140, TicketBox),
            Centred("pack/tickets-4", 160, 140, pen => Chests.Overflowing(pen, Currencies.Ticket, isGrand: true)),
            Centred("pack/shards", 160, 140, Shards),
            Centred("pack/extra-cannon", 160, 140, TwoCannons) with
            {
                Zoom = 1.2f,
            },
        ];

    static void Awning(Pen pen)
    {
        const float Stripe = 54;
        // Ten stripes of 54 fill the width of 540 exactly. They start at -30 so that their rounded
        // upper corners lie above the picture. The array keeps the figures, as two loops use them.
        var stripes = Enumerable.Range(0, 10).Select(i => Box(i * Stripe, -30, Stripe, 118, 22)).ToArray();
        // The shadow overhangs both sides by 10, to keep its blurred ends out of view, and shows 3
        // below the stripes.
        using (pen.Blurred(3))
            pen.Fill(Box(-10, 0, 560, 91), Ink.Alpha(.4f));
        // Outlines for the whole row come before the cloth, or a stripe's outline would run over
        // its neighbour.
        foreach (var stripe in stripes)
            pen.Line(stripe, Ink, 5);
        foreach (var (i, stripe) in stripes.Index())
        {
            var cloth = i % 2 == 0 ? Red : Cream;
            pen.Fade(stripe, cloth.Shade(-.45f), cloth.Shade(-.12f), cloth.Shade(.12f), cloth.Shade(-.1f));
            pen.Rim(stripe, cloth.Shade(-.5f).Alpha(.4f), -4);
        }
        pen.Line("M0 66H540", Ink.Alpha(.16f), 2);
    }

    static void Fan(Pen pen, int count, float scale)
    {
        pen.Glow(0, 52, 70, Ink.Alpha(.4f), .22f);
        for (int i = 0; i < count; i++)
        {
            // Counts from the middle of the fan: 2 tickets give -.5 and .5, 4 give -1.5 to 1.5.
            // The f avoids whole-number division, which would push the fan off centre.
            float place = i - (count - 1) / 2f;
            pen.Put(Currencies.Ticket, place * 17, place * 17 + 2, scale, place * 14);
        }
    }

    static void TicketBox(Pen pen)
    {
        pen.Glow(0, 58, 74, Ink.Alpha(.4f), .18f);
        // The tickets come before the box, whose front then covers their lower ends.
        foreach (var (x, y, turn) in new[] { (-34f, -14f, -95f), (34, -14, -50), (-12, -28, -80), (14, -28, -62), (0, -8, -70) })
            pen.Put(Currencies.Ticket, x, y, .95f, turn);
        pen.Body(Bar(4, 108, 56, 8), Blue);
        pen.Body(Bar(-4, 120, 16, 6), Yellow);
        pen.Put(Currencies.Ticket, 0, 36, .62f, 18);
    }

    static void Shards(Pen pen)
    {
        pen.Glow(0, 52, 70, Ink.Alpha(.4f), .22f);
        foreach (var (x, y, colour) in new[] { (0f, -22f, Orange), (-36, 22, Cyan), (36, 22, Green), (0, 28, Purple) })
            pen.Put(crystal => Currencies.Crystal(crystal, colour), x, y, 1.02f, x / 3);
    }

    static void TwoCannons(Pen pen)
    {
        pen.Glow(0, 56, 78, Ink.Alpha(.4f), .16f);
        pen.Put(CannonLooks.Plain, -24, -4, .74f);
        pen.Put(CannonLooks.Plain, 42, 20, .5f);
        // Moves the origin for the plus sign until the method returns. Its two bars are centred on
        // that point and joined before rounding, so they form one shape.
        using var corner = pen.At(48, -42);
        pen.Body((Bar(-15, 11, 30) + Bar(-5.5f, 30, 11)).Rounded(2), Green, 2.6f);
    }
}
