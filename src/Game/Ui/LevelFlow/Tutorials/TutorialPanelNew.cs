using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Asks for the first upgrade. Nothing in the game opens this panel at present.</summary>
[OnLayer(ScreenLayer.Panels, order: 90, LoadOnDemand = true)]
public sealed class TutorialPanelNew : GameScreen
{
    Bubble advice = null!;

    protected override Element Sketch() => Stack(advice = Bubble(Text("TUTORIAL_UPGRADE")).Wide(400).Pin(Anchor.BottomRight, 40, 720));

    protected override void OnOpening() => advice.Arrive();
}
