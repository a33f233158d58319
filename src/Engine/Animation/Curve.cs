/*
 * Evaluates a value at any time from keys that the constructor sorts. At first folds the time into
 * the keys' range as the wrap modes say, then finds the two neighbouring keys and lets Between
 * draw a cubic Bézier piece from their slopes and weights. Constant, Linear and Smooth only
 * compute slopes for new keys, so their curves take the same path.
 */
namespace Tumbrix.Engine.Animation;

/// <summary>A value over time, drawn through keys. Without keys it is 0 everywhere.</summary>
public sealed class Curve(params Keyframe[] keys)
{
    const float Third = 1 / 3f;

    /// <summary>Sorted by time.</summary>
    public Keyframe[] Keys { get; } = [.. keys.OrderBy(key => key.Time)];
    public WrapMode PreWrap { get; set; } = WrapMode.Clamp;
    public WrapMode PostWrap { get; set; } = WrapMode.Clamp;

    /// <summary>The time of the last key.</summary>
    public float End => Keys.Length == 0 ? 0 : Keys[^1].Time;

    public static Curve Constant(float value) => new(new Keyframe(0, value), new Keyframe(1, value));

    /// <summary>Makes a curve of straight lines from point to point.</summary>
    public static Curve Linear(params (float Time, float Value)[] points) =>
        new([.. points.Select((point, i) => new Keyframe(point.Time, point.Value, Slope(points, i - 1, i), Slope(points, i, i + 1)))]);

    /// <summary>Makes a soft curve through the points, level at both ends and at every peak.</summary>
    public static Curve Smooth(params (float Time, float Value)[] points) =>
        new([
            .. points.Select(
                (point, i) =>
                {
                    var (before, after) = (Slope(points, i - 1, i), Slope(points, i, i + 1));
                    // The harmonic mean stays near the flatter side: slopes 1 and 3 give 1.5.
                    // Slopes of opposite sign, or a zero at an end, give 0, which also keeps the
                    // divisor from being zero.
                    var slope = before * after > 0 ? 2 * before * after / (before + after) : 0;
                    return new Keyframe(point.Time, point.Value, slope, slope);
                }
            ),
        ]);

    public float At(float time)
    {
        if (Keys.Length == 0)
            return 0;
        time = Wrap(time);
        if (time <= Keys[0].Time)
            return Keys[0].Value;
        for (var i = 1; i < Keys.Length; i++)
        {
            // The strict comparison means that Between never gets two keys with the same time, so
            // its span is above zero. Where later keys share a time, the last of them counts from
            // that time on.
            if (time < Keys[i].Time)
                return Between(Keys[i - 1], Keys[i], time);
        }
        return Keys[^1].Value;
    }

    static float Slope((float Time, float Value)[] points, int from, int to) =>
        from < 0 || to >= points.Length || points[from].Time == points[to].Time
            ? 0
            : (points[to].Value - points[from].Value) / (points[to].Time - points[from].Time);

    float Wrap(float time)
    {
        var start = Keys[0].Time;
        var span = End - Keys[0].Time;
        // A time exactly at the end isn't wrapped, so a loop still shows its last key there.
        if (span <= 0 || time >= start && time <= End)
            return time;
        return (time < start ? PreWrap : PostWrap) switch
        {
            WrapMode.Loop => start + Mathf.Repeat(time - start, span),
            WrapMode.PingPong => start + Mathf.PingPong(time - start, span),
            _ => time,
        };
    }

    static float Between(in Keyframe a, in Keyframe b, float time)
    {
        // Holds the earlier value until the next key's time, where At moves on to that key.
        if (float.IsInfinity(a.OutTangent) || float.IsInfinity(b.InTangent))
            return a.Value;
        var span = b.Time - a.Time;
        var leave = (a.WeightedMode & WeightedMode.Out) != 0 ? a.OutWeight : Third;
        var arrive = (b.WeightedMode & WeightedMode.In) != 0 ? b.InWeight : Third;
        var t = (time - a.Time) / span;
        // With both handles at a third, the time curve is a straight line and t is already the
        // parameter.
        if (leave != Third || arrive != Third)
            t = ParameterOf(t, leave, 1 - arrive);
        return Bezier(a.Value, a.Value + a.OutTangent * span * leave, b.Value - b.InTangent * span * arrive, b.Value, t);
    }

    // With weights, the Bézier parameter isn't proportional to the time, so a binary search finds it.
    static float ParameterOf(float share, float firstHandle, float secondHandle)
    {
        // The search needs a time curve that never falls, which holds for weights from 0 to 1.
        // After 22 halvings the interval is about 2.4e-7 wide.
        var (low, high) = (0f, 1f);
        for (var i = 0; i < 22; i++)
        {
            var middle = (low + high) / 2;
            (low, high) = Bezier(0, firstHandle, secondHandle, 1, middle) < share ? (middle, high) : (low, middle);
        }
        return (low + high) / 2;
    }

    static float Bezier(float a, float b, float c, float d, float t)
    {
        var u = 1 - t;
        return u * u * u * a + 3 * u * u * t * b + 3 * u * t * t * c + t * t * t * d;
    }
}
