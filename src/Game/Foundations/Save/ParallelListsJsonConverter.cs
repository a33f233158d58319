/*
 * Writes a map as two lists in which the key and the value at the same index form a pair.
 * SaveContracts gives each dictionary contract such a converter with the map's key and value
 * types. When reading, the map's constructor first sets its starting entries, then Fill lays the
 * stored pairs over them, and the stored fields come last.
 */
using System.Collections;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tumbrix.Foundations.Save;

/// <summary>Stores a map as the lists "keys" and "values", followed by the map's fields.</summary>
sealed class ParallelListsJsonConverter(Type keyType, Type valueType) : JsonConverter<IDictionary>
{
    public override void WriteJson(JsonWriter writer, IDictionary? map, JsonSerializer serializer)
    {
        writer.WriteStartObject();
        // A dictionary's Keys and Values run in the same order, which keeps the pairs together.
        // Passing the declared type makes the serializer add a type name just where an item's
        // class differs from it.
        WriteList("keys", map!.Keys, keyType);
        WriteList("values", map.Values, valueType);
        foreach (var field in SaveContracts.StoredFields(map.GetType()))
        {
            writer.WritePropertyName(field.Name);
            serializer.Serialize(writer, field.GetValue(map), field.FieldType);
        }
        writer.WriteEndObject();

        void WriteList(string name, ICollection items, Type type)
        {
            writer.WritePropertyName(name);
            writer.WriteStartArray();
            foreach (var item in items)
                serializer.Serialize(writer, item, type);
            writer.WriteEndArray();
        }
    }

    public override IDictionary? ReadJson(JsonReader reader, Type type, IDictionary? existing, bool hasExisting, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
            return null;
        var stored = JObject.Load(reader);
        var map = (IDictionary)Activator.CreateInstance(type)!;
        // With neither list, the constructor's entries stay as they are. If one list is missing,
        // it counts as empty, and Fill throws unless the other is empty too.
        if (stored.ContainsKey("keys") || stored.ContainsKey("values"))
            Fill(map, ReadList("keys", keyType), ReadList("values", valueType));
        foreach (var field in SaveContracts.StoredFields(type))
            if (stored[field.Name]?.ToObject(field.FieldType, serializer) is { } value)
                field.SetValue(map, value);
        return map;

        IList ReadList(string name, Type of) => stored[name]?.ToObject(of.MakeArrayType(), serializer) as IList ?? Array.Empty<object>();
    }

    /// <summary>Keys that the save lacks keep the value that the map's constructor has set.</summary>
    static void Fill(IDictionary map, IList keys, IList values)
    {
        if (keys.Count != values.Count)
            throw new JsonSerializationException(
                $"there are {keys.Count} keys and {values.Count} values after deserialization. "
                    + "Make sure that both key and value types are serializable."
            );
        // Holds the keys of the stored text alone. The map can't serve for this check, because it
        // may already contain the same keys from its constructor.
        HashSet<object> read = [];
        for (var i = 0; i < keys.Count; i++)
        {
            if (keys[i] is not { } key || !read.Add(key))
                throw new JsonSerializationException($"The key '{keys[i]}' is null or occurs twice.");
            if (values[i] is { } value)
                map[key] = value;
        }
    }
}
