namespace Tumbrix.Ui.Framework;

/// <summary>Plays the states "Show" and "Hide" of an animator. By default, this is the animator on the screen's object.</summary>
public class TransitionWithAnimator : UITransition
{
    public Animator? Animator;

    string state = "";
    Action? onComplete;

    public override void AnimateOpen(Transform target, Action onTransitionComplete) => Play("Show", onTransitionComplete);

    public override void AnimateClose(Transform target, Action onTransitionComplete) => Play("Hide", onTransitionComplete);

    public override void Abort()
    {
        if (onComplete is null)
            return;
        Animator?.Play(state, progress: 1);
        Animator?.Evaluate();
        Complete();
    }

    protected override void OnLateUpdate()
    {
        if (onComplete is not null && !IsPlaying())
            Complete();
    }

    void Play(string name, Action done)
    {
        state = name;
        onComplete = done;
        Object.Get<IInteractiveTransition>()?.SetInteractiveTransitionState(false);
        Animator ??= Object.Get<Animator>();
        // Screens come and go while the game is paused too.
        Animator?.OnRealTime = true;
        Animator?.Play(name);
        Animator?.Evaluate();
    }

    bool IsPlaying() => Animator is { IsOn: true } && Animator.Layer(0) is { Progress: < 1 } layer && layer.Current == state;

    void Complete()
    {
        var done = onComplete;
        onComplete = null;
        Object.Get<IInteractiveTransition>()?.SetInteractiveTransitionState(true);
        done?.Invoke();
    }
}
