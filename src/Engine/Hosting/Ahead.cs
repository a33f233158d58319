using System.Globalization;

namespace Tumbrix.Engine.Hosting;

/// <summary>
/// Runs work on another thread before the game needs the result. The work must not touch the scene. It ends silently at its first fault or
/// log line, because the game will meet the same fault and report it.
/// </summary>
public static class Ahead
{
    [ThreadStatic]
    static bool isAhead;

    public static Task Run(Action work) =>
        Task.Run(() =>
        {
            CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
            isAhead = true;
            try
            {
                work();
            }
            catch (Exception)
            {
                // The game will meet the same fault and report it.
            }
            isAhead = false;
        });

    /// <summary>A value that is made on first access and kept for good. If making it fails, the next access tries again.</summary>
    public static Lazy<T> Shared<T>(Func<T> make) => new(make, LazyThreadSafetyMode.PublicationOnly);

    internal static void GiveUpHere()
    {
        if (isAhead)
            throw new OperationCanceledException();
    }
}
