namespace Tumbrix.Ui.Framework;

/// <summary>Animates the screen on the same object, and calls back once at the end. Until then, input is normally blocked.</summary>
public abstract class UITransition : Component
{
    public abstract void AnimateOpen(Transform target, Action onTransitionComplete);

    public abstract void AnimateClose(Transform target, Action onTransitionComplete);

    /// <summary>Skips to the end of the running animation.</summary>
    public abstract void Abort();
}
