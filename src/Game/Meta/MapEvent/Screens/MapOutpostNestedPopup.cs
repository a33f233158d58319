using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>The bubble over an outpost of the map.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class MapOutpostNestedPopup : GameScreen
{
    protected override Element Sketch() => Stack();
}
