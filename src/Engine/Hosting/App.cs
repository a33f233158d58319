namespace Tumbrix.Engine.Hosting;

/// <summary>
/// The running program: its frames, its lifetime events and what it knows about the machine. A process runs one game at a time.
/// </summary>
public static class App
{
    static readonly List<Task> requests = [];
    static CancellationTokenSource life = new();

    /// <summary>
    /// Raised for static classes to clear their state. Unlike the other events of this class, this one keeps its listeners after a
    /// <see cref="Reset"/>.
    /// </summary>
    public static event Action? OnReset;
    public static event Action<LogLine>? Logged;
    public static event Action<bool>? Focused;
    public static event Action<bool>? Paused;
    public static event Action? Quitting;

    /// <summary>Raised by the window every second, even while it is minimised and no frame runs.</summary>
    public static event Action? SecondPassed;

    public static IMachine Machine { get; set; } = new HeadlessMachine();
    public static bool IsFocused { get; private set; } = true;
    public static bool IsPaused { get; private set; }
    public static bool HasQuit { get; private set; }

    /// <summary>Cancelled when the program quits.</summary>
    public static CancellationToken Token => life.Token;

    /// <inheritdoc cref="IMachine.Language"/>
    public static string Language => Machine.Language;
    public static bool IsOnline => Machine.IsOnline;

    public static string Clipboard
    {
        get => Machine.Clipboard;
        set => Machine.Clipboard = value;
    }

    /// <summary>Runs one whole frame without a picture.</summary>
    public static void Step(float seconds = Time.FrameSeconds) => FrameOrder.Run(seconds, draw: null);

    /// <summary>Starts a routine that belongs to no object, so that it goes on when screens close.</summary>
    public static Routine Start(IEnumerator<Wait> steps) => Routines.Start(steps);

    public static void Stop(Routine? routine) => routine?.Stop();

    /// <summary>Shows a web page in the browser. Any other kind of address is refused.</summary>
    /// <param name="onFailure">Called when no browser has opened the page. This can be seconds later.</param>
    public static void Open(string url, Action? onFailure = null)
    {
        if (IsWebAddress(url))
        {
            Open(new Uri(url), onFailure).Forget();
            return;
        }
        Log.Warning($"Not a web address, so not opened: {url}");
        onFailure?.Invoke();
    }

    public static bool IsWebAddress(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";

    static async Task Open(Uri address, Action? onFailure)
    {
        try
        {
            if (await Machine.Open(address))
                return;
            Log.Warning($"No browser has opened {address}");
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
        onFailure?.Invoke();
    }

    /// <inheritdoc cref="IMachine.Notify"/>
    public static void Notify(string title, string text) => Guard.Run(() => Machine.Notify(title, text));

    /// <summary>Registers a running request. It must not need the main thread, which <see cref="WaitForRequests"/> blocks.</summary>
    public static T Track<T>(T request)
        where T : Task
    {
        requests.RemoveAll(static earlier => earlier.IsCompleted);
        requests.Add(request);
        return request;
    }

    /// <summary>
    /// Waits for the running requests. Tools and tests need this, since they step frames faster than any network answers.
    /// </summary>
    public static void WaitForRequests()
    {
        foreach (var request in requests)
            Task.WaitAny(request);
        requests.Clear();
    }

    public static void SetFocused(bool isFocused)
    {
        if (IsFocused != isFocused)
            Guard.Raise(Focused, IsFocused = isFocused);
    }

    public static void SetPaused(bool isPaused)
    {
        if (IsPaused != isPaused)
            Guard.Raise(Paused, IsPaused = isPaused);
    }

    public static void PassSecond() => Guard.Raise(SecondPassed);

    /// <summary>Pauses the game, raises <see cref="Quitting"/> and writes the preferences.</summary>
    public static void Quit()
    {
        if (HasQuit)
            return;
        HasQuit = true;
        SetPaused(true);
        Guard.Raise(Quitting);
        Guard.Run(life.Cancel);
        Preferences.Commit();
    }

    /// <summary>
    /// Empties the engine for another game. If <see cref="Quit"/> has not been called before, this acts like a crash: nothing more is
    /// saved.
    /// </summary>
    public static void Reset()
    {
        Preferences.Close();
        FrameOrder.Reset();
        life = new();
        requests.Clear();
        Logged = null;
        Focused = null;
        Paused = null;
        Quitting = null;
        SecondPassed = null;
        IsFocused = true;
        IsPaused = false;
        HasQuit = false;
        Machine = new HeadlessMachine();
        Guard.Raise(OnReset);
        // The old game may have set preferences while it was taken apart. They must not reach the next game.
        Preferences.Close();
    }

    internal static void RaiseLogged(LogLine line) => Guard.Raise(Logged, line);
}
