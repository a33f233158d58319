namespace Tumbrix.Ui.LevelFlow;

/// <summary>A word that flashes up over the field.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Panels, LoadOnDemand = true)]
public sealed class GameplayTextAlert : GameScreen<GameplayTextAlertPanelProperties>
{
    protected override Element Sketch() => Stack();

    protected override void OnOpened() => UIManager.Close<GameplayTextAlert>();
}
