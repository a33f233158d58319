/*
 * Yields two shapes for each row of the rarity table, a plate and a header. The row's star count
 * does more than set the number of stars: it also picks the gilded rim, the ornament behind the
 * header bar and the colour of the stars. A new row therefore gets its style from its count.
 */
namespace Tumbrix.Forge.Art.Perks;

/// <summary>The plate under a perk's picture and the header of its card. Each rarity has its own outline and colour.</summary>
static class PerkCards
{
    static readonly (string Name, SKColor Colour, Figure Outline, int Stars)[] Rarities =
    [
        ("common", Blue, Circle(0, 0, 66), 1),
        ("uncommon", Green, Regular(6, 76).Rounded(12), 2),
        ("rare", Purple, Star(12, 76, 63).Rounded(4), 3),
        ("snake", Orange, Regular(8, 72).Rounded(8), 2),
        ("blocks", Cyan, Bar(-64, 128, 128, 22), 2),
    ];

    [OnSheet("perk-cards", scale: 1)]
    public static IEnumerable<Shape> All()
    {
        // The loop variables are new in each round, so a drawing action that runs later still has
        // its own row's colour and outline.
        foreach (var (name, colour, outline, stars) in Rarities)
        {
            yield return Centred($"perk-plate/{name}", 160, 160, pen => Plate(pen, outline, colour, stars == 3)) with
            {
                Zoom = 2,
            };
            yield return Centred($"perk-header/{name}", 280, 150, pen => Header(pen, colour, stars)) with
            {
                Zoom = 1.5f,
            };
        }
    }

    static void Plate(Pen pen, Figure outline, SKColor colour, bool isGilded)
    {
        pen.Body(outline, isGilded ? Yellow : colour.Shade(.8f), 2.6f);
        // Holds until the method ends, so the whole inner face is 14% smaller and the first body
        // shows as a rim: about 9 wide for the circle of 66.
        using var inner = pen.At(0, 0, .86f);
        pen.Line(outline, colour.Shade(-.7f), 3);
        pen.Fill(outline, Radial(0, 0, 76, [colour.Shade(.75f), colour.Shade(.1f), colour.Shade(-.45f)]));
        // The rays reach 90, past the outlines, and are clipped to fit.
        using (pen.Inside(outline))
            pen.Around(8, () => pen.Fill("M0 0L-17 -90H17Z", White.Alpha(.16f)));
        pen.Rim(outline, Ink.Alpha(.18f), 5);
    }

    static void Header(Pen pen, SKColor colour, int stars)
    {
        // Wings or ribbon tails go first because the bar, which ends at 108 on each side, must
        // cover their inner ends.
        if (stars == 3)
            pen.Mirrored(() => pen.Body("M84 52Q128 50 135 -14Q122 -2 110 -4Q116 -18 112 -32Q100 -12 70 -8Z", Yellow));
        else if (stars == 2)
            pen.Mirrored(() => pen.Body("M90 18H135L122 42L135 66H90Z", colour.Shade(-.3f)));
        pen.Body(Bar(8, 216, 54, 18), colour.Shade(-.35f));
        // The middle star of three comes last to lie on top. The typed array at the end gives the
        // bracketed lists their type.
        foreach (
            float place in stars == 3 ? [-1, 1, 0]
            : stars == 2 ? [-.5f, .5f]
            : new[] { 0f }
        )
        {
            bool isGreat = stars == 3 && place == 0;
            // Place sets both distance and lean: -1 gives -58 and -14 degrees, .5 gives 29 and 7.
            using var at = pen.At(place * 58, isGreat ? -28 : -18, isGreat ? 1.35f : 1, place * 14);
            pen.Body(Star(5, 30, 15).Rounded(4), stars == 1 ? Silver : Yellow);
        }
    }
}
