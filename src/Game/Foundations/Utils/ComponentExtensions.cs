namespace Tumbrix.Foundations.Utils;

/// <summary>Delayed calls, which are cancelled when the component's object becomes inactive.</summary>
public static class ComponentExtensions
{
    const float ShortestDelay = 0.001f;

    /// <summary>
    /// Calls back after <paramref name="delay"/> seconds of game time. Without a delay, it calls back at once and returns null.
    /// </summary>
    public static Routine? DelayedCall(this Component host, Action? callback, float delay)
    {
        if (delay >= ShortestDelay)
            return host.Start(CallAfter(callback, delay));
        callback?.Invoke();
        return null;
    }

    static IEnumerator<Wait> CallAfter(Action? callback, float delay)
    {
        yield return Wait.Seconds(delay);
        callback?.Invoke();
    }
}
