using System.Text;

namespace Tumbrix.Core.Boot;

/// <summary>Collects the errors that are logged during the start, so that the player can send them to support.</summary>
sealed class LogsRecorder
{
    readonly StringBuilder logs = new();

    public void Start()
    {
        Finish();
        logs.Clear();
        App.Logged += Record;
    }

    public void Finish() => App.Logged -= Record;

    public string FinishAndGetLogs()
    {
        Finish();
        return logs.ToString();
    }

    void Record(LogLine line)
    {
        if (line.Level == LogLevel.Error)
            logs.Append(line.Text).Append(" \n").Append(line.Exception?.StackTrace).Append('\n');
    }
}
