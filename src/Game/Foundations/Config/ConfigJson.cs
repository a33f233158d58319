using Newtonsoft.Json;

namespace Tumbrix.Foundations.Config;

/// <summary>
/// The JSON of remote items and built-in texts: short keys, unknown keys ignored. Lists, maps and objects that the constructor
/// made are filled in place unless their field is marked <see cref="ReplaceAttribute"/>; arrays are always replaced.
/// </summary>
public static class ConfigJson
{
    static readonly JsonSerializerSettings Settings = NewSettings(prefersNames: false);

    public static T? Read<T>(string text) => JsonConvert.DeserializeObject<T>(text, Settings);

    public static object? Read(string text, Type type) => JsonConvert.DeserializeObject(text, type, Settings);

    public static string Write(object? value) => JsonConvert.SerializeObject(value, Settings);

    internal static JsonSerializerSettings NewSettings(bool prefersNames) =>
        new()
        {
            ContractResolver = new ConfigContracts(prefersNames),
            ConstructorHandling = ConstructorHandling.AllowNonPublicDefaultConstructor,
            DateParseHandling = DateParseHandling.None,
            Converters = [new EnumKeysJsonConverter(), new ColorJsonConverter(), new AnimationCurveJsonConverter()],
        };
}
