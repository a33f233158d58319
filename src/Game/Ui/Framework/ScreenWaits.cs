namespace Tumbrix.Ui.Framework;

/// <summary>For routines: <c>yield return new WaitWhileScreenActive&lt;StorePanel&gt;(ui)</c> lasts until that screen has closed.</summary>
public readonly record struct WaitWhileScreenActive<T>(IUiManager Ui)
    where T : UIScreenBase
{
    internal bool KeepsWaiting => Ui.TryGetScreen<T>(out var screen) && screen.ElementState != UIElementState.Closed;

    public static implicit operator Wait(WaitWhileScreenActive<T> wait) => Wait.Until(() => !wait.KeepsWaiting);
}

/// <summary>For routines: lasts until the screen begins to open.</summary>
[Unused("no routine waits for it")]
readonly record struct WaitWhileScreenInactive<T>(IUiManager Ui)
    where T : UIScreenBase
{
    public static implicit operator Wait(WaitWhileScreenInactive<T> wait) =>
        Wait.Until(() => new WaitWhileScreenActive<T>(wait.Ui).KeepsWaiting);
}
