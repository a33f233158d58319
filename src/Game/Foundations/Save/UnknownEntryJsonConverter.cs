/*
 * Reads one entry through a token tree and turns only an unknown class name into null, so the
 * caller gets a gap instead of a failed read; other JSON faults pass through.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tumbrix.Foundations.Save;

/// <summary>Reads a list's entry as null when it names a class that this version doesn't have.</summary>
sealed class UnknownEntryJsonConverter : JsonConverter
{
    public override bool CanWrite => false;

    public override bool CanConvert(Type objectType) => true;

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        try
        {
            // Load takes the whole entry off the reader before conversion starts, so a failed
            // conversion still leaves the reader at the entry's end.
            return JToken.Load(reader).ToObject(objectType, serializer);
        }
        catch (JsonException fault) when (fault.GetBaseException() is GameClassNames.UnknownException unknown)
        {
            Log.Warning($"A stored entry is dropped: {Excerpt.Of(unknown.Message)}");
            return null;
        }
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}
