/*
 * Draws a snake in several colourings, as sheet pieces and as one assembled picture. Parts makes a
 * head, lids, a body slice and a diamond for each Breed, and All adds a tongue, an arrow and a
 * burrow that don't depend on it. Whole takes the first breed, lays the body along a path, sets
 * diamonds on it and puts tongue and head over its start. Head and Lids share the Eye outline and
 * finish with Brows, so lids laid squarely over a head cover its eyes.
 */
namespace Tumbrix.Forge.Art.Creatures;

/// <summary>The snake from above, facing right.</summary>
static class Snake
{
    static readonly Breed[] Breeds =
    [
        new("grass", Hex(0x3DB83A), Hex(0x17703C), Yellow),
        new("coral", Hex(0xF2483C), Hex(0x46203A), Cream),
        new("night", Hex(0x7A4AE0), Hex(0x2C1C6C), Hex(0x6CF0FF)),
        new("sand", Hex(0xF5A623), Hex(0x7A3418), Cream),
        new("sea", Hex(0x14B8B0), Hex(0x12487A), Hex(0xFFB0D8)),
    ];

    static readonly Figure Skull =
        "M-86 0C-86 -46 -70 -78 -30 -78C0 -78 14 -66 34 -58C62 -48 90 -34 90 0C90 34 62 48 34 58C14 66 0 78 -30 78C-70 78 -86 46 -86 0Z";
    static readonly Figure Eye = "M-18 -50Q-4 -70 24 -58Q52 -44 54 -18Q14 -14 -18 -50Z";

    [OnSheet("snake", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            .. Breeds.SelectMany(Parts),
            Centred("snake/tongue", 80, 44, Tongue),
            Centred("snake/arrow", 44, 56, pen => pen.Rod("M-9 -16L9 0L-9 16", White, 9, 2.5f)),
            Centred("snake/burrow", 260, 110, Burrow),
        ];

    public static void Whole(Pen pen)
    {
        var breed = Breeds[0];
        using var way = new SKPathMeasure(((Figure)"M-10 -34C-100 -50 -110 24 -30 34C40 42 92 34 84 66C76 100 -20 96 -92 78").Path);
        // The order is wide to narrow, since each pass paints over the middle of the last. An ink
        // edge and then ever lighter bands stay visible.
        Crawl(22, Ink);
        Crawl(17, breed.Skin.Shade(-.25f));
        Crawl(14, breed.Skin);
        Crawl(6, breed.Skin.Shade(.25f));
        // Gives seven diamonds, from .14 to .83 of the length. The next would be at .945, on the
        // thin tail.
        for (float part = .14f; part < .85f; part += .115f)
        {
            var at = way.GetPosition(part * way.Length);
            pen.Put(pen => Diamond(pen, breed), at.X, at.Y, .22f);
        }
        // Applies to tongue and head alike, so 112 is in the head's own units: the tongue's root
        // is at 112 - .7 * 32 = 89.6, right at the nose's edge at 90.
        using var place = pen.At(20, -48, .66f, -12);
        pen.Put(Tongue, 112, 0, .7f);
        Head(pen, breed);

        // The body is drawn dot by dot, and gets thinner towards the tail.
        void Crawl(float radius, SKColor colour)
        {
            for (float at = 0; at <= way.Length; at++)
            {
                // Steps of 1 unit make the dots merge. The cube keeps the body thick for long: a
                // radius of 22 is still 19.8 halfway and 4.4 at the end.
                var middle = way.GetPosition(at);
                pen.Dot(middle.X, middle.Y, radius * (1 - .8f * MathF.Pow(at / way.Length, 3)), colour);
            }
        }
    }

    static Shape[] Parts(Breed breed) =>
        [
            Centred($"snake/{breed.Name}-head", 200, 170, pen => Head(pen, breed)),
            Centred($"snake/{breed.Name}-lids", 200, 170, pen => Lids(pen, breed)),
            Centred($"snake/{breed.Name}-skin", 16, 112, pen => Hide(pen, breed)),
            Centred($"snake/{breed.Name}-patch", 128, 128, pen => Diamond(pen, breed)),
        ];

    static void Head(Pen pen, Breed breed)
    {
        pen.Line(Skull, Ink, 11);
        pen.Fade(Skull, breed.Skin.Shade(-.35f), breed.Skin, breed.Skin.Shade(.35f), breed.Skin, breed.Skin.Shade(-.35f));
        BothSides(pen, () =>
        {
            pen.Line(Eye, Ink, 10);
            pen.Fade(Eye, Orange, Yellow, Cream, Yellow);
            using (pen.Inside(Eye))
                pen.Put(pen => pen.Fill(Oval(0, 0, 20, 5), Ink), 21, -40, turn: 36);
            pen.Dot(6, -54, 4.5f, White);
        });
        // Comes after the eyes, because the ridge hides their inner edges. Near x = 16 the eye
        // reaches y = -24, while the ridge begins at about -30.
        Brows(pen, breed);
    }

    static void Lids(Pen pen, Breed breed)
    {
        BothSides(pen, () =>
        {
            pen.Line(Eye, Ink, 10);
            pen.Fade(Eye, breed.Skin.Shade(.2f), breed.Skin.Shade(-.2f));
        });
        Brows(pen, breed);
    }

    static void Brows(Pen pen, Breed breed)
    {
        Figure ridge = "M-62 0Q-60 -40 -38 -66Q-6 -30 56 -20Q70 -12 70 0Q70 12 56 20Q-6 30 -38 66Q-60 40 -62 0Z";
        pen.Fade(
            ridge,
            breed.Skin.Shade(-.1f),
            breed.Skin.Shade(.25f),
            breed.Skin.Shade(.4f),
            breed.Skin.Shade(.25f),
            breed.Skin.Shade(-.1f)
        );
        pen.Put(pen => Diamond(pen, breed), -34, 0, .42f);
        BothSides(pen, () =>
        {
            pen.Line("M-38 -66Q-6 -30 56 -20", Ink, 7);
            pen.Line("M73 -15L79 -10", Ink, 6);
        });
    }

    /// <summary>
    /// Calls draw twice, the second time flipped across y = 0, so draw must give the same result on
    /// each run. At(0, 0) moves nothing; its disposal takes the flip off the canvas again.
    /// </summary>
    static void BothSides(Pen pen, Action draw)
    {
        draw();
        using var place = pen.At(0, 0);
        pen.Canvas.Scale(1, -1);
        draw();
    }

    static void Tongue(Pen pen) => pen.Rod("M-32 0H10L32 -13M10 0L32 13", Red, 7, 3);

    /// <summary>Draws a slice of the body. The game stretches the slice along the snake's path.</summary>
    static void Hide(Pen pen, Breed breed)
    {
        // Wider than the piece's 16, so the colour reaches both ends. The ink shows 54 - 48.5 =
        // 5.5 units on each side, which matches half of Head's outline of 11.
        pen.Fill(Box(-10, -54, 20, 108), Ink);
        var belly = breed.Rim;
        pen.Fade(
            Box(-10, -48.5f, 20, 97),
            belly,
            breed.Skin.Shade(-.25f),
            breed.Skin,
            breed.Skin.Shade(.2f),
            breed.Skin.Shade(.35f),
            breed.Skin.Shade(.2f),
            breed.Skin,
            breed.Skin.Shade(-.25f),
            belly
        );
    }

    static void Diamond(Pen pen, Breed breed)
    {
        var patch = ((Figure)"M-64 0L0 -54L64 0L0 54Z").Rounded(22);
        pen.Line(patch, breed.Rim, 9);
        pen.Fade(patch, breed.Patch.Shade(.12f), breed.Patch.Shade(-.3f));
    }

    static void Burrow(Pen pen)
    {
        var earth = Hex(0x9A5A30);
        pen.Body(Oval(0, 6, 112, 38) + Circles((-92, -8, 18), (-56, -24, 17), (60, -24, 18), (96, -4, 16)), earth, 4);
        pen.Fade(Oval(0, 4, 84, 24), Hex(0x120C24), Hex(0x3A1C20));
    }

    sealed record Breed(string Name, SKColor Skin, SKColor Patch, SKColor Rim);
}
