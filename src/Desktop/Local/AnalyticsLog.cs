using System.IO;

namespace Tumbrix.Desktop.Local;

/// <summary>Appends each event to a file as a line of JSON; without a path, the events are dropped. Nothing leaves the machine.</summary>
sealed class AnalyticsLog(string? path) : IAnalyticsSink
{
    public void Write(AnalyticsEvent analyticsEvent)
    {
        if (path is null)
            return;
        try
        {
            var (name, type, userId, context, providers) = analyticsEvent;
            var line = new
            {
                Time = Clock.Utc,
                name,
                type,
                userId,
                context,
                providers,
            };
            using var log = new StreamWriter(SafeFile.OpenPrivate(path, FileMode.Append));
            // An earlier version left the file readable by all.
            if (!OperatingSystem.IsWindows())
                File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite);
            log.WriteLine(ApiJson.Write(line));
        }
        catch (Exception fault) when (SafeFile.IsFileFault(fault))
        {
            Log.Warning($"The analytics log ends here: {fault.Message}");
            path = null;
        }
    }
}
