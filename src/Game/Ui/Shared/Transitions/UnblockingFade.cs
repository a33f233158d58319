namespace Tumbrix.Ui.Shared.Transitions;

/// <summary>Fades a screen. Other transitions block the input; this one must not take the finger off the cannon.</summary>
sealed class UnblockingFade : UITransition
{
    /// <summary>The screen opens at once, or in a way of its own.</summary>
    public bool OnlyCloses;

    Tween fade;

    CanvasGroup Group => Object.Get<UIScreenBase>()!.CanvasGroup;

    public override void AnimateOpen(Transform target, Action onTransitionComplete)
    {
        if (OnlyCloses)
            onTransitionComplete();
        else
            Play(0, 1, onTransitionComplete);
    }

    public override void AnimateClose(Transform target, Action onTransitionComplete)
    {
        // What comes next is already under the finger.
        Group.TakesInput = false;
        Play(1, 0, () => Finish(onTransitionComplete));
    }

    public override void Abort() => fade.Kill(complete: true);

    void Play(float from, float to, Action done)
    {
        Object.Get<UIScreenBase>()!.Cycle?.Unblock();
        fade = Group.FadeTo(to, Motions.ArriveSeconds).From(from).OnRealTime().OnComplete(done);
    }

    // The next opening may have no transition.
    void Finish(Action done)
    {
        Group.Alpha = 1;
        Group.TakesInput = true;
        done();
    }
}
