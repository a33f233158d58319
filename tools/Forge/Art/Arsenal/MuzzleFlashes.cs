/*
 * Builds each flash as one union of pointed tongues and draws it twice, as a coloured flame and as
 * a smaller, paler core.
 */
namespace Tumbrix.Forge.Art.Arsenal;

/// <summary>The muzzle flashes: bigger for higher tiers, in the colour of the tier's bullets.</summary>
static class MuzzleFlashes
{
    [OnSheet("weapons", scale: 2)]
    public static IEnumerable<Shape> All() =>
        Enumerable.Range(1, 5).Select(tier => Centred($"muzzle/{tier}", 150, 120, pen => Flash(pen, tier)));

    static void Flash(Pen pen, int tier)
    {
        var colour = Shots.ColourOf(tier);
        using var root = pen.At(0, 34);
        pen.Glow(0, -6, 24 + 2 * tier, colour);
        // Integer division truncates towards zero, also for the negative start, so the fan stays
        // symmetric: tier 2 gives -1 to 1, tier 5 gives -3 to 3. Tongues shorten by 9 per step
        // outwards.
        var tongues = Enumerable
            .Range(-(tier + 1) / 2, 2 * ((tier + 1) / 2) + 1)
            .Select(i => Tongue(i * 27, 62 + 6 * tier - 9 * Math.Abs(i)));
        var flame = tongues.Aggregate(Circle(0, 0, 12), (all, tongue) => all + tongue);
        pen.Fade(flame, colour, colour.Shade(.35f));
        using var core = pen.At(0, 2, .6f);
        pen.Fade(flame, colour.Shade(.7f), White);
    }

    static Figure Tongue(float turn, float length) => Polygon([Polar(turn, length), Polar(turn + 24, 28), default, Polar(turn - 24, 28)]);
}
