using Tumbrix.Gameplay.Fx;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Rings and a hand that stay over a button and invite a tap. Taps reach the button.</summary>
[OnLayer(ScreenLayer.Panels, order: 90, LoadOnDemand = true)]
public sealed class CircleTutorialPanel : GameScreen<CircleTutorialPanelProperties>
{
    Element pointer = null!;
    Picture hand = null!;

    protected override Element Sketch() =>
        Stack(
            pointer = Stack(hand = Icon("ui/hand", 170).Straddle(Anchor.Center, 96, -112).Tilted(18))
                .Free()
                .Also(it => it.Object.Spray("tutorial-rings"))
        );

    protected override void OnOpening()
    {
        // The pointer waits until the button has arrived.
        pointer.FadeIn(Motions.ArriveSeconds);
        hand.Pulse();
    }

    protected override void OnClosed() => hand.Rest();

    protected override void OnLateUpdate()
    {
        if (Properties?.FollowTransform is { } target)
            pointer.Transform.Position = target.Position;
    }
}

public sealed class CircleTutorialPanelProperties(Transform followTransform) : GameScreenProperties
{
    internal Transform FollowTransform => followTransform;
}
