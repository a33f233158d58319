/*
 * Draws the parts that screens are built of and names them under "ui/". All joins four groups: a
 * set repeated for every hue, surfaces in fixed colours, controls, and veils such as fades and
 * rays. Most shapes go through Plain or Sliced, whose drawings count from the top left corner,
 * while those made with Centred count from the middle. The drawing methods stack flat layers from
 * back to front, so shadows, outlines and lips are what a smaller, later layer leaves uncovered.
 */
namespace Tumbrix.Forge.Art.Interface;

/// <summary>Draws the buttons, cards, bars and other parts that screens are built of.</summary>
static class Widgets
{
    /// <summary>
    /// Names in the coloured set end in the hue's name, so a hue called "dark" would give a second
    /// "card-dark" beside the fixed one.
    /// </summary>
    [OnSheet("ui", scale: 1)]
    public static IEnumerable<Shape> All() =>
        [.. Hues.SelectMany(hue => Coloured(hue.Name, hue.Colour)), .. Surfaces(), .. Controls(), .. Veils()];

    /// <summary>
    /// Every colour of a part is a shade of the one hue. The card's edge is also mixed with Ink,
    /// which ties it to the other outlines.
    /// </summary>
    static IEnumerable<Shape> Coloured(string name, SKColor colour) =>
        [
            Sliced($"button-{name}", 64, 66, 30, pen => Button(pen, colour)),
            Sliced($"bar-{name}", 48, 24, 11, pen => BarFill(pen, colour)),
            Sliced($"card-{name}", 96, 96, 28, pen =>
                Card(pen, colour.Shade(.36f), colour.Shade(-.04f), Mix(colour.Shade(-.7f), Ink, .6f))
            ),
            Sliced($"badge-{name}", 36, 36, 17, pen => Badge(pen, colour)),
            Sliced($"ribbon-{name}", 200, 88, 43, pen => Ribbon(pen, colour)),
            Plain($"round-{name}", 76, 76, pen => RoundButton(pen, colour)) with
            {
                Zoom = 2.5f,
            },
        ];

    /// <summary>
    /// The box for "nav" starts left of the picture and ends below it, so its side and bottom edges
    /// fall outside and the top edge is left.
    /// </summary>
    static IEnumerable<Shape> Surfaces() =>
        [
            Sliced("panel", 120, 120, 40, pen => Panel(pen, Hex(0xF6FAFF), Hex(0xDCE8FB))),
            Sliced("panel-dark", 120, 120, 40, pen => Panel(pen, Hex(0x3760D0), Hex(0x2A3F9E))),
            Sliced("card", 96, 96, 28, pen => Card(pen, White, Hex(0xD2E0F8), Hex(0x6C86C4))),
            Sliced("card-teal", 96, 96, 28, pen => Card(pen, Hex(0x45CDBB), Hex(0x109A92), Hex(0x0B4F5C))),
            Sliced("card-dark", 96, 96, 28, pen => Card(pen, Hex(0x3B54AC), Hex(0x2A3B86), Ink)),
            Sliced("card-inked", 96, 96, 28, pen => Card(pen, White, Hex(0xD2E0F8), Ink)),
            Sliced("card-white", 96, 96, 28, pen => Card(pen, White, Hex(0xF2F2F2), Navy)),
            Sliced("rim", 96, 96, 28, Rim),
            Sliced("well", 64, 64, 22, pen => Sunken(pen, Box(1, 1, 62, 62, 18), Hex(0xC6D6F5))),
            Sliced("well-dark", 64, 64, 22, pen => Sunken(pen, Box(1, 1, 62, 62, 18), Hex(0x21307A))),
            Sliced("field", 64, 64, 22, pen => Card(pen, White, White, Hex(0x6C86C4), 64)),
            Sliced("pill", 72, 44, 20, Pill),
            Sliced("bubble", 80, 80, 28, pen => Outlined(pen, Box(4, 4, 72, 72, 20))),
            Plain("bubble-tail", 36, 24, BubbleTail),
            Sliced("nav", 64, 96, 20, pen => pen.Body(Box(-10, 4, 84, 110), Hex(0x2F6FE0), 3.5f)),
            Sliced("rounded", 48, 48, 20, pen => pen.Fill(Box(0, 0, 48, 48, 18), White)),
            Sliced("halo", 224, 224, 108, Halo),
            Plain("circle", 96, 96, pen => pen.Dot(48, 48, 47.5f, White)),
            Plain("ring", 96, 96, pen => pen.Line(Circle(48, 48, 41), White, 12)),
            new("ui/white", 8, 8, pen => pen.Fill(Box(0, 0, 8, 8), White)),
        ];

    static IEnumerable<Shape> Controls() =>
        [
            Sliced("bar", 48, 28, 13, pen => Groove(pen, Box(2.5f, 2.5f, 43, 23, 11.5f), Hex(0x1A2358))),
            Sliced("bar-fill", 48, 24, 11, pen => BarFill(pen, Yellow)),
            Sliced("bar-white", 48, 24, 11, pen => BarFill(pen, White)),
            Sliced("tab-active", 80, 72, 26, Tab),
            Sliced("toggle-on", 92, 48, 23, pen => Groove(pen, Box(2.5f, 2.5f, 87, 43, 21.5f), Green)),
            Sliced("toggle-off", 92, 48, 23, pen => Groove(pen, Box(2.5f, 2.5f, 87, 43, 21.5f), Grey)),
            Centred("ui/bezel", 216, 216, Bezel),
            Plain("knob", 52, 52, Knob),
        ];

    /// <summary>
    /// The vignette's radius of 127 is about the distance from the centre to a corner of the 180
    /// square. It is clear up to .42 of that, about 53 units, and fully white in the corners.
    /// </summary>
    static IEnumerable<Shape> Veils() =>
        [
            new("ui/vignette", 180, 180, pen =>
                pen.Fill(
                    Box(0, 0, 180, 180),
                    Radial(90, 90, 127, [White.Alpha(0), White.Alpha(0), White.Alpha(.4f), White], [0, .42f, .72f, 1])
                )
            ),
            new("ui/fade", 8, 128, pen => pen.Fade(Box(0, 0, 8, 128), White.Alpha(0), White)),
            new("ui/backdrop", 8, 256, pen => pen.Fade(Box(0, 0, 8, 256), Hex(0x3A74E4), Hex(0x2A4CB4), Hex(0x22317E))),
            new("ui/pattern", 160, 160, Pattern),
            Centred("ui/rays", 512, 512, pen => Rays(pen, White, White, White)),
            // Yellow that fades out over blue looks khaki, so these rays turn white towards their tips.
            Centred("ui/rays-gold", 512, 512, pen => Rays(pen, Hex(0xFFD83C), Hex(0xFFF0A8), Hex(0xD8F0FF))),
        ];

    static Shape Plain(string name, float width, float height, Action<Pen> draw) => new("ui/" + name, width, height, draw) { Zoom = 1.5f };

    /// <summary>
    /// The slice is a border measured in the drawing's units. Twice the slice must stay below both
    /// sides to leave a middle that can stretch: 30 on 64 by 66 leaves 4 by 6, and 43 on the
    /// ribbon's height of 88 leaves 2.
    /// </summary>
    static Shape Sliced(string name, float width, float height, float slice, Action<Pen> draw) =>
        Plain(name, width, height, draw) with
        {
            Slice = slice,
        };

    static void Button(Pen pen, SKColor colour)
    {
        // The shadow ends at y 66, the picture's full height, so a deeper one would be cut off.
        pen.Fill(Box(1, 3, 62, 63, 21), Ink.Alpha(.28f));
        pen.Fill(Box(1, 1, 62, 61, 20), Ink);
        // This darker box ends at y 59 and the face above it at 52, so 7 units show below as the
        // button's thick edge.
        pen.Fill(Box(4, 4, 56, 55, 17), colour.Shade(-.42f));
        pen.Fade(Box(4, 4, 56, 48, 17), colour.Shade(.3f), colour.Shade(.04f), colour.Shade(-.08f));
        pen.Line(Box(5.2f, 5.2f, 53.6f, 45.6f, 16), White.Alpha(.38f), 2.2f);
        pen.Fade(Box(10, 8, 44, 21, 11), White.Alpha(.42f), White.Alpha(.08f));
    }

    static void RoundButton(Pen pen, SKColor colour)
    {
        pen.Dot(38, 40, 36, Ink.Alpha(.28f));
        pen.Dot(38, 37, 36, Ink);
        pen.Dot(38, 37, 33, colour.Shade(-.42f));
        // The oval and the dark disc share their top at y 4, but the oval ends at 65 and the disc
        // at 70, which leaves a lip of 5 at the bottom.
        pen.Fade(Oval(38, 34.5f, 32.5f, 30.5f), colour.Shade(.3f), colour.Shade(.04f), colour.Shade(-.08f));
        pen.Gloss(Oval(38, 20, 21, 12), .5f);
    }

    /// <summary>The ring and the glass over a round gauge.</summary>
    static void Bezel(Pen pen)
    {
        pen.Rim(Circle(0, 0, 88), Ink.Alpha(.25f), 8);
        // A highlight that follows a circle of radius 75 on the upper left of the glass.
        pen.Line("M-72 -22A75 75 0 0 1 -30 -69", White.Alpha(.55f), 7);
        // Cutting out the inner circle leaves the middle open, so the gauge beneath stays visible.
        pen.Body(Circle(0, 0, 103) - Circle(0, 0, 89), Silver, 4);
        // The point (68, -68) lies about 96 from the centre, halfway between the ring's edges at
        // 89 and 103. A change to either radius should move the rivets too.
        pen.Around(4, () => pen.Rivet(68, -68, 3.6f));
    }

    static void Badge(Pen pen, SKColor colour) => pen.Body(Box(3, 3, 30, 30, 15), colour, 2.5f);

    static void BarFill(Pen pen, SKColor colour)
    {
        // The radius is half the height of 22, so the ends are half circles.
        pen.Fade(Box(1, 1, 46, 22, 11), colour.Shade(.3f), colour, colour.Shade(-.25f));
        pen.Fill(Box(7, 4, 34, 5, 2.5f), White.Alpha(.55f));
    }

    static void Ribbon(Pen pen, SKColor colour)
    {
        // Moves the origin to the middle of the 200 width, which Mirrored needs to put the second
        // tail on the other side.
        using var middle = pen.At(100, 0);
        pen.Mirrored(() =>
        {
            // The tails start at x 62 and the band reaches 72, so the band must be drawn later to
            // hide their inner ends. The small triangles hang from the band's lower edge at y 69
            // and look like folds behind it.
            pen.Body(((Figure)"M62 24H97L86 53L97 82H62Z").Rounded(2), colour.Shade(-.22f));
            pen.Line("M62 69H72L62 81Z", Ink, 4);
            pen.Fill("M62 69H72L62 81Z", colour.Shade(-.75f));
        });
        pen.Body(Bar(5, 144, 64, 4), colour);
        pen.Fill(Bar(12, 144, 2), White.Alpha(.4f));
        pen.Fill(Bar(60, 144, 2), colour.Shade(-.6f).Alpha(.35f));
    }

    static void Panel(Pen pen, SKColor top, SKColor bottom)
    {
        pen.Fill(Box(1, 5, 118, 115, 30), Ink.Alpha(.3f));
        pen.Fill(Box(1, 1, 118, 114, 30), Ink);
        pen.Fade(Box(4, 4, 112, 108, 27), Hex(0x7FB4FF), Hex(0x3D6FE0), Hex(0x2C4FB8));
        pen.Fill(Box(11, 11, 98, 94, 20), Hex(0x22408F));
        // Starts 2 units lower than the dark box under it and ends at the same place, so a thin
        // dark line is left along the top.
        pen.Fade(Box(11, 13, 98, 92, 20), top, bottom);
        pen.Line(Box(6, 6, 108, 104, 25), White.Alpha(.35f), 2);
    }

    static void Card(Pen pen, SKColor top, SKColor bottom, SKColor edge, float side = 96)
    {
        // The sizes follow from the side, while radii and borders stay fixed. At 96 the edge shows
        // 3 units at the top and sides and 4 at the bottom.
        var face = Box(4, 4, side - 8, side - 11, 17);
        pen.Fill(Box(1, 3, side - 2, side - 3, 20), Ink.Alpha(.25f));
        pen.Fill(Box(1, 1, side - 2, side - 4, 20), edge);
        pen.Fade(face, top, bottom);
        pen.Rim(face, White.Alpha(.45f), 2.5f);
        pen.Rim(face, bottom.Shade(-.5f).Alpha(.3f), -3);
    }

    /// <summary>A rim that is drawn over the edge of a card or a button.</summary>
    static void Rim(Pen pen)
    {
        // A line of 10 on this box spans .5 to 95.5 across and .5 to 93.5 down, just enough to
        // cover the edge of a card with side 96. Yellow at 6 leaves 2 units of ink on either side.
        var edge = Box(5.5f, 5.5f, 85, 83, 20);
        pen.Line(edge, Ink, 10);
        pen.Line(edge, Yellow, 6);
    }

    static void Sunken(Pen pen, Figure figure, SKColor colour)
    {
        pen.Fill(figure, colour);
        // The dark and light rims trade places compared with Card, so the shape looks pressed in
        // and not raised.
        pen.Rim(figure, Ink.Alpha(.25f), 3.5f);
        pen.Rim(figure, White.Alpha(.25f), -1.5f);
    }

    static void Groove(Pen pen, Figure figure, SKColor colour)
    {
        // The fill that follows covers the inner half of this line and leaves 2 units outside the
        // figure. Callers inset their boxes by 2.5 to make room for it.
        pen.Line(figure, Ink, 4);
        Sunken(pen, figure, colour);
    }

    static void Pill(Pen pen)
    {
        pen.Fade(Box(2, 2, 68, 40, 19), Hex(0x161E4C).Alpha(.95f), Hex(0x27357A).Alpha(.95f));
        pen.Line(Box(1.5f, 1.5f, 69, 41, 19.5f), White.Alpha(.28f), 1.5f);
    }

    static void Outlined(Pen pen, Figure figure)
    {
        // The fill hides the inner half, so 3 of the 6 units remain as an outline.
        pen.Line(figure, Ink, 6);
        pen.Fill(figure, White);
    }

    // The tail is open at the top, where it overlaps the bubble's outline.
    static void BubbleTail(Pen pen)
    {
        pen.Line("M5 5L18 19L31 5", Ink, 6);
        // The strip across the top is as wide as the picture, so that white covers the ink where
        // the tail meets the bubble.
        pen.Fill("M0 0H36V2H33L18 19L3 2H0Z", White);
    }

    /// <summary>The selected tab: lighter than the bar that it stands on, with a yellow edge.</summary>
    static void Tab(Pen pen)
    {
        // Runs to y 104 in a picture 72 high, so the bottom edge and its rounded corners fall
        // outside and the tab looks open below.
        pen.Body(Box(4, 4, 72, 100, 18), Yellow);
        pen.Fill(Box(9.5f, 9.5f, 61, 100, 13), Hex(0x6DB4FF));
        pen.Fade(Box(13, 12, 54, 16, 8), White.Alpha(.4f), White.Alpha(.04f));
    }

    static void Knob(Pen pen)
    {
        pen.Body(Circle(26, 26, 22), Hex(0xEEF4FF));
        pen.Fade(Circle(26, 25, 12), Silver, White);
    }

    static void Halo(Pen pen)
    {
        using var soft = pen.Blurred(17);
        // The 48 units left on each side give the blur room to fade out.
        pen.Fill(Box(48, 48, 128, 128, 52), White);
    }

    /// <summary>Draws long and short rays around a glow.</summary>
    static void Rays(Pen pen, SKColor heart, SKColor middle, SKColor tips)
    {
        // A light that is full up to a fifth of its reach and then fades through the three colours
        // to nothing. A strength of .8 gives .8, .8, .496, .208 and 0.
        SKPaint Light(float reach, float strength) =>
            Radial(
                0,
                0,
                reach,
                [heart.Alpha(strength), heart.Alpha(strength), middle.Alpha(strength * .62f), tips.Alpha(strength * .26f), tips.Alpha(0)],
                [0, .2f, .46f, .72f, 1]
            );

        // Drawn before the blur is set up, so the glow's own gradient is left as it is.
        pen.Fill(Circle(0, 0, 200), Light(200, .8f));
        using var soft = pen.Blurred(1.6f);
        pen.Around(10, () =>
        {
            // The light reaches 252 and the ray 254, so the ray has faded out before its flat end,
            // which would otherwise show as an edge.
            pen.Fill("M0 0L-34 -254H34Z", Light(252, .8f));
            // Ten long rays stand 36 degrees apart, so a turn of 18 puts a short one midway
            // between two of them.
            pen.Put(between => between.Fill("M0 0L-11 -215H11Z", Light(215, .6f)), 0, 0, turn: 18);
        });
    }

    static void Pattern(Pen pen)
    {
        // The four marks sit at 40 and 120 in a tile of 160. That spacing of 80 carries on across
        // the tile's edges, and no mark is cut by an edge.
        pen.Put(star => star.Fill(Star(5, 22, 11).Rounded(4), White), 40, 40, turn: -12);
        pen.Line(Circle(120, 120, 15), White, 7);
        pen.Dot(120, 40, 4, White);
        pen.Dot(40, 120, 4, White);
    }
}
