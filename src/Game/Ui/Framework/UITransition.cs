namespace Tumbrix.Ui.Framework;

/// <summary>Animates how the screen on the same object opens and closes. Input is normally blocked until the animation ends.</summary>
public abstract class UITransition : Component
{
    public abstract void AnimateOpen(Transform target, Action onTransitionComplete);

    public abstract void AnimateClose(Transform target, Action onTransitionComplete);

    /// <summary>Skips to the end of the running animation.</summary>
    public abstract void Abort();
}
