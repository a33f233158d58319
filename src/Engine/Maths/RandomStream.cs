namespace Tumbrix.Engine.Maths;

/// <summary>Random numbers (SplitMix64). The same seed gives the same numbers on every machine and runtime.</summary>
public sealed class RandomStream(int seed)
{
    const int FloatSteps = (1 << 24) - 1;

    ulong state = (ulong)seed;

    public void Seed(int value) => state = (ulong)value;

    /// <summary>0 to 1, both included.</summary>
    public float Unit() => (Next() >> 40) / (float)FloatSteps;

    /// <summary>Both ends are included, and <paramref name="from"/> may be the larger one.</summary>
    public float Range(float from, float to) => from + (to - from) * Unit();

    /// <summary>Never returns <paramref name="below"/> unless both ends are equal.</summary>
    public int Range(int from, int below)
    {
        long span = (long)below - from;
        return span == 0 ? from : (int)(from + Math.Sign(span) * (long)(Next() % (ulong)Math.Abs(span)));
    }

    /// <summary>Returns a random point in the unit circle. All points are equally likely.</summary>
    public Vector2 InCircle() => Vector2.FromAngle(Range(0f, 360f)) * MathF.Sqrt(Unit());

    ulong Next()
    {
        ulong bits = state += 0x9E3779B97F4A7C15;
        bits = (bits ^ (bits >> 30)) * 0xBF58476D1CE4E5B9;
        bits = (bits ^ (bits >> 27)) * 0x94D049BB133111EB;
        return bits ^ (bits >> 31);
    }
}
