namespace Tumbrix.Ui.Popups;

/// <summary>Blocks the screen while a purchase runs.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class LoadingPopup : GameScreen, ISkipsPopupQueueFill
{
    protected override Element Sketch() => Stack(Column(Spinner(180), Heading("PLEASE_WAIT"))).Pad();
}
