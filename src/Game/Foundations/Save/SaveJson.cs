using System.Globalization;
using System.IO;
using System.Text;
using Newtonsoft.Json;

namespace Tumbrix.Foundations.Save;

/// <summary>
/// The JSON of save records: public fields and those marked <see cref="JsonPropertyAttribute"/>.
/// An absent or null member keeps its starting value. If a value's class is not its field's, "$type" names the class.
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
