namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>A piece of the land, with two castles that march on the citadel between them.</summary>
sealed class MapEventPoster : View
{
    protected override Element Sketch() =>
        Stack(
                Surface("ui/card-green").Cover(),
                Rays(420).Straddle(Anchor.Center, y: 50),
                At(-315, 140, Icon("map/mountain", 190)),
                At(-215, 165, Icon("map/pine", 100)),
                At(320, 160, Icon("map/mountain", 170)),
                At(220, 165, Icon("map/tree", 96)),
                At(0, 66, Building("map/citadel", "map/citadel-roof", Yellow, 330)),
                At(-275, -80, Building("map/castle-3", "map/castle-3-roofs", Blue, 260)),
                At(275, -80, Building("map/castle-2", "map/castle-2-roofs", Red, 260)),
                At(-95, -150, Icon("map/marcher", 120)),
                At(95, -150, Icon("map/marcher", 120).Also(it => it.Image.FlipX = true))
            )
            .Sized(860, 500);

    static Element At(float x, float y, Element thing) => thing.Straddle(Anchor.Center, x, y);

    static Element Building(string walls, string roofs, Color colour, float size) =>
        Stack(Icon(walls, size), Icon(roofs, size).Tint(colour));
}
