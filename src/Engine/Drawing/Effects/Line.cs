using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Drawing.Effects;

/// <summary>A band through given points: a beam, a bolt, a border.</summary>
public sealed class Line : Ribbon
{
    public List<Vector3> Points = [];

    /// <summary>Whether the points are in world space instead of the object's own space.</summary>
    public bool InWorld;

    /// <summary>Joins the last point to the first.</summary>
    public bool Loops;

    internal override bool IsInWorldSpace => InWorld;
    private protected override ReadOnlySpan<Vector3> Course => CollectionsMarshal.AsSpan(Points);
    private protected override bool IsClosed => Loops;
}
