namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>Asks for the swipe that starts a level, with a hand that shows how.</summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
public class SwipeToStartPanel : GameScreen
{
    const float Reach = 230;
    const float SwipeSeconds = 0.9f;

    Element prompt = null!;
    Label labelText = null!;
    Picture hand = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigs = null!;

    Tween swipe;

    protected override Element Sketch() =>
        Stack(
            PlayButton.Everywhere(),
            // Above and below the cannon, wherever the camera has put it.
            prompt = Stack(
                    labelText = Title().Wide(1000).Pin(Anchor.Bottom, y: 570),
                    Stack(
                            Surface("ui/pill").Sized(2 * Reach + 60, 44),
                            Icon("ui/arrow", 110).Tilted(180).Straddle(Anchor.Left),
                            Icon("ui/arrow", 110).Straddle(Anchor.Right),
                            hand = Icon("ui/hand", 170).Straddle(Anchor.Center, y: -76)
                        )
                        .Sized(2 * Reach + 200, 110)
                        .Pin(Anchor.Bottom, y: 160)
                )
                .Cover()
        );

    protected override void OnCreated() =>
        labelText.Say(remoteConfigs.GameCoreConfig.PermanentShooting ? "SWIPE_TO_MOVE" : "SWIPE_TO_SHOOT");

    protected override void OnOpening()
    {
        prompt.FadeIn();
        swipe = hand.Box.MoveXTo(Reach, SwipeSeconds).From(-Reach).Ease(Ease.InOutSine).Loops(Tween.Forever, LoopType.YoYo).OnRealTime();
    }

    protected override void OnClosing() => swipe.Kill();
}

/// <summary>The same prompt, after the cut scene of the first start.</summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
public sealed class SwipeToStartPanelNew : SwipeToStartPanel;
