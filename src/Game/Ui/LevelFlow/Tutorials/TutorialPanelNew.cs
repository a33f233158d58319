using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Asks for the first upgrade. At present, the game never starts the tutorial that opens this panel.</summary>
[OnLayer(ScreenLayer.Panels, order: 90, LoadOnDemand = true)]
public sealed class TutorialPanelNew : GameScreen
{
    Bubble advice = null!;

    protected override Element Sketch() => Stack(advice = Bubble(Text("TUTORIAL_UPGRADE")).Wide(400).Pin(Anchor.BottomRight, 40, 720));

    protected override void OnOpening() => advice.Arrive();
}
