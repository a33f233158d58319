namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>Asks for the swipe that starts a level, with a hand that shows how.</summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
public class SwipeToStartPanel : GameScreen
{
    Element prompt = null!;
    Label labelText = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigs = null!;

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

    protected override void OnCreated() => labelText.Say(DragLesson.CaptionKey(remoteConfigs.GameCoreConfig));

    protected override void OnOpening() => prompt.FadeIn();

    static void FollowCannon(Element finger) =>
        finger.Object.Add<SwipeToStartHandComponent>(it => (it.XStart, it.XFinish) = (-DragLesson.Reach, DragLesson.Reach));
}

/// <summary>The same prompt, after the cut scene of the first start.</summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
public sealed class SwipeToStartPanelNew : SwipeToStartPanel;
