using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Decorations;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>Asks for the swipe that starts a level, with a hand that shows how.</summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
public class SwipeToStartPanel : GameScreen, IWarmedAtStart
{
    Element prompt = null!;
    Label labelText = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    protected override Element Sketch() =>
        Stack(
            PlayButton.Everywhere(),
            // Above and below the cannon, wherever the camera has put it.
            prompt = Stack(
                    labelText = Title().Wide(1000).Pin(Anchor.Bottom, y: 570),
                    DragLesson.Track(Stack(DragLesson.Touch(), DragLesson.Hand()).Also(FollowCannon)).Pin(Anchor.Bottom, y: 160)
                )
                .Cover()
        );

    protected override void OnCreated() => labelText.Say(DragLesson.CaptionKey(remoteConfigsManager.GameCoreConfig));

    protected override void OnOpening() => prompt.FadeIn();

    static void FollowCannon(Element finger) =>
        finger.Object.Add<SwipeToStartHandComponent>(it =>
        {
            it.XStart = -DragLesson.Reach;
            it.XFinish = DragLesson.Reach;
        });
}

/// <summary>The same prompt, after the cut scene of the first start.</summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
public sealed class SwipeToStartPanelNew : SwipeToStartPanel;
