namespace Tumbrix.Ui.LevelFlow;

/// <summary>Shows a new player how to play, and starts the first level.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Panels, LoadOnDemand = true)]
public sealed class FtueTutorialPanel : GameScreen
{
    protected override Element Sketch() => Stack();
}
