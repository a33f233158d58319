/*
 * Draws an empty stack, and asks to be warmed at start only if the remote config enables the map
 * event.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>A speech bubble on the map.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class MapMessageNestedPopup : GameScreen, IWarmedAtStart
{
    public static bool IsWarmedAtStart => RemoteConfigs.GetItemOrDefault<MapEventConfig>().IsEnabled;

    protected override Element Sketch() => Stack();
}
