namespace Tumbrix.Ui.Popups;

/// <summary>Blocks the screen while a purchase runs.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class LoadingPopup : GameScreen
{
    protected override Element Sketch() => Stack();
}
