namespace Tumbrix.Sdk;

/// <summary>Calls back so that a listener that throws is logged and ends only itself.</summary>
static class Listeners
{
    public static void Tell(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Guard(listener);
    }

    public static void Tell<T>(Action<T>? listeners, T value)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Guard(() => listener(value));
    }

    /// <summary>Calls back in the next frame.</summary>
    public static void Later(Action listener)
    {
        App.Start(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Frame;
            listener();
        }
    }

    static void Guard(Action listener)
    {
        try
        {
            listener();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
