namespace Tumbrix.Engine.Windowing;

/// <summary>Turns the time that really passes into whole frames of 1/60 s.</summary>
sealed class FramePacer
{
    /// <summary>The most frames that run before the next picture is drawn. On a machine that needs more, the game slows down.</summary>
    const int MostInARow = 9;

    double owed;

    /// <summary>Adds the seconds that have passed, and returns how many frames are due.</summary>
    public int Advance(double seconds)
    {
        owed = Math.Min(owed + Math.Max(seconds, 0) / Time.FrameSeconds, MostInARow);
        int due = (int)owed;
        owed -= due;
        return due;
    }
}
