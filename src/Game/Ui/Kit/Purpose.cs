namespace Tumbrix.Ui.Kit;

/// <summary>
/// What a button is for. The purpose decides the colour of an enabled button, so that players understand the button at a glance.
/// </summary>
public enum Purpose
{
    /// <summary>Green, for a button that continues, claims or pays.</summary>
    Onward,

    /// <summary>Blue, for a button that shows, changes or declines something.</summary>
    Neutral,

    /// <summary>Yellow, for a button that leads to a video or takes a ticket instead.</summary>
    Video,

    /// <summary>Red, for a button that closes, gives up or deletes.</summary>
    Quit,
}
