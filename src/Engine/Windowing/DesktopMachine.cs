using System.Diagnostics;
using System.Globalization;
using System.Net.NetworkInformation;
using Tumbrix.Engine.Windowing.Notices;

namespace Tumbrix.Engine.Windowing;

/// <summary>The computer that the game's window is opened on.</summary>
/// <param name="program">The name under which the desktop shows the program's notices.</param>
/// <param name="icon">The name of a sprite.</param>
sealed class DesktopMachine(string program, string icon) : IMachine
{
    /// <summary>Looking for a network checks every network card, which is too slow to do in every frame.</summary>
    const long MillisecondsBetweenLooks = 3000;

    long nextLook;

    /// <summary>The handler for clicks on notices. It may be called on any thread.</summary>
    public Action? OnCalled { get; set; }

    public string Name => Environment.MachineName;
    public string Id { get; } = MachineId.Read();
    public string Language { get; } = CultureInfo.CurrentUICulture.Name is { Length: > 0 } tag ? tag : LanguageOfEnvironment();

    public bool IsOnline
    {
        get
        {
            if (Environment.TickCount64 >= nextLook)
            {
                field = HasNetwork();
                nextLook = Environment.TickCount64 + MillisecondsBetweenLooks;
            }
            return field;
        }
    }

    INoticeBoard Notices =>
        field ??=
            OperatingSystem.IsWindows() ? new WindowsNotices(Call)
            : OperatingSystem.IsMacOS() ? new MacNotices()
            : new LinuxNotices(program, (Sprite.Find(icon)?.Sheet as FileSheet)?.Source ?? "", Call);

    public string Clipboard
    {
        get => Sdl.Clipboard;
        set => Sdl.Clipboard = value;
    }

    public async Task<bool> Open(Uri address)
    {
        using var launcher = Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true });
        if (launcher is null)
            return true;
        // On Linux the launcher starts even if there is no browser. Only its exit code tells whether the address was opened.
        await launcher.WaitForExitAsync();
        return launcher.ExitCode == 0;
    }

    public void Notify(string title, string text) => Notices.Show(title, text);

    void Call() => OnCalled?.Invoke();

    /// <summary>Reads the language from the variable LANG, for a runtime without culture data: "pt_BR.UTF-8" gives "pt-BR".</summary>
    static string LanguageOfEnvironment() =>
        Environment.GetEnvironmentVariable("LANG")?.Split('.')[0].Replace('_', '-') is { Length: >= 2 } tag and not "POSIX" ? tag : "en";

    static bool HasNetwork()
    {
        try
        {
            return NetworkInterface.GetIsNetworkAvailable();
        }
        catch (NetworkInformationException)
        {
            // A sandbox may hide the network cards. The first request will show whether there is a network.
            return true;
        }
    }
}
