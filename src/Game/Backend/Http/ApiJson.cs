using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Newtonsoft.Json.Serialization;

namespace Tumbrix.Backend.Http;

/// <summary>The JSON of requests and replies: members in snake case, enumerations by name (numbers are read too).</summary>
public static class ApiJson
{
    static readonly JsonSerializerSettings settings = new()
    {
        ContractResolver = new DefaultContractResolver { NamingStrategy = new SnakeCaseNamingStrategy() },
        Converters = [new StringEnumConverter()],
        NullValueHandling = NullValueHandling.Ignore,
        DateParseHandling = DateParseHandling.None,
    };

    public static string Write(object value) => JsonConvert.SerializeObject(value, settings);

    /// <summary>Throws a <see cref="JsonException"/> when the text can't be read.</summary>
    public static T Read<T>(string json)
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(json, settings) ?? throw new JsonException("The text is empty.");
        }
        catch (Exception fault) when (fault is JsonException or FormatException or OverflowException or ArgumentException)
        {
            // The message quotes the text and is logged, so it must be short and free of secrets.
            throw new JsonException(Excerpt.Of(fault.Message));
        }
    }
}
