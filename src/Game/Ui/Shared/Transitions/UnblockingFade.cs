namespace Tumbrix.Ui.Shared.Transitions;

/// <summary>Fades a screen. Unlike other transitions, it doesn't block the input, so that the player keeps control of the cannon.</summary>
sealed class UnblockingFade : UITransition
{
    /// <summary>Whether only closing is animated. The screen then opens at once, or animates its opening itself.</summary>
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
        // The closing screen must not take taps that are meant for what comes next.
        Group.TakesInput = false;
        Play(1, 0, () => Finish(onTransitionComplete));
    }

    public override void Abort() => fade.Kill(complete: true);

    void Play(float from, float to, Action done)
    {
        Object.Get<UIScreenBase>()!.Cycle?.Unblock();
        fade = Group.FadeTo(to, Motions.ArriveSeconds).From(from).OnRealTime().OnComplete(done);
    }

    // Restores the screen after it has closed, because the next opening may have no transition.
    void Finish(Action done)
    {
        Group.Alpha = 1;
        Group.TakesInput = true;
        done();
    }
}
