namespace Tumbrix.Ui.Framework;

/// <summary>Makes a routine wait until the screen is closed: <c>yield return new WaitWhileScreenActive&lt;StorePanel&gt;(ui)</c>.</summary>
public readonly record struct WaitWhileScreenActive<T>(IUiManager Ui)
    where T : UIScreenBase
{
    internal bool KeepsWaiting => Ui.TryGetScreen<T>(out var screen) && screen.ElementState != UIElementState.Closed;

    public static implicit operator Wait(WaitWhileScreenActive<T> wait) => Wait.Until(() => !wait.KeepsWaiting);
}

/// <summary>Makes a routine wait while the screen is closed.</summary>
[Unused("no routine waits for it")]
readonly record struct WaitWhileScreenInactive<T>(IUiManager Ui)
    where T : UIScreenBase
{
    public static implicit operator Wait(WaitWhileScreenInactive<T> wait) =>
        Wait.Until(() => new WaitWhileScreenActive<T>(wait.Ui).KeepsWaiting);
}
