/*
 * Draws an empty stack on the popup layer, so opening it shows no content.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>Sells the map's energy.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class MapEnergyRefillPopup : GameScreen
{
    protected override Element Sketch() => Stack();
}
