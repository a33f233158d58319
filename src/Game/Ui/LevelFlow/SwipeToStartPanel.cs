namespace Tumbrix.Ui.LevelFlow;

/// <summary>Asks for the swipe that starts a level.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Panels, LoadOnDemand = true)]
public sealed class SwipeToStartPanel : GameScreen
{
    protected override Element Sketch() => Stack();
}
