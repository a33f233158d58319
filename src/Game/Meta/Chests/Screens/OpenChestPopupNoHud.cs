using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>Opens the chest that a level has left.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class OpenChestPopupNoHud : GameScreen<OpenChestPopupProperties>, IWarmedAtStart
{
    protected override Element Sketch() => Stack();

    protected override void OnOpened() => UIManager.Close<OpenChestPopupNoHud>();
}
