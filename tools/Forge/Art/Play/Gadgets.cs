namespace Tumbrix.Forge.Art.Play;

/// <summary>What abilities, boosters and perks put into the field.</summary>
static class Gadgets
{
    [OnSheet("missiles", scale: 2)]
    public static IEnumerable<Shape> OfPerks() =>
        [
            Centred("gadget/launcher", 52, 64, Launcher),
            Centred("gadget/frost-blade", 32, 76, FrostBlade),
            Centred("gadget/reticle", 128, 128, Reticle),
            new("gadget/spikes", 100, 52, Spikes),
        ];

    [OnSheet("abilities", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Centred("gadget/shield", 220, 220, Shield),
            Centred("gadget/barrier", 300, 70, pen => Barrier(pen, Cyan)),
            Centred("gadget/barrier-strong", 300, 70, pen => Barrier(pen, Purple)),
            Centred("gadget/barrier-post", 44, 84, BarrierPost),
            Centred("gadget/turret-base", 100, 64, TurretBase),
            Centred("gadget/turret-gun", 70, 130, TurretGun),
            Centred("gadget/mine", 76, 76, Mine),
            Centred("gadget/charge", 68, 76, Charge),
            Centred("gadget/saw", 68, 68, pen => Shots.Saw(pen, Red)) with
            {
                Zoom = 2,
            },
            Centred("gadget/field", 200, 200, Field),
            Centred("item/turret", 150, 150, Turret),
            Centred("item/barrier", 150, 150, BarrierPortrait),
            Centred("item/shockwave", 150, 150, ShockWave),
        ];

    static void Shield(Pen pen)
    {
        var dome = Circle(0, 0, 103);
        pen.Fill(
            Circle(0, 0, 110),
            Radial(0, 0, 110, [Cyan.Alpha(.04f), Cyan.Alpha(.14f), Ice.Alpha(.75f), Cyan.Alpha(0)], [0, .66f, .94f, 1])
        );
        using (pen.Inside(dome))
            Honeycomb(pen, 20, White.Alpha(.2f));
        pen.Line(dome, White.Alpha(.9f), 3);
        pen.Line("M-85 -28A90 90 0 0 1 -30 -85", White.Alpha(.85f), 7);
    }

    static void Honeycomb(Pen pen, float radius, SKColor colour)
    {
        for (int row = -4; row <= 4; row++)
        {
            for (int column = -8; column <= 8; column++)
            {
                using var cell = pen.At((column + (row & 1) * .5f) * radius * 1.732f, row * radius * 1.5f);
                pen.Line(Regular(6, radius), colour, 1.5f);
            }
        }
    }

    static void Barrier(Pen pen, SKColor colour)
    {
        var wall = Bar(-22, 280, 44, 22);
        using (pen.Blurred(4))
            pen.Line(wall, colour, 10);
        pen.Fade(wall, colour.Shade(.6f).Alpha(.9f), colour.Alpha(.5f), colour.Alpha(.8f));
        using (pen.Inside(wall))
            Honeycomb(pen, 12, White.Alpha(.45f));
        pen.Line(wall, White, 3);
    }

    static void BarrierPost(Pen pen)
    {
        pen.Tube(Bar(-20, 18, 50, 4), Steel);
        pen.Tube(Bar(24, 36, 14, 5), Navy);
        pen.Tube(Bar(-4, 26, 8, 3), Yellow, 2.5f);
        pen.Lamp(0, -24, 13, Cyan);
    }

    static void TurretBase(Pen pen)
    {
        pen.Mirrored(() =>
        {
            pen.Rod("M12 -4L30 6L36 22", Steel, 8);
            pen.Body(Box(24, 20, 22, 8, 4), Navy);
        });
        pen.Body(((Figure)"M-16 -26H16L26 12H-26Z").Rounded(7), Green.Shade(-.2f));
        pen.Body(Bar(4, 56, 10, 4), Yellow, 2.5f);
    }

    static void TurretGun(Pen pen)
    {
        pen.Mirrored(() =>
        {
            pen.Tube(Box(4, -52, 13, 44, 2), Steel);
            pen.Tube(Box(2.5f, -60, 16, 12, 3), Navy, 2.5f);
        });
        pen.Body(Bar(-22, 58, 44, 18), Green);
        pen.Gloss(Bar(-17, 40, 10, 5));
        pen.Lamp(0, 2, 9, Red);
    }

    static void Turret(Pen pen)
    {
        pen.Put(TurretBase, 0, 36, 1.15f);
        pen.Put(TurretGun, 0, 2, 1.1f, 24);
    }

    static void BarrierPortrait(Pen pen)
    {
        var wall = Bar(-44, 110, 84, 12);
        pen.Fade(wall, Ice, Cyan, Blue);
        using (pen.Inside(wall))
            Honeycomb(pen, 14, White.Alpha(.6f));
        pen.Line(wall, White, 3);
        pen.Mirrored(() => pen.Put(BarrierPost, 45, 4, 1.35f));
    }

    static void ShockWave(Pen pen)
    {
        pen.Glow(0, 0, 75, Cyan);
        pen.Body(Star(12, 70, 56, .6f).Rounded(3) - Circle(0, 0, 46), Cyan);
        pen.Around(3, () => pen.Rod("M-14 -31A34 34 0 0 1 27 -21", Ice, 6, 2.5f));
        pen.Lamp(0, 0, 19, Blue);
        pen.Twinkle(0, 0, 15);
    }

    static void Launcher(Pen pen)
    {
        pen.Mirrored(() => pen.Tube("M2 -8Q2 -22 10 -28Q18 -22 18 -8Z", Red, 2.2f));
        pen.Body(Bar(-10, 44, 38, 7), Steel);
        pen.Body(Bar(4, 44, 8), Yellow, 1.5f);
    }

    static void Mine(Pen pen)
    {
        pen.Around(8, () => pen.Body("M-5 -22L0 -34L5 -22Z", Silver, 2.2f));
        pen.Put(ball => Balls.Glossy(ball, Navy), 0, 0, .53f);
        pen.Lamp(0, 1, 8, Red);
    }

    static void Charge(Pen pen)
    {
        pen.Rod("M0 -20Q2 -34 16 -30", Cream, 2.5f, 2);
        foreach (float x in new[] { -26f, 10, -8 })
            pen.Tube(Box(x, -20, 16, 52, 5), Red, 2.4f);
        pen.Body(Bar(-2, 56, 14, 3), Navy, 2.2f);
        pen.Lamp(0, 5, 7, Yellow);
        pen.Twinkle(18, -29, 8);
    }

    static void FrostBlade(Pen pen)
    {
        Figure blade = "M0 -35L12 10L0 34L-12 10Z";
        pen.Line(blade, Hex(0x1F5AA8), 4.5f);
        pen.Fade(blade, White, Ice);
        pen.Fade("M0 -35L12 10L0 34Z", Ice, Cyan);
    }

    static void Reticle(Pen pen)
    {
        pen.Around(4, () =>
        {
            pen.Rod("M15 -46A48 48 0 0 1 46 -15", Red, 6, 2.5f);
            pen.Body("M-8 -59H8L0 -38Z", White, 2.2f);
        });
    }

    static void Field(Pen pen)
    {
        pen.Fill(
            Circle(0, 0, 99),
            Radial(0, 0, 99, [White.Alpha(.7f), Purple.Alpha(.25f), Purple.Alpha(.6f), Purple.Alpha(0)], [0, .35f, .9f, 1])
        );
        pen.Around(5, () => pen.Fill("M0 -12Q52 -30 38 -84Q70 -22 0 -12Z", White.Alpha(.6f)));
    }

    static void Spikes(Pen pen)
    {
        for (int i = 0; i < 3; i++)
        {
            using var place = pen.At(100f / 6 + i * 100f / 3, 0);
            pen.Tube("M0 5L13 42H-13Z", Silver, 2.4f);
        }
        pen.Body(Box(-10, 40, 120, 10), Navy, 2);
    }
}
