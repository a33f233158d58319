namespace Tumbrix.Ui.Framework;

/// <summary>How a popup comes and goes: it springs up and fades in, and shrinks away faster than it came.</summary>
public sealed class PopTransition : UITransition
{
    const float OpenSeconds = 0.22f;
    const float CloseSeconds = 0.12f;
    const float SmallScale = 0.85f;

    Tween running;

    CanvasGroup Group => Object.Get<CanvasGroup>() ?? Object.Add<CanvasGroup>();

    public override void AnimateOpen(Transform target, Action onTransitionComplete) =>
        running = Tween
            .Sequence()
            .Append(target.ScaleTo(1, OpenSeconds).From(SmallScale).Ease(Ease.OutBack))
            .Join(Group.FadeTo(1, OpenSeconds / 2).From(0))
            .OnRealTime()
            .TiedTo(Object)
            .OnComplete(onTransitionComplete);

    public override void AnimateClose(Transform target, Action onTransitionComplete) =>
        running = Tween
            .Sequence()
            .Append(target.ScaleTo(SmallScale, CloseSeconds).Ease(Ease.InQuad))
            .Join(Group.FadeTo(0, CloseSeconds))
            .OnRealTime()
            .TiedTo(Object)
            .OnComplete(() =>
            {
                // The next opening may skip the transition.
                (target.LocalScale, Group.Alpha) = (Vector3.One, 1);
                onTransitionComplete();
            });

    public override void Abort() => running.Kill(complete: true);
}
