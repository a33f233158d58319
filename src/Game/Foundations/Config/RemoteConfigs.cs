namespace Tumbrix.Foundations.Config;

/// <summary>
/// The tuning of one feature, shared and read-only. Its values come from one of four sources: the local copy
/// <c>content/Configs/&lt;Class&gt;.json</c>, an item of the remote service, <see cref="BuiltInJsonText"/>, or the field initialisers.
/// To add a configuration, derive from this class, declare public fields, and add a line to <see cref="RemoteConfigsManager"/>.
/// A local copy holds a "Version" and every field without a <see cref="NotReadAttribute"/>.
/// </summary>
public abstract class RemoteConfigs
{
    const string ExpectedFormat = "Expected format: X.X.X.X (e.g., 4.1.2.3)";

    static readonly Dictionary<Type, RemoteConfigs> Resolved = [];

    /// <summary>The values of a remote item as JSON text, if they were sent in that form.</summary>
    public string? JsonText;

    /// <summary>
    /// Four numbers such as "4.1.2.3". The game uses the newer one of the local copy and the remote item, or the remote item if they are
    /// equal.
    /// </summary>
    public string? Version;

    static RemoteConfigs() => App.OnReset += Resolved.Clear;

    public string? ConfigVersion => Version;

    /// <summary>The values to use if neither the local copy nor the text of the remote item is chosen.</summary>
    public virtual string BuiltInJsonText => "";

    protected string LocalCopyText => ConfigJson.FileMark + Content.ReadText($"Configs/{GetType().Name}.json");

    /// <summary>The lowest version of a remote item that a class without a local copy accepts.</summary>
    public virtual string MinVersion => "";

    /// <summary>Returns the one object of the class. The SDK must be ready, because the first call chooses the values.</summary>
    /// <param name="configInstance">Replaces the local copy in tests.</param>
    public static T GetItemOrDefault<T>(T? configInstance = null)
        where T : RemoteConfigs, new()
    {
        if (!Resolved.TryGetValue(typeof(T), out var config))
            Resolved[typeof(T)] = config = GetConfig(configInstance ?? ContentData.Find<T>($"Configs/{typeof(T).Name}"));
        return (T)config;
    }

    internal static T GetConfig<T>(T? configInstance)
        where T : RemoteConfigs, new()
    {
        var remote = TamsekKelto.GetItemOrDefault<T>();
        var chosen = Choose(configInstance, remote);
        if (chosen == configInstance || (IsBlank(remote.Version) && IsBlank(remote.JsonText)))
            return chosen;

        var shipped = Choose(configInstance, new T());
        // If the item has a text, Choose returns the item itself only when the text could not be read.
        if (chosen == remote && !IsBlank(remote.JsonText))
            return shipped;
        if (UnusableConfig.FaultOf(chosen, shipped) is not { } fault)
            return chosen;
        Log.Error($"[RemoteConfigs] The remote item is passed over: {typeof(T).Name}{fault}.");
        return shipped;
    }

    internal static bool IsValidVersionFormat(string? version) => ConfigVersionParsed.FromString(version) != ConfigVersionParsed.Invalid;

    /// <summary>Logs missing or invalid versions of a configuration.</summary>
    internal static void ValidateConfigVersions(RemoteConfigs? config)
    {
        if (config is null)
            return;
        var name = $"<b>{config.GetType().Name}</b>";
        // A file that could not be read is already logged, so its missing version is not reported as well.
        if (IsBlank(config.Version) && IsBlank(config.MinVersion) && !ContentData.IsFaulty($"Configs/{config.GetType().Name}"))
            Log.Error(
                $"[RemoteConfigs] WARNING: {name} has neither Version nor MinVersion set! This may cause unexpected behavior. "
                    + "Please set either Version or MinVersion property."
            );
        if (!IsBlank(config.Version) && !IsValidVersionFormat(config.Version))
            Log.Error($"[RemoteConfigs] ERROR: {name}.Version has invalid format: '{config.Version}'. {ExpectedFormat}");
        if (!IsBlank(config.MinVersion) && !IsValidVersionFormat(config.MinVersion))
            Log.Error($"[RemoteConfigs] ERROR: {name}.MinVersion has invalid format: '{config.MinVersion}'. {ExpectedFormat}");
    }

    internal static T Choose<T>(T? local, T remote)
        where T : RemoteConfigs, new()
    {
        T chosen;
        if (local is not null && IsNewer(local.Version, remote.Version))
            chosen = local;
        else if (local is null && IsNewer(remote.MinVersion, remote.Version))
            chosen = IsBlank(remote.BuiltInJsonText) ? new T() : Parse(remote.BuiltInJsonText, remote);
        else
            chosen = Parse(IsBlank(remote.JsonText) ? remote.BuiltInJsonText : remote.JsonText, remote);

        if (chosen == local || IsBlank(chosen.JsonText))
            ValidateConfigVersions(chosen);
        return chosen;
    }

    /// <summary>
    /// Returns the values in the text, with the remote item's version. If the text is missing or can't be read, returns the item itself.
    /// </summary>
    static T Parse<T>(string? text, T remote)
        where T : RemoteConfigs
    {
        try
        {
            if (string.IsNullOrWhiteSpace(text) || ConfigJson.Read<T>(text) is not { } parsed)
                return remote;
            parsed.Version = remote.Version;
            return parsed;
        }
        catch (Exception exception)
        {
            Log.Error($"[RemoteConfigs] {typeof(T).Name}: {Excerpt.Of(exception.Message)}");
            return remote;
        }
    }

    static bool IsNewer(string? version, string? other) =>
        ConfigVersionParsed.FromString(version).IsNewerThan(ConfigVersionParsed.FromString(other));

    static bool IsBlank(string? text) => string.IsNullOrWhiteSpace(text);
}
