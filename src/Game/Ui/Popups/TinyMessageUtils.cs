/*
 * Accepts a toast request and returns at once, ignoring all three arguments.
 */
namespace Tumbrix.Ui.Popups;

/// <summary>The game's toast.</summary>
[NotYet("Nothing is shown.")]
public static class TinyMessageUtils
{
    public static void ShowTinyMessage(IUiManager uiManager, string message, float duration) { }
}
