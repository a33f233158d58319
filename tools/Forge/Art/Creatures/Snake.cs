namespace Tumbrix.Forge.Art.Creatures;

/// <summary>The snake from above, crawling to the right. Its skin is stretched along its way, and a patch with a number lies on it for each part.</summary>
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
        Figure coil = "M-20 -34Q-92 -30 -84 16Q-76 44 0 38Q72 34 70 66Q66 92 -20 88";
        Figure tail = "M-18 70Q-60 70 -96 54Q-76 100 -22 106Z";
        pen.Line(tail.Rounded(3), Ink, 10);
        pen.Rod(coil, breed.Skin, 36, 5);
        pen.Fill(tail.Rounded(3), breed.Skin);
        pen.Line(coil, breed.Skin.Shade(.25f), 14);
        foreach (var (x, y) in new[] { (-76, -8), (-56, 35), (-6, 38), (46, 41), (56, 80), (6, 88) })
            pen.Put(pen => Diamond(pen, breed), x, y, .26f);
        using var place = pen.At(20, -48, .66f, -12);
        pen.Put(Tongue, 112, 0, .7f);
        Head(pen, breed);
    }

    static Shape[] Parts(Breed breed) =>
        [
            Centred($"snake/{breed.Name}-head", 200, 170, pen => Head(pen, breed)),
            Centred($"snake/{breed.Name}-lids", 200, 170, pen => Lids(pen, breed)),
            Centred($"snake/{breed.Name}-skin", 16, 112, pen => Hide(pen, breed)),
            Centred($"snake/{breed.Name}-nape", 112, 112, pen => Nape(pen, breed)),
            Centred($"snake/{breed.Name}-patch", 128, 128, pen => Diamond(pen, breed)),
        ];

    static void Head(Pen pen, Breed breed)
    {
        Figure skull =
            "M-84 -30Q-74 -56 -52 -68Q-20 -84 16 -62Q60 -46 82 -26Q96 0 82 26Q60 46 16 62Q-20 84 -52 68Q-74 56 -84 30Q-94 0 -84 -30Z";
        BothSides(pen, () => pen.Body("M56 -40L86 -50L76 -26Z", White, 3));
        pen.Line(skull, Ink, 11);
        pen.Fade(skull, breed.Skin.Shade(-.3f), breed.Skin, breed.Skin.Shade(.35f), breed.Skin, breed.Skin.Shade(-.3f));
        pen.Put(pen => Diamond(pen, breed), -54, 0, .5f);
        BothSides(pen, () =>
        {
            pen.Line("M66 -16L74 -11", Ink, 6);
            pen.Dot(10, -36, 26, Ink);
            pen.Fade(Circle(10, -36, 21.5f), Orange, Yellow, Cream);
            pen.Fill(Oval(14, -36, 15, 5), Ink);
            pen.Dot(8, -46, 4, White);
            pen.Body(((Figure)"M-24 -62L-8 -66L22 -10L6 -6Z").Rounded(5), breed.Patch, 3.5f);
        });
    }

    static void Lids(Pen pen, Breed breed) => BothSides(pen, () =>
        {
            pen.Body(Circle(10, -36, 22), breed.Skin, 4);
            pen.Body(((Figure)"M-24 -62L-8 -66L22 -10L6 -6Z").Rounded(5), breed.Patch, 3.5f);
        });

    static void BothSides(Pen pen, Action draw)
    {
        draw();
        using var place = pen.At(0, 0);
        pen.Canvas.Scale(1, -1);
        draw();
    }

    static void Tongue(Pen pen) => pen.Rod("M-32 0H10L32 -13M10 0L32 13", Red, 7, 3);

    /// <summary>A slice across the body.</summary>
    static void Hide(Pen pen, Breed breed)
    {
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

    /// <summary>The round front of the body, which is seen while the head fades.</summary>
    static void Nape(Pen pen, Breed breed)
    {
        var skin = breed.Skin;
        using var front = pen.Inside(Box(-6, -56, 62, 112));
        pen.Dot(0, 0, 54, Ink);
        pen.Fill(
            Circle(0, 0, 48.5f),
            Radial(0, 0, 48.5f, [skin.Shade(.35f), skin.Shade(.2f), skin, skin.Shade(-.25f), breed.Rim], [0, .25f, .5f, .75f, 1])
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
