using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>Opens a chest.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class OpenChestPopupNew : GameScreen<OpenChestPopupProperties>, IWarmedAtStart
{
    protected override Element Sketch() => Stack();

    protected override void OnOpened() => UIManager.Close<OpenChestPopupNew>();
}
