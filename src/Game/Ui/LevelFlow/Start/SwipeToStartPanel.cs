using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>Asks the player to press and swipe, with a hand that shows how. The press starts the level.</summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
public class SwipeToStartPanel : GameScreen, IWarmedAtStart
{
    Element prompt = null!;

    protected override Element Sketch() => Stack(PlayButton.Everywhere(), prompt = Insert<DragLesson>().UnderCannon().Cover());

    protected override void OnOpening() => prompt.FadeIn();
}

/// <summary>The prompt that is shown after the cut scene of the first start.</summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
public sealed class SwipeToStartPanelNew : SwipeToStartPanel;
