using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Ui.Shared;

/// <summary>Blocks the screen while the store handles a purchase or restores earlier ones.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class LoadingPopup : GameScreen, ISkipsPopupQueueFill, IWarmedAtStart
{
    protected override Element Sketch() => Stack(Column(Spinner(180), Heading("PLEASE_WAIT"))).Pad();
}
