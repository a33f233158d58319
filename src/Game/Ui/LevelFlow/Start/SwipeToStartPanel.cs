using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>Asks for the swipe that starts a level, with a hand that shows how.</summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
public class SwipeToStartPanel : GameScreen, IWarmedAtStart
{
    Element prompt = null!;

    protected override Element Sketch() => Stack(PlayButton.Everywhere(), prompt = Insert<DragLesson>().UnderCannon().Cover());

    protected override void OnOpening() => prompt.FadeIn();
}

/// <summary>The same prompt, after the cut scene of the first start.</summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
public sealed class SwipeToStartPanelNew : SwipeToStartPanel;
