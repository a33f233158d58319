namespace Tumbrix.Ui.LevelFlow;

/// <summary>Covers the field while the game is paused.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Panels, LoadOnDemand = true)]
public sealed class GamePausedPanel : GameScreen
{
    protected override Element Sketch() => Stack();
}
