/*
 * Turns the chest designs into named pictures for two sheets: whole chests, closed and open, and
 * loose parts at a larger zoom. Both sheets run through the same Designs list, so a design added
 * there gets all its pictures. Overflowing serves other drawings that need an open chest with a
 * treasure of their choice.
 */
namespace Tumbrix.Forge.Art.Treasure;

/// <summary>
/// The chests, each drawn closed, open, and as separate parts for its animations. Each design has the seam between lid and box at
/// y = 0, and its bottom at about y = 54.
/// </summary>
static class Chests
{
    /// <summary>
    /// An open lid rises up to 70 above the seam but the box goes only about 54 below it, so the
    /// seam is moved down to balance the picture.
    /// </summary>
    const float SeamInPicture = 10;
    const float PartZoom = 3.9f;

    /// <summary>
    /// Wooden and Grand must stand above Designs: static fields are set in the order of the text,
    /// and the list would otherwise take nulls.
    /// </summary>
    static readonly ChestDesign Wooden = new WoodenChest();
    static readonly ChestDesign Grand = new GoldChest();
    static readonly ChestDesign[] Designs =
    [
        Wooden,
        new SilverChest(),
        Grand,
        new BossChest(),
        new LeagueChest(),
        new GiftChest(),
        new DragonChest(),
        new SnakeChest(),
        new BlocksChest(),
        new BridgeChest(),
    ];

    [OnSheet("chests", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [.. Designs.SelectMany(Wholes), Centred("chest/closed", 128, 112, pen => pen.Put(Wooden.Closed, 0, -2))];

    [OnSheet("chest-parts", scale: 1)]
    public static IEnumerable<Shape> Parts() => [.. Designs.SelectMany(PartsOf), Centred("chest/rays", 640, 640, Rays)];

    /// <summary>
    /// The caller's treasure goes through Heap in place of the design's own Loot.
    /// </summary>
    public static void Overflowing(Pen pen, Action<Pen> treasure, bool isGrand) =>
        pen.Put(it => (isGrand ? Grand : Wooden).Open(it, heap => ChestDesign.Heap(heap, treasure)), 0, SeamInPicture);

    static IEnumerable<Shape> Wholes(ChestDesign design) =>
        [
            Centred($"chest/{design.Name}", 140, 140, pen => pen.Put(design.Closed, 0, SeamInPicture, .92f)) with
            {
                Zoom = 2,
            },
            Centred($"chest/{design.Name}-open", 140, 140, pen => pen.Put(it => design.Open(it, design.Loot), 0, SeamInPicture, .92f)) with
            {
                Zoom = 2,
            },
        ];

    // The middles match the heights at which ChestModel places the parts.
    static IEnumerable<Shape> PartsOf(ChestDesign design) =>
        [
            Part($"chest/{design.Name}-lid", middle: -32.3f, height: 88, design.Lid),
            Part($"chest/{design.Name}-lid-open", middle: -32.3f, height: 88, design.OpenLid),
            Part($"chest/{design.Name}-loot", middle: -14.4f, height: 64, design.Loot),
            Part($"chest/{design.Name}-box", middle: 18, height: 84, design.Box),
        ];

    /// <summary>
    /// Moves the drawing so that y = middle falls on the centre of the picture. The box, with
    /// middle 18 and height 84, thus shows y = -24 to 60.
    /// </summary>
    static Shape Part(string name, float middle, float height, Action<Pen> draw) =>
        Centred(name, 156, height, pen => pen.Put(draw, 0, -middle)) with
        {
            Zoom = PartZoom,
        };

    static void Rays(Pen pen)
    {
        using var soft = pen.Blurred(3);
        // Ten wedges stand 36 degrees apart and are about 19 wide, so the gaps nearly equal the
        // rays. The paint fades out at 312, before the wedge's flat end at 316 could show.
        pen.Around(10, () =>
            pen.Fill("M0 0L-52 -316H52Z", Paints.Radial(0, 0, 312, [White, White.Alpha(.62f), White.Alpha(0)], [0, .45f, 1]))
        );
    }
}
