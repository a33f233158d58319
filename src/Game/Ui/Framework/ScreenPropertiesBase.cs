namespace Tumbrix.Ui.Framework;

/// <summary>The data of one opening. Of <see cref="OnOpened"/> and <see cref="OnFailedToShow"/> the framework calls exactly one.</summary>
public class ScreenPropertiesBase(Action? onClosed = null)
{
    public Action? OnOpened { get; set; }

    /// <summary>Called for the properties that the screen holds when it has closed, or when it is destroyed after it had opened.</summary>
    public Action? OnClosed { get; set; } = onClosed;

    /// <summary>Called when the screen can't be opened, was destroyed while opening, or got other properties before it was open.</summary>
    public Action? OnFailedToShow { get; set; }
}
