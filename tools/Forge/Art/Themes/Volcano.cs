/*
 * Gives the volcano scenery its colours, props and drawings by filling in the hooks that
 * Theme.Layers uses. Theme paints the sky gradient and then calls Heavens on top of it, while Far
 * and Near become pictures of their own. Both measure from the lower left corner, so heights are
 * negative. Within a picture the order of calls is the depth, because later paint covers earlier
 * paint.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>Dark rock and running lava.</summary>
sealed class Volcano() : Theme("volcano")
{
    /// <summary>
    /// The second colour also goes into the cloud picture, so the list needs at least two colours,
    /// and changing that one alters more than the sky.
    /// </summary>
    protected override SKColor[] SkyColours => [Hex(0x2A1744), Hex(0x58214E), Hex(0xA83848), Hex(0xFF9448)];
    protected override Soil Soil => new(Hex(0x6E5878), Hex(0x52304A), 50, 28, Hex(0xFF7A26), Hex(0x3A2238), Hex(0x74465C));
    protected override Action<Pen>[] Props => [Plants.DeadTree, Landmarks.Rock(Hex(0x5A4260)), Landmarks.Crystals(Orange)];
    protected override SKColor CloudColour => Hex(0x84466A);

    protected override void Heavens(Pen pen)
    {
        Skies.Stars(pen, 60, Orange.Shade(.3f));
        pen.Glow(620, -520, 330, Orange.Alpha(.5f));
        pen.Fade(
            Circles((620, -540, 46), (650, -610, 62), (610, -690, 74), (700, -730, 84), (790, -790, 70)),
            Hex(0x5A2E58).Alpha(.5f),
            Hex(0xC05850)
        );
    }

    protected override void Far(Pen pen)
    {
        var crag = Landmarks.Mountain(Hex(0x7A3450), Hex(0x7A3450), Hex(0xE06A48));
        pen.Put(crag, 150, -80, 3.3f);
        pen.Put(crag, 960, -80, 2.8f);
        Cone(pen);
    }

    /// <summary>
    /// The right foot ends at x = 1020, beyond the layer's width of 1000, so the slope is still
    /// falling at the edge.
    /// </summary>
    static void Cone(Pen pen)
    {
        Figure cone =
            "M220 0Q380 -130 452 -250L478 -276Q528 -380 548 -492L566 -504H672L692 -490Q712 -380 752 -300L782 -268Q860 -130 1020 0Z";
        pen.Fade(cone.Rounded(10), Hex(0x4A2446), Hex(0x963E48));
        // The shade's corner at (1020, -500) lies far outside the slope, and only this clip trims
        // it to the mountain.
        using (pen.Inside(cone))
        {
            pen.Fill("M660 -500Q664 -400 700 -330L690 -270Q740 -120 820 0H1020V-500Z", Ink.Alpha(.18f));
            pen.Fill("M556 -480Q540 -340 470 -200Q520 -260 548 -340ZM500 -190Q450 -80 380 0H420Q470 -80 500 -190Z", Orange.Alpha(.13f));
            pen.Glow(620, -490, 170, Orange.Alpha(.55f));
            // One closed outline holds three tongues of lava, whose tips lie at y = -338, -150 and
            // -396.
            Figure streams =
                "M548 -496H692L690 -468Q676 -452 684 -420Q700 -372 690 -338Q676 -388 664 -414Q654 -452 640 -452Q622 -440 628 -396"
                + "Q640 -340 612 -290Q590 -244 612 -150Q570 -236 592 -296Q612 -346 598 -400Q596 -450 584 -454Q568 -448 558 -396Q550 -440 546 -470Z";
            // The blurred line goes first, so the sharp lava lies on top of its own halo.
            using (pen.Blurred(9))
                pen.Line(streams, Orange.Alpha(.5f), 12);
            pen.Fade(streams, Hex(0xFFD84A), Orange, Red);
        }
        // Painted after the clip has ended, so that the crater's lip may stick out past the cone.
        // The smaller oval on top leaves a dark edge round the pool.
        pen.Fill(Oval(620, -497, 70, 14), Hex(0x6A2C44));
        pen.Fade(Oval(620, -494, 62, 11), Hex(0xFFF4B0), Hex(0xFFD040));
    }

    protected override void Near(Pen pen)
    {
        // On both rock ridges Plant comes before Draw, so the ground is painted after the trees
        // and rocks and can cover their feet.
        var back = new Ridge(165, 30, .4f, 2);
        back.Plant(pen, Plants.DeadTree, (330, .7f), (760, .6f));
        back.Draw(pen, Hex(0x5C2A48), Hex(0x823444));
        // The lava is painted after the back ridge and before the front one, and its 98 lies
        // between their 165 and 62, so dark rock borders it on both sides.
        new Ridge(98, 7, 1, 3).Draw(pen, Hex(0xFFC83C), Red);
        var front = new Ridge(62, 34, 1.5f);
        front.Plant(pen, Plants.DeadTree, (100, 1.5f), (900, 1.2f));
        front.Plant(pen, Landmarks.Rock(Hex(0x46304E)), (200, 1), (800, 1.1f));
        front.Draw(pen, Hex(0x422844), Hex(0x2C1C38));
    }
}
