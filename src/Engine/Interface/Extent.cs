namespace Tumbrix.Engine.Interface;

/// <summary>What a box asks for along one axis: the least it can live with, what it would like, and its share of the room left over.</summary>
public readonly record struct Extent(float Min, float Wanted, float Share = 0)
{
    public static Extent Exactly(float length) => new(length, length);

    /// <summary>Enough for both.</summary>
    public static Extent Max(Extent a, Extent b) =>
        new(MathF.Max(a.Min, b.Min), MathF.Max(a.Wanted, b.Wanted), MathF.Max(a.Share, b.Share));

    public Extent Plus(float length) => new(Min + length, Wanted + length, Share);

    /// <summary>The length taken when nobody else asks for the room.</summary>
    public float Within(float room) => MathF.Max(Min, Share > 0 ? room : MathF.Min(Wanted, room));
}
