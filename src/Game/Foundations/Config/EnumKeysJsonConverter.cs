using System.Collections;
using Newtonsoft.Json;

namespace Tumbrix.Foundations.Config;

/// <summary>
/// Writes the keys of a map as numbers where they are enum values. Reading needs no converter, and takes both numbers and names.
/// </summary>
sealed class EnumKeysJsonConverter : JsonConverter<IDictionary>
{
    public override bool CanRead => false;

    public override void WriteJson(JsonWriter writer, IDictionary? map, JsonSerializer serializer)
    {
        writer.WriteStartObject();
        foreach (DictionaryEntry entry in map!)
        {
            writer.WritePropertyName(entry.Key is Enum key ? key.ToString("D") : FormattableString.Invariant($"{entry.Key}"));
            serializer.Serialize(writer, entry.Value);
        }
        writer.WriteEndObject();
    }

    public override IDictionary ReadJson(
        JsonReader reader,
        Type type,
        IDictionary? existing,
        bool hasExisting,
        JsonSerializer serializer
    ) => throw new NotSupportedException();
}
