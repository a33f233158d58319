using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>
/// Reminds a player who doesn't touch the screen how to play. The hint is drawn on the ground below the balls and takes no taps.
/// </summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
sealed class FtueHintPanel : GameScreen
{
    DragLesson lesson = null!;

    protected override Element Sketch() => Stack(lesson = Insert<DragLesson>().OnEarth().Cover());

    protected override void OnOpening() => lesson.Arrive();

    // The lesson makes way for a text alert, which stands on the same strip of earth.
    protected override void OnLateUpdate() => lesson.Faded(UIManager.IsVisible<GameplayTextAlert>() ? 0 : 1);
}
