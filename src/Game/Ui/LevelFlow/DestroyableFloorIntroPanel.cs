/*
 * Builds an empty stack and, as soon as it has opened, asks the UI manager to close the panel
 * again.
 */
namespace Tumbrix.Ui.LevelFlow;

/// <summary>Explains the bridge before its first levels.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Panels, LoadOnDemand = true)]
public sealed class DestroyableFloorIntroPanel : GameScreen<DestroyableFloorIntroPanelProperties>
{
    protected override Element Sketch() => Stack();

    protected override void OnOpened() => UIManager.Close<DestroyableFloorIntroPanel>();
}
