namespace Tumbrix.Ui.Framework;

/// <summary>How a popup comes and goes: it springs up and fades in, and shrinks away faster than it came.</summary>
public sealed class PopTransition : UITransition
{
    const float OpenSeconds = 0.22f;
    const float CloseSeconds = 0.12f;
    const float SmallScale = 0.85f;

    const float UnhurriedSeconds = 0.3f;
    const float DeathSeconds = 0.4f;

    /// <summary>
    /// Whether the popup stays out of sight for a moment, so that the player sees what happened. A tap ends the wait.
    /// </summary>
    public bool FollowsDeath;

    Tween running;
    bool isWaiting;

    CanvasGroup Group => Object.Get<CanvasGroup>() ?? Object.Add<CanvasGroup>();

    protected override void OnUpdate()
    {
        if (isWaiting && Input.WentDown)
            Abort();
    }

    public override void AnimateOpen(Transform target, Action onTransitionComplete)
    {
        float seconds = FollowsDeath ? UnhurriedSeconds : OpenSeconds;
        isWaiting = FollowsDeath;
        Group.Alpha = 0;
        Play(
            target.ScaleTo(1, seconds).From(SmallScale).Ease(Ease.OutBack),
            Group.FadeTo(1, FollowsDeath ? seconds : seconds / 2).From(0),
            onTransitionComplete
        );
    }

    public override void AnimateClose(Transform target, Action onTransitionComplete) =>
        Play(target.ScaleTo(SmallScale, CloseSeconds).Ease(Ease.InQuad), Group.FadeTo(0, CloseSeconds), onTransitionComplete);

    public override void Abort() => running.Kill();

    // OnKill also runs if the tween is stopped early. With OnComplete, input would then stay blocked.
    void Play(Tween scale, Tween fade, Action done) =>
        running = Tween
            .Sequence()
            .AppendInterval(isWaiting ? DeathSeconds : 0)
            .Append(scale)
            .Join(fade)
            .OnRealTime()
            .TiedTo(Object)
            .OnKill(() => Finish(done));

    void Finish(Action done)
    {
        // The size and alpha are also reset after closing, because the next opening may skip the transition.
        Transform.LocalScale = Vector3.One;
        Group.Alpha = 1;
        isWaiting = false;
        done();
    }
}
