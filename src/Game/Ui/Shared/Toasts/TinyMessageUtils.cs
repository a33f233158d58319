namespace Tumbrix.Ui.Shared.Toasts;

/// <summary>Shows the game's toasts.</summary>
public static class TinyMessageUtils
{
    /// <summary>Shows a text that is translated already, for <paramref name="duration"/> seconds of real time.</summary>
    /// <param name="topic">The toast replaces one with the same topic that is still on the screen.</param>
    public static void ShowTinyMessage(IUiManager uiManager, string message, float duration = 1.5f, string? topic = null) =>
        uiManager.OpenSync<TinyMessagePopup>()?.ShowMessage(message, duration, topic);
}
