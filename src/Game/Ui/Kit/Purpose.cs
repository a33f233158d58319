namespace Tumbrix.Ui.Kit;

/// <summary>What a button is for. Its colour follows from that alone, so that a player knows it before he has read a word.</summary>
public enum Purpose
{
    /// <summary>Goes on, takes or pays: green.</summary>
    Onward,

    /// <summary>Shows, changes or declines something: blue.</summary>
    Neutral,

    /// <summary>Plays a video, or takes the ticket that stands for one: yellow.</summary>
    Video,

    /// <summary>Closes, gives up or deletes: red.</summary>
    Quit,
}
