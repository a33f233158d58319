using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tumbrix.Foundations.Config;

/// <summary>
/// Reads and writes the JSON of remote items and built-in texts. In a text without a <see cref="FileMark"/>, unknown keys are ignored. Such
/// a text adds to the lists and maps that the constructor made, unless their field is marked <see cref="ReplaceAttribute"/>.
/// </summary>
public static class ConfigJson
{
    /// <summary>A text that begins with this is read like a <see cref="ContentData"/> file: strictly, and replacing every list.</summary>
    public const string FileMark = "/* file */";

    static readonly JsonSerializerSettings Settings = NewSettings(prefersNames: false);

    public static T? Read<T>(string text) => (T?)Read(text, typeof(T));

    internal static object? Read(string text, Type type) =>
        JsonConvert.DeserializeObject(text, type, text.StartsWith(FileMark, StringComparison.Ordinal) ? ContentData.Settings : Settings);

    public static string Write(object? value) => JsonConvert.SerializeObject(value, Settings);

    /// <summary>Returns the configuration as text for a file in the folder RemoteConfig, with a version that the game accepts.</summary>
    public static string WriteFile(RemoteConfigs config)
    {
        var file = JObject.Parse(JsonConvert.SerializeObject(config, ContentData.Settings));
        file.Remove(nameof(config.JsonText));
        file[nameof(config.Version)] = config.Version ?? config.MinVersion;
        return file.ToString();
    }

    internal static JsonSerializerSettings NewSettings(bool prefersNames) =>
        new()
        {
            ContractResolver = new ConfigContracts(prefersNames),
            ConstructorHandling = ConstructorHandling.AllowNonPublicDefaultConstructor,
            DateParseHandling = DateParseHandling.None,
            Converters = [new EnumKeysJsonConverter(), new ColorJsonConverter(), new AnimationCurveJsonConverter()],
        };
}
