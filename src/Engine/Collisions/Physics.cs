namespace Tumbrix.Engine.Collisions;

/// <summary>
/// Decides which layers can touch, and finds the colliders on a ray or in a circle. <c>layers</c> is a mask of <c>1 &lt;&lt; layer</c>.
/// Both searches write the nearest hits into the buffer, sorted by distance, and return how many they wrote.
/// </summary>
public static class Physics
{
    internal const int LayerCount = 32;
    public const int AllLayers = ~0;

    static readonly Vector2 earth = new(0, -9.81f);
    static readonly int[] partners = new int[LayerCount];

    public static Vector2 Gravity { get; set; } = earth;

    /// <summary>Sets whether two layers can touch. By default, they can't.</summary>
    public static void Pair(int a, int b, bool touch = true)
    {
        partners[a] = touch ? partners[a] | 1 << b : partners[a] & ~(1 << b);
        partners[b] = touch ? partners[b] | 1 << a : partners[b] & ~(1 << a);
    }

    public static bool IsPaired(int a, int b) => (partners[a] & 1 << b) != 0;

    /// <summary>
    /// Keeps two colliders from touching. The first one keeps a reference to the second, so pass the shorter-lived one first.
    /// </summary>
    public static void Ignore(Collider a, Collider b, bool on = true)
    {
        a.Ignored?.Remove(b);
        b.Ignored?.Remove(a);
        if (on)
            (a.Ignored ??= []).Add(b);
    }

    public static int Ray(Vector2 from, Vector2 direction, float length, int layers, Span<Hit> into)
    {
        direction = direction.Normalized;
        int count = 0;
        foreach (var collider in Touching.Colliders)
        {
            if (IsOn(collider, layers) && collider.Fit().Cast(from, direction, out var normal) is { } distance && distance <= length)
                Keep(new Hit(collider, from + direction * distance, normal, distance), into, ref count);
        }
        return count;
    }

    public static int Circle(Vector2 at, float radius, int layers, Span<Hit> into)
    {
        int count = 0;
        foreach (var collider in Touching.Colliders)
        {
            if (!IsOn(collider, layers))
                continue;
            var point = collider.ClosestPoint(at);
            float distance = Vector2.Distance(point, at);
            if (distance <= radius)
                Keep(new Hit(collider, point, (at - point).Normalized, distance), into, ref count);
        }
        return count;
    }

    internal static int PartnersOf(int layer) => partners[layer];

    internal static bool IsIgnored(Collider a, Collider b) => a.Ignored?.Contains(b) == true || b.Ignored?.Contains(a) == true;

    internal static void Step()
    {
        Body.StepAll();
        Touching.Step();
    }

    internal static void Reset()
    {
        Touching.Reset();
        Array.Clear(partners);
        Gravity = earth;
    }

    static bool IsOn(Collider collider, int layers) => (layers & 1 << collider.Object.Layer) != 0;

    static void Keep(Hit hit, Span<Hit> nearest, ref int count)
    {
        int place = count;
        while (place > 0 && nearest[place - 1].Distance > hit.Distance)
            place--;
        if (place == nearest.Length)
            return;
        count = Math.Min(count + 1, nearest.Length);
        nearest[place..(count - 1)].CopyTo(nearest[(place + 1)..]);
        nearest[place] = hit;
    }
}
