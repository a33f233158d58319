using Tumbrix.Ui.Shared.Decorations;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Shows how to play: a hand drags to the left and to the right.</summary>
sealed class DragLesson : View
{
    /// <summary>How far from the middle of its track the finger goes.</summary>
    const float Reach = 300;
    const float LiftedScale = 1.3f;

    Label caption = null!;
    Element track = null!;
    Element finger = null!;
    Element touch = null!;
    Element hand = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    bool isUnderCannon;

    public override bool IsFullScreen => true;

    protected override Element Sketch() =>
        Stack(
            // The caption and the track leave the cannon uncovered, both in the menu and in a level.
            caption = Title().Wide(1000).Pin(Anchor.Bottom, y: 570),
            track = Stack(
                    Surface("ui/pill").Sized(2 * Reach + 84, 62),
                    Icon("ui/arrow", 150).Tilted(180).Straddle(Anchor.Left),
                    Icon("ui/arrow", 150).Straddle(Anchor.Right),
                    finger = Stack(
                            touch = Icon("ui/round-yellow", 118).Straddle(Anchor.Center),
                            // The middle of this stack is the tip of the finger.
                            hand = Stack(Icon("ui/hand", 238).Straddle(Anchor.Center, 25, -104)).Straddle(Anchor.Center)
                        )
                        .Straddle(Anchor.Center)
                )
                .Sized(2 * Reach + 280, 150)
                .Pin(Anchor.Bottom, y: 160)
        );

    /// <summary>Fits the whole lesson onto the ground, so that the field stays free for the balls.</summary>
    public DragLesson OnEarth()
    {
        caption.InPoints(64).Pin(Anchor.Bottom, y: 232);
        track.Pin(Anchor.Bottom, y: 120).Transform.LocalScale = new(0.72f);
        return this;
    }

    /// <summary>Keeps the hand down and moves it in step with the swaying cannon.</summary>
    public DragLesson UnderCannon()
    {
        isUnderCannon = true;
        finger.Object.Add<SwipeToStartHandComponent>(it =>
        {
            it.XStart = -Reach;
            it.XFinish = Reach;
        });
        return this;
    }

    protected override void OnCreate()
    {
        caption.Say(remoteConfigsManager.GameCoreConfig.PermanentShooting ? "SWIPE_TO_MOVE" : "SWIPE_TO_SHOOT");
        if (!isUnderCannon)
            Object.Add<Animator>(animator => animator.OnRealTime = true).State("Drag", Gesture());
    }

    AnimationClip Gesture() =>
        new AnimationClip(2.6f, loop: true)
            .Scale(hand, (0, LiftedScale), (0.2f, 1, Ease.InQuad))
            .Fade(finger, (0, 0), (0.1f, 1), (2.4f, 1), (2.6f, 0))
            .Scale(touch, (0, 0), (0.2f, 0), (0.35f, 1, Ease.OutBack))
            .MoveX(finger, (0, 0), (0.4f, 0), (0.9f, Reach, Ease.InOutSine), (1.8f, -Reach, Ease.InOutSine), (2.4f, 0, Ease.InOutSine));
}
