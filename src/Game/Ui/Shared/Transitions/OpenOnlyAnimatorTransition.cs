namespace Tumbrix.Ui.Shared.Transitions;

/// <summary>Plays the animator's "Show" to open, and closes at once.</summary>
sealed class OpenOnlyAnimatorTransition : TransitionWithAnimator
{
    public override void AnimateClose(Transform target, Action onTransitionComplete) => onTransitionComplete();
}
