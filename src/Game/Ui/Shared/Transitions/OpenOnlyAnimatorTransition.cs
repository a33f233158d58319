namespace Tumbrix.Ui.Shared.Transitions;

/// <summary>Opens a screen with the animator's "Show", and closes it without an animation.</summary>
sealed class OpenOnlyAnimatorTransition : TransitionWithAnimator
{
    public override void AnimateClose(Transform target, Action onTransitionComplete) => onTransitionComplete();
}
