/*
 * Carries a curve through JSON by way of two private mirror types with plain public fields.
 * WriteJson copies the curve into them, and ReadJson builds a new curve from them, ignoring any
 * existing one. ConfigJson.NewSettings registers the converter, so lenient and strict reading both
 * use it.
 */
using Newtonsoft.Json;

namespace Tumbrix.Foundations.Config;

/// <summary>Stores a curve as its "keys" and its two wrap modes. A text without keys is read as an empty curve.</summary>
sealed class AnimationCurveJsonConverter : JsonConverter<Curve>
{
    public override void WriteJson(JsonWriter writer, Curve? curve, JsonSerializer serializer) =>
        serializer.Serialize(
            writer,
            new SerializableAnimationCurve
            {
                Keys = [.. curve!.Keys.Select(SerializableKeyframe.Of)],
                PreWrapMode = curve.PreWrap,
                PostWrapMode = curve.PostWrap,
            }
        );

    /// <summary>
    /// A JSON null or absent "keys" gives an empty curve and drops any stored wrap modes. An empty
    /// array still matches the pattern, so its wrap modes are kept.
    /// </summary>
    public override Curve ReadJson(JsonReader reader, Type type, Curve? existing, bool hasExisting, JsonSerializer serializer) =>
        serializer.Deserialize<SerializableAnimationCurve>(reader) is { Keys: { } keys } stored
            ? new([.. keys.Select(key => key.ToKeyframe())]) { PreWrap = stored.PreWrapMode, PostWrap = stored.PostWrapMode }
            : new();

    sealed class SerializableAnimationCurve
    {
        [ShortKey("keys")]
        public SerializableKeyframe[]? Keys;

        /// <summary>
        /// Clamp applies when the text leaves the mode out.
        /// </summary>
        [ShortKey("preWrapMode")]
        public WrapMode PreWrapMode = WrapMode.Clamp;

        [ShortKey("postWrapMode")]
        public WrapMode PostWrapMode = WrapMode.Clamp;
    }

    /// <summary>
    /// These field names are the JSON keys, so renaming one changes the format. A number missing
    /// from the text stays 0.
    /// </summary>
    struct SerializableKeyframe
    {
        public float time,
            value,
            inTangent,
            outTangent,
            inWeight,
            outWeight;
        public WeightedMode weightedMode;

        public static SerializableKeyframe Of(Keyframe key) =>
            new()
            {
                time = key.Time,
                value = key.Value,
                inTangent = key.InTangent,
                outTangent = key.OutTangent,
                inWeight = key.InWeight,
                outWeight = key.OutWeight,
                weightedMode = key.WeightedMode,
            };

        public readonly Keyframe ToKeyframe() => new(time, value, inTangent, outTangent, inWeight, outWeight, weightedMode);
    }
}
