namespace Tumbrix.Backend;

/// <summary>
/// Tries something again after pauses that grow from five seconds to two minutes, and logs only the first of several failures in a row.
/// </summary>
sealed class Retry
{
    const float FirstPause = 5;
    const float LongestPause = 120;

    float pause;
    Routine? waiting;

    public void Succeeded()
    {
        App.Stop(waiting);
        pause = 0;
    }

    public void Failed(string what, Exception failure, Action again)
    {
        if (pause == 0)
            Log.Warning($"[Backend] {what} failed and will be tried again: {failure.Message}");
        pause = Math.Clamp(pause * 2, FirstPause, LongestPause);
        App.Stop(waiting);
        waiting = App.Start(After(pause, again));
    }

    IEnumerator<Wait> After(float seconds, Action again)
    {
        yield return Wait.RealSeconds(seconds);
        waiting = null;
        again();
    }
}
