using System.Globalization;
using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Windowing;

/// <summary>Runs a program in a window from start to end. If it can't start, one sentence says why.</summary>
public static class Launcher
{
    /// <param name="icon">The name of a sprite.</param>
    /// <param name="backdrop">Fills the window until the first frame is drawn.</param>
    /// <param name="start">Builds the first scene, once the preferences, the graphics card and the sound card are open.</param>
    /// <param name="withoutDisplay">What to say where there is no display.</param>
    /// <returns>The exit code of the process.</returns>
    public static int Run(string title, string icon, Color backdrop, string saveFolder, Action start, string withoutDisplay)
    {
        var machine = new DesktopMachine(title, icon);
        App.Machine = machine;
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        DesktopWindow window;
        try
        {
            // The click that gives the window the focus counts as a press too.
            Sdl.SetHint("SDL_MOUSE_FOCUS_CLICKTHROUGH", "1");
            // The game doesn't use gamepads, and under Wine the library for them can crash while the program closes.
            Sdl.SetHint("SDL_XINPUT_ENABLED", "0");
            Sdl.SetWindowClass(title);
            if (!Sdl.FindDisplay())
                return Refuse(withoutDisplay);
            if (!Preferences.Open(saveFolder))
                return Refuse($"{title} is already running; this copy leaves the saved game alone.");
            window = new DesktopWindow(title, icon, backdrop);
            machine.OnCalled = window.AskToComeForward;
        }
        catch (Exception exception)
        {
            return Refuse($"{title} can't open its window, for which it needs OpenGL 2.1 or later: {exception.GetBaseException().Message}");
        }

        try
        {
            using (window)
                Play(window, start);
            return 0;
        }
        catch (Exception exception) when (Time.Frame == 0)
        {
            return Refuse($"{title} can't start: {exception.GetBaseException().Message}");
        }
    }

    static void Play(DesktopWindow window, Action start)
    {
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Close);
        Clock.FollowMachine();
        Rng.Seed(Random.Shared.Next());
        Sound.OpenCard();
        Awaits.Install();
        try
        {
            start();
            window.Run();
        }
        finally
        {
            App.Quit();
        }

        void Close(PosixSignalContext signal)
        {
            signal.Cancel = true;
            window.AskToClose();
        }
    }

    static int Refuse(string why)
    {
        Console.Error.WriteLine(why);
        return 1;
    }
}
