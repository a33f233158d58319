namespace Tumbrix.Ui.Framework;

/// <summary>A screen that wants to know when its <see cref="TransitionWithAnimator"/> starts (false) and ends (true).</summary>
public interface IInteractiveTransition
{
    void SetInteractiveTransitionState(bool isInteractive);
}
