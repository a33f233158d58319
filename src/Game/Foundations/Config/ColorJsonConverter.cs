using Newtonsoft.Json;

namespace Tumbrix.Foundations.Config;

/// <summary>Reads a colour from "#RRGGBB" or "#RRGGBBAA", as well as from an object of its channels.</summary>
sealed class ColorJsonConverter : JsonConverter<Color>
{
    public override bool CanWrite => false;

    public override Color ReadJson(JsonReader reader, Type type, Color existing, bool hasExisting, JsonSerializer serializer)
    {
        if (reader.Value is string text)
            return Color.TryParse(text, out var color) ? color : throw new JsonSerializationException($"'{text}' is not a colour.");
        object channels = Color.Black;
        serializer.Populate(reader, channels);
        return (Color)channels;
    }

    public override void WriteJson(JsonWriter writer, Color value, JsonSerializer serializer) => throw new NotSupportedException();
}
