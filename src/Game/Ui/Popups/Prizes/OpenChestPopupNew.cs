/*
 * Sketches an empty stack and has the UI manager close it from OnOpened, without reading its
 * properties.
 */
namespace Tumbrix.Ui.Popups.Prizes;

/// <summary>Opens a chest.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class OpenChestPopupNew : GameScreen<OpenChestPopupProperties>
{
    protected override Element Sketch() => Stack();

    protected override void OnOpened() => UIManager.Close<OpenChestPopupNew>();
}
