using System.IO;

namespace Tumbrix.Desktop.Local;

/// <summary>Appends each event to a file as a line of JSON; without a path it drops them. Nothing leaves the machine.</summary>
sealed class AnalyticsLog(string? path) : IAnalyticsSink
{
    public void Write(AnalyticsEvent analyticsEvent)
    {
        if (path is null)
            return;
        try
        {
            var (name, type, userId, context, providers) = analyticsEvent;
            File.AppendAllLines(
                path,
                [
                    ApiJson.Write(
                        new
                        {
                            Time = Clock.Utc,
                            name,
                            type,
                            userId,
                            context,
                            providers,
                        }
                    ),
                ]
            );
        }
        catch (Exception fault) when (SafeFile.IsFileFault(fault))
        {
            Log.Warning($"The analytics log ends here: {fault.Message}");
            path = null;
        }
    }
}
