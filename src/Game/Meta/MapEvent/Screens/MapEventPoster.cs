/*
 * Composes a still picture from map icons, with offsets that mirror the two sides around the
 * citadel. At places a piece, and Building puts coloured roofs on walls.
 */
namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>A picture of the island: the armies of two castles march on the citadel between them.</summary>
sealed class MapEventPoster : View
{
    protected override Element Sketch() =>
        Stack(
                Surface("ui/card-blue").Cover(),
                At(0, 0, Icon("map/island", 840)),
                At(-240, 110, Icon("map/mountain", 150)),
                At(-160, 130, Icon("map/pine", 80)),
                At(250, 120, Icon("map/mountain", 130)),
                At(175, 135, Icon("map/tree", 80)),
                At(0, 72, Building("map/citadel", "map/citadel-roof", Yellow, 310)),
                At(-232, -30, Building("map/castle-3", "map/castle-3-roofs", Blue, 210)),
                At(232, -30, Building("map/castle-2", "map/castle-2-roofs", Red, 210)),
                At(-82, -92, Icon("map/marcher", 104)),
                At(82, -92, Icon("map/marcher", 104).Also(it => it.Image.FlipX = true))
            )
            .Sized(860, 500);

    /// <summary>
    /// Offsets count from the centre of the picture, so the castles at -232 and 232 stand equally
    /// far from the citadel at 0.
    /// </summary>
    static Element At(float x, float y, Element thing) => thing.Straddle(Anchor.Center, x, y);

    /// <summary>
    /// Only the roofs take the tint. Both icons need the same size, or the roofs would not fit the
    /// walls.
    /// </summary>
    static Element Building(string walls, string roofs, Color colour, float size) =>
        Stack(Icon(walls, size), Icon(roofs, size).Tint(colour));
}
