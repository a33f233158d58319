namespace Tumbrix.Engine.Hosting;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}

public readonly record struct LogLine(LogLevel Level, string Text, Exception? Exception = null)
{
    public override string ToString() => Exception is null ? $"{Level}: {Text}" : $"{Level}: {Text}\n{Exception.StackTrace}";
}

/// <summary>Writes to the console and raises <see cref="App.Logged"/>.</summary>
public static class Log
{
    static readonly HashSet<string> said = [];
    static bool isTelling;

    /// <summary>The lowest level that is written to the console. If null, nothing is written there.</summary>
    public static LogLevel? Printed { get; set; } = LogLevel.Warning;

    public static void Info(string text) => Write(new(LogLevel.Info, text));

    public static void Warning(string text) => Write(new(LogLevel.Warning, text));

    public static void Error(string text) => Write(new(LogLevel.Error, text));

    /// <summary>Logs each text only once, for faults that would come up again in every frame.</summary>
    public static void ErrorOnce(string text)
    {
        Ahead.GiveUpHere();
        if (said.Add(text))
            Error(text);
    }

    /// <param name="culprit">What failed, as the subject of a sentence.</param>
    public static void Exception(Exception exception, string? culprit = null)
    {
        string text = $"{exception.GetType().Name}: {exception.Message}";
        Write(new(LogLevel.Error, culprit is null ? text : $"{culprit} failed. {text}", exception));
    }

    internal static void Reset() => said.Clear();

    static void Write(LogLine line)
    {
        Ahead.GiveUpHere();
        if (line.Level >= Printed)
            Console.Error.WriteLine(line);
        // Without this check, a listener that logs or throws would be called for its own line again and again.
        if (isTelling)
            return;
        isTelling = true;
        App.RaiseLogged(line);
        isTelling = false;
    }
}
