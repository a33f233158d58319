namespace Tumbrix.Engine.Animation;

/// <summary>
/// One number that clips animate. When clips on several layers of an animator share it, their values are blended, starting from
/// <c>rest</c>.
/// </summary>
public sealed class AnimatedValue(Action<float> set, float rest = 0)
{
    float? blended;

    internal void Blend(float value, float weight) => blended = float.Lerp(blended ?? rest, value, weight);

    internal void Flush()
    {
        if (blended is not { } value)
            return;
        blended = null;
        Guard.Run(set, value);
    }
}
