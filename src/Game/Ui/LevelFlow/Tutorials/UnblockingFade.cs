namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Fades a screen that is only decoration. Other transitions block the input; this one must not take the finger off the cannon.</summary>
sealed class UnblockingFade : UITransition
{
    Tween fade;

    UIElementBase Owner => Object.Get<UIElementBase>()!;

    public override void AnimateOpen(Transform target, Action onTransitionComplete) => Play(0, 1, onTransitionComplete);

    public override void AnimateClose(Transform target, Action onTransitionComplete) => Play(1, 0, onTransitionComplete);

    public override void Abort() => fade.Kill(complete: true);

    void Play(float from, float to, Action done)
    {
        Owner.Cycle?.Unblock();
        fade = Owner.CanvasGroup.FadeTo(to, Motions.ArriveSeconds).From(from).OnRealTime().OnComplete(done);
    }
}
