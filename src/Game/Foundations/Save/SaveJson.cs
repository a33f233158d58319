using System.Globalization;
using System.IO;
using System.Text;
using Newtonsoft.Json;

namespace Tumbrix.Foundations.Save;

/// <summary>
/// Reads and writes save records as JSON: their public fields, and private fields with a <see cref="JsonPropertyAttribute"/>.
/// A field that is missing or null in the JSON keeps its starting value.
/// </summary>
public static class SaveJson
{
    static readonly JsonSerializerSettings Settings = new()
    {
        ContractResolver = new SaveContracts(),
        SerializationBinder = new GameClassNames(),
        TypeNameHandling = TypeNameHandling.Auto,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        ConstructorHandling = ConstructorHandling.AllowNonPublicDefaultConstructor,
        NullValueHandling = NullValueHandling.Ignore,
        DateParseHandling = DateParseHandling.None,
    };

    /// <summary>The buffer is kept for the next record, because some records are very long, such as that of the map event.</summary>
    [ThreadStatic]
    static StringBuilder? buffer;

    /// <exception cref="JsonException">The text is no JSON or does not fit the class.</exception>
    public static T Read<T>(string text) => (T)Read(text, typeof(T));

    internal static object Read(string text, Type type) =>
        JsonConvert.DeserializeObject(text, type, Settings) ?? throw new JsonSerializationException($"The text holds no {type.Name}.");

    /// <summary>Reads a text that comes from the disk or a server.</summary>
    /// <exception cref="JsonException">The text is no JSON, does not fit the class or holds an <see cref="Impossible"/> value.</exception>
    public static object ReadChecked(string text, Type type)
    {
        var value = Read(text, type);
        return Impossible.InRead(value) is { } fault ? throw new JsonSerializationException(fault) : value;
    }

    public static string Write(object value)
    {
        using StringWriter writer = new((buffer ??= new()).Clear(), CultureInfo.InvariantCulture);
        JsonSerializer.Create(Settings).Serialize(writer, value);
        return writer.ToString();
    }
}
