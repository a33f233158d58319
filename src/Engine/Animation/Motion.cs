namespace Tumbrix.Engine.Animation;

/// <summary>
/// Follows a target like a critically damped spring. From rest it covers about 60 % of the way in <c>smoothTime</c> seconds, and it never
/// passes the target. The caller keeps the velocity between frames; the step is <see cref="Time.Delta"/> unless given.
/// </summary>
public static class Motion
{
    const float NoLimit = float.PositiveInfinity;

    public static float Damp(float from, float to, ref float velocity, float smoothTime, float maxSpeed = NoLimit, float? delta = null)
    {
        var wide = new Vector3(velocity, 0, 0);
        var result = Damp(new Vector3(from, 0, 0), new Vector3(to, 0, 0), ref wide, smoothTime, maxSpeed, delta);
        velocity = wide.X;
        return result.X;
    }

    /// <summary>Follows an angle in degrees, the short way round.</summary>
    public static float DampAngle(float from, float to, ref float velocity, float smoothTime, float? delta = null) =>
        Damp(from, from + Mathf.DeltaAngle(from, to), ref velocity, smoothTime, NoLimit, delta);

    public static Vector3 Damp(
        Vector3 from,
        Vector3 to,
        ref Vector3 velocity,
        float smoothTime,
        float maxSpeed = NoLimit,
        float? delta = null
    )
    {
        var seconds = delta ?? Time.Delta;
        if (seconds <= 0)
            return from;
        smoothTime = Math.Max(smoothTime, 0.0001f);
        var stiffness = 2 / smoothTime;
        var k = stiffness * seconds;
        // Close to exp(-k); the cannon's feel is tuned to this curve.
        var decay = 1 / (1 + k + 0.48f * k * k + 0.235f * k * k * k);

        var gap = from - to;
        if (gap.Length() > maxSpeed * smoothTime)
            gap = Vector3.Normalize(gap) * maxSpeed * smoothTime;
        var drift = (velocity + stiffness * gap) * seconds;
        velocity = (velocity - stiffness * drift) * decay;
        var result = from - gap + (gap + drift) * decay;
        if (Vector3.Dot(to - from, result - to) <= 0)
            return result;
        velocity = Vector3.Zero;
        return to;
    }
}
