using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Transitions;

namespace Tumbrix.Gameplay.Modes.Bridge.Screens;

/// <summary>Explains the bridge. A tap anywhere closes the panel.</summary>
[OnLayer(ScreenLayer.Panels, order: 90, LoadOnDemand = true)]
public sealed class DestroyableFloorIntroPanel : GameScreen<DestroyableFloorIntroPanelProperties>
{
    const float BlinkDelay = 2;
    const float BlinkSeconds = 0.8f;

    Element tutorial = null!;
    Picture arrow = null!;
    Label tapToContinueText = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    Tween reveal;
    Tween blink;

    protected override Element Sketch()
    {
        Object.Add<UnblockingFade>(fade => fade.OnlyCloses = true);
        return Stack(
            Shade(UI_Close).Faded(0.35f),
            // FloorController moves this element to the health bar. The card stands above the bar, so that the bar stays visible.
            tutorial = Stack(
                    Board(Icon("item/bridge", 190), Heading("LEVEL_TYPE_BRIDGE_INTRO"), Text("TUTORIAL_BRIDGE"))
                        .Gaps(10)
                        .Wide(860)
                        .Pin(Anchor.Bottom, y: 350)
                )
                .Pin(Anchor.Bottom, y: 210),
            arrow = Icon("ui/arrow-down", 150).Pin(Anchor.Bottom, 260, 350),
            tapToContinueText = Strong("TAP_TO_CONTINUE").Wide(1000).Pin(Anchor.Bottom, y: 1120)
        );
    }

    protected override void OnOpening()
    {
        tutorial.Hidden();
        arrow.Hidden();
        tapToContinueText.Renderer.Alpha = 0;
        // The player may still be tapping to skip the level's intro.
        CanvasGroup.IsInteractable = false;
        Tween.After(Motions.ReactionSeconds, () => CanvasGroup.IsInteractable = true).OnRealTime().TiedTo(Object);
    }

    // Waits for a frame, so that everything is in its place when FloorController moves the tutorial.
    protected override void OnOpened() => reveal = Tween.After(0, Reveal).OnRealTime().TiedTo(Object);

    protected override void OnClosing()
    {
        reveal.Kill();
        blink.Kill();
        arrow.Rest();
        signalHub.Get<DestroyableFloorIntroTutorialFinishedSignal>().Dispatch();
        Properties?.OnLeft();
    }

    void Reveal()
    {
        tutorial.Arrive();
        arrow.Hidden(false).Pulse();
        blink = tapToContinueText
            .Renderer.FadeTo(1, BlinkSeconds)
            .Ease(Ease.InOutSine)
            .Loops(Tween.Forever, LoopType.YoYo)
            .Delay(BlinkDelay)
            .OnRealTime();
        signalHub.Get<DestroyableFloorIntroTutorialStartedSignal>().Dispatch(tutorial.Transform, arrow.Transform);
    }
}

/// <summary>What to do when the <see cref="DestroyableFloorIntroPanel"/> begins to close.</summary>
public sealed class DestroyableFloorIntroPanelProperties(Action onLeft) : GameScreenProperties
{
    internal Action OnLeft => onLeft;
}
