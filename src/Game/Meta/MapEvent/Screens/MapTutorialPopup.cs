/*
 * Builds the how-to-play panel as four cards; the base popup supplies the drifting background and
 * holds the map's camera while it is open. Step makes the first two cards, with a pin next to the
 * node, and the other two are put together in place.
 */
namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>Explains the event in four steps, in the order in which a new player takes them.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class MapTutorialPopup : MapCoveringPopup
{
    protected override Element Content() =>
        Closeable(
            Panel(
                "MAP_HOW_TO_PLAY",
                Step(Icon("map/camp", 170), Orange, "map/army", "MAP_TUTORIAL_MISSIONS"),
                Step(Building("map/castle-1", "map/castle-1-roofs", Yellow), Yellow, "ui/upgrade", "MAP_TUTORIAL_UPGRADE"),
                Card(
                    Stack(Building("map/outpost", "map/outpost-roof", Grey), Plate(Green, "25").Straddle(Anchor.Bottom, y: 24)).Wide(270),
                    Text("MAP_TUTORIAL_ATTACK").Align(Anchor.Left).Grow()
                ),
                Card(Icon("currency/cup", 140).Wide(270), Text("MAP_TUTORIAL_WIN").Align(Anchor.Left).Grow()),
                Closeable(BigPush(Onward, "MAP_LETS_GO").Named("Go"))
            )
        );

    /// <summary>
    /// Walls and roofs share the size 170 so that they fit each other, and only the roofs are
    /// tinted.
    /// </summary>
    static Element Building(string walls, string roofs, Color colour) => Stack(Icon(walls, 170), Icon(roofs, 170).Tint(colour));

    /// <summary>The power of an army, as it is shown under a building.</summary>
    static Element Plate(Color colour, string power) =>
        Stack(
            Icon("map/plate", 130).High(54).Tint(colour),
            Icon("currency/army", 56).Straddle(Anchor.Center, x: -46),
            Small(power).Outlined().Straddle(Anchor.Center, x: 20)
        );

    /// <summary>
    /// The colour goes to the pin alone, and the sign sits near its top. The text grows into the
    /// width that the pictures leave free.
    /// </summary>
    static Element Step(Element node, Color pin, string sign, string key) =>
        Card(
            Row(node, Stack(Icon("map/pin", 120).Tint(pin), Icon(sign, 58).Pin(Anchor.Top, y: 18)).Wide(100)).Gaps(0),
            Text(key).Align(Anchor.Left).Grow()
        );
}
