namespace Tumbrix.Foundations.Utils;

/// <summary>
/// Named timers that run while the player touches nothing. A touch cancels all of them, and they don't start again by themselves.
/// </summary>
public sealed class InputInactivityManager : ITickable
{
    const float LongestCountedFrame = 0.5f;

    readonly List<IdleTimer> timers = [];

    /// <summary>Raised when a timer has run out, with the name of its feature.</summary>
    public event Action<string>? OnTimerElapsed;

    public void StartTimer(string feature, float seconds)
    {
        StopTimer(feature);
        timers.Add(new(feature) { SecondsLeft = seconds });
    }

    internal void StopTimer(string feature) => timers.RemoveAll(timer => timer.Feature == feature);

    public void Tick()
    {
        if (Time.RealDelta > LongestCountedFrame)
            return;
        if (Input.WentDown || Input.IsHeld)
            timers.Clear();
        foreach (var timer in timers)
            timer.SecondsLeft -= Time.RealDelta;
        while (timers.Find(static timer => timer.SecondsLeft < 0) is { } elapsed)
        {
            timers.Remove(elapsed);
            OnTimerElapsed?.Invoke(elapsed.Feature);
        }
    }

    sealed class IdleTimer(string feature)
    {
        public string Feature => feature;
        public float SecondsLeft { get; set; }
    }
}
