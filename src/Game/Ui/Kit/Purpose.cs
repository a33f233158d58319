namespace Tumbrix.Ui.Kit;

/// <summary>
/// What a button is for. A button that can be used gets its colour from this, so that players understand it before they read a word.
/// </summary>
public enum Purpose
{
    /// <summary>Goes on, takes or pays: green.</summary>
    Onward,

    /// <summary>Shows, changes or declines something: blue.</summary>
    Neutral,

    /// <summary>Plays a video, or takes a ticket instead: yellow.</summary>
    Video,

    /// <summary>Closes, gives up or deletes: red.</summary>
    Quit,
}
