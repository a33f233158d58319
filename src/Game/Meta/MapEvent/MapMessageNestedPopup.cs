namespace Tumbrix.Meta.MapEvent;

/// <summary>A speech bubble on the map.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class MapMessageNestedPopup : GameScreen
{
    protected override Element Sketch() => Stack();
}
