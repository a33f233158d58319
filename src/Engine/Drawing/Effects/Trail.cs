using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Drawing.Effects;

/// <summary>A band that the object leaves behind in the world. Switching the trail off wipes the band.</summary>
public sealed class Trail : Ribbon
{
    /// <summary>How many seconds a point lasts.</summary>
    public float Lifetime = 0.25f;

    /// <summary>How far the object moves before the trail gets a new point, in world units.</summary>
    public float Spacing = 0.1f;
    public bool OnRealTime;

    // Newest first. The first point follows the object until it is far enough from the second.
    readonly List<Vector3> points = [];
    readonly List<double> births = [];
    double now;

    public Trail()
    {
        EndWidth = 0;
        EndColor = Color.White with { A = 0 };
    }

    internal override bool IsInWorldSpace => true;
    private protected override ReadOnlySpan<Vector3> Course => CollectionsMarshal.AsSpan(points);

    protected override void OnDisable() => Clear();

    protected override void OnLateUpdate()
    {
        now += OnRealTime ? Time.RealDelta : Time.Delta;
        Follow(Transform.Position);
        Shorten(now - Lifetime);
    }

    public void Clear()
    {
        points.Clear();
        births.Clear();
    }

    void Follow(Vector3 position)
    {
        if (points.Count < 2 || Vector3.Distance(points[0], points[1]) >= Spacing)
        {
            points.Insert(0, position);
            births.Insert(0, now);
        }
        else
        {
            points[0] = position;
            births[0] = now;
        }
    }

    void Shorten(double oldest)
    {
        while (points.Count > 0 && births[Math.Max(0, points.Count - 2)] <= oldest)
        {
            points.RemoveAt(points.Count - 1);
            births.RemoveAt(births.Count - 1);
        }
        // The end glides towards the next point instead of jumping there.
        if (points.Count >= 2 && births[^1] < oldest)
        {
            points[^1] = Vector3.Lerp(points[^1], points[^2], (float)((oldest - births[^1]) / (births[^2] - births[^1])));
            births[^1] = oldest;
        }
    }
}
