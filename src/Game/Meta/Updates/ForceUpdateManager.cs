namespace Tumbrix.Meta.Updates;

/// <summary>Asks the backend whether this version may still be played.</summary>
[NotYet("Every version may.")]
public sealed class ForceUpdateManager
{
    public void CheckForUpdates(Action? onFinish = null) => onFinish?.Invoke();
}
