namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>
/// What a box asks for along one axis: the least that it needs, the length that it would like, and its share of the room left over.
/// </summary>
/// <param name="Slack">
/// How much the box can give up without harm, by scrolling or wrapping. A row or column uses up all slack before it shrinks a box further.
/// </param>
public readonly record struct Extent(float Min, float Wanted, float Share = 0, float Slack = 0)
{
    internal static Extent Exactly(float length) => new(length, length);

    /// <summary>An extent that is enough for each of two boxes that lie in the same place.</summary>
    internal static Extent Max(Extent a, Extent b)
    {
        float wanted = MathF.Max(a.Wanted, b.Wanted);
        return new(
            MathF.Max(a.Min, b.Min),
            wanted,
            MathF.Max(a.Share, b.Share),
            wanted - MathF.Max(a.Wanted - a.Slack, b.Wanted - b.Slack)
        );
    }

    /// <summary>An extent that is enough for both boxes, one after the other.</summary>
    internal Extent Plus(Extent next) => new(Min + next.Min, Wanted + next.Wanted, MathF.Max(Share, next.Share), Slack + next.Slack);

    internal Extent Plus(float length) => Plus(Exactly(length));

    /// <summary>The length that a box takes if no other box shares the room.</summary>
    internal float Within(float room) => MathF.Max(Min, Share > 0 ? room : MathF.Min(Wanted, room));

    /// <summary>How much further the box can shrink once its slack is used up.</summary>
    internal float Give => Wanted - Slack - Min;
}
