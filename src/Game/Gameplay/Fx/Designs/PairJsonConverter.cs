/*
 * Lets designs write pairs briefly; it only reads, so CanWrite keeps the serializer away from
 * WriteJson.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tumbrix.Gameplay.Fx.Designs;

/// <summary>Reads a <see cref="Spread"/> or a <see cref="Vector2"/> from <c>[1, 3]</c>, or from one number for both.</summary>
sealed class PairJsonConverter : JsonConverter
{
    public override bool CanWrite => false;

    public override bool CanConvert(Type objectType) => objectType == typeof(Spread) || objectType == typeof(Vector2);

    public override object ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        var token = JToken.Load(reader);
        // [1, 3] gives (1, 3), and 2 gives (2, 2). An array of another length fails in the cast to
        // float with an ArgumentException, which FxDesigns logs.
        var (first, second) = token is JArray { Count: 2 } pair ? ((float)pair[0], (float)pair[1]) : ((float)token, (float)token);
        return objectType == typeof(Spread) ? new Spread(first, second) : new Vector2(first, second);
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}
