using System.IO;
using Newtonsoft.Json;

namespace Tumbrix.Foundations.Config;

/// <summary>
/// The strict reader of what designers write: <c>content/Configs/&lt;Class&gt;.json</c> and <c>content/Data/&lt;Class&gt;.json</c>.
/// A list, map or object in a file replaces the whole default value, and an unknown member is an error.
/// A data asset needs no registering: write a class and a file of the same name, and the content test finds both.
/// </summary>
public static class ContentData
{
    internal static readonly JsonSerializerSettings Settings = StrictSettings();
    static readonly HashSet<string> faulty = [];

    static ContentData() => App.OnReset += faulty.Clear;

    /// <summary>Whether the file at an address was found to be faulty, or was needed and is missing.</summary>
    public static bool IsFaulty(string address) => faulty.Contains(address);

    /// <summary>Logs once that a file lacks something, unless the file is known to be faulty.</summary>
    public static void LogGap(string address, string text)
    {
        if (!IsFaulty(address))
            Log.ErrorOnce(text);
    }

    /// <summary>
    /// Loads the data asset at an address, by default "Data/" and the name of the class. A missing or faulty file is logged, and an
    /// empty asset takes its place.
    /// </summary>
    public static T Load<T>(string? address = null)
        where T : class, new()
    {
        address ??= $"Data/{typeof(T).Name}";
        if (!Content.Exists($"{address}.json") && faulty.Add(address))
            Log.Error($"content/{address}.json is missing.");
        return Find<T>(address) ?? new T();
    }

    /// <summary>Null when the file is missing or faulty. A faulty file is logged.</summary>
    public static T? Find<T>(string address)
        where T : class
    {
        var file = $"{address}.json";
        try
        {
            return Content.Exists(file) && Content.ReadText(file) is { } text ? (T)Parse(text, typeof(T), file) : null;
        }
        catch (InvalidDataException fault)
        {
            if (faulty.Add(address))
                Log.Error(fault.Message);
            return null;
        }
    }

    /// <exception cref="InvalidDataException">The text does not fit the class; the message begins with file and line.</exception>
    public static object Parse(string text, Type type, string file)
    {
        using var reader = new JsonTextReader(new StringReader(text));
        var serializer = JsonSerializer.Create(Settings);
        try
        {
            return serializer.Deserialize(reader, type) ?? throw new JsonSerializationException("The file is empty.");
        }
        catch (Exception fault) when (fault is JsonException or FormatException or ArgumentException)
        {
            throw new InvalidDataException($"content/{file}({reader.LineNumber}): {fault.Message}", fault);
        }
    }

    static JsonSerializerSettings StrictSettings()
    {
        var settings = ConfigJson.NewSettings(prefersNames: true);
        settings.ObjectCreationHandling = ObjectCreationHandling.Replace;
        settings.MissingMemberHandling = MissingMemberHandling.Error;
        settings.CheckAdditionalContent = true;
        return settings;
    }
}
