/*
 * Caps the length of a list while it is read, without losing the reader's place in the JSON that
 * follows.
 */
using Newtonsoft.Json;

namespace Tumbrix.Meta.Leagues.Server;

/// <summary>Reads at most <see cref="LargestGroup"/> rows of a list, and skips the rest.</summary>
sealed class GroupJsonConverter<T> : JsonConverter<List<T>>
{
    const int LargestGroup = 200;

    /// <summary>
    /// Json.NET then writes such lists in its usual way and does not call WriteJson.
    /// </summary>
    public override bool CanWrite => false;

    public override List<T>? ReadJson(JsonReader reader, Type type, List<T>? existing, bool hasExisting, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
            return null;
        if (reader.TokenType != JsonToken.StartArray)
            throw new JsonSerializationException($"A list begins with {reader.TokenType}.");
        List<T> rows = [];
        // Of 250 rows, 200 are kept and 50 are passed over. Skip steps past a whole nested row, so
        // the EndArray that ends the loop is the list's own.
        while (reader.Read() && reader.TokenType != JsonToken.EndArray)
            if (rows.Count < LargestGroup)
                rows.Add(serializer.Deserialize<T>(reader)!);
            else
                reader.Skip();
        return rows;
    }

    public override void WriteJson(JsonWriter writer, List<T>? value, JsonSerializer serializer) => throw new NotSupportedException();
}
