namespace Tumbrix.Ui.Framework;

/// <summary>
/// The data for opening a screen once. The framework calls at most one of <see cref="OnOpened"/> and <see cref="OnFailedToShow"/>.
/// </summary>
public class ScreenPropertiesBase(Action? onClosed = null)
{
    public Action? OnOpened { get; set; }

    /// <summary>
    /// Called when the screen has closed or was destroyed while open, unless the game is ending or other properties have replaced these.
    /// </summary>
    public Action? OnClosed { get; set; } = onClosed;

    /// <summary>Called when the opening fails, for example because other properties replaced these before the screen was open.</summary>
    public Action? OnFailedToShow { get; set; }
}
