namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>
/// A row from left to right or a column from top to bottom. Spare room goes to children with a share. If there is too little room, the
/// children that can shrink do so.
/// </summary>
public sealed class LineGroup : LayoutGroup
{
    public Axis Axis
    {
        get;
        set => Change(ref field, value);
    }

    public float Gap
    {
        get;
        set => Change(ref field, value);
    }

    public override Extent Measure(Axis axis) => axis == Axis ? Sum().Plus(Padding.Along(axis)) : MeasureLargest(axis);

    public override void Arrange(Axis axis)
    {
        if (axis != Axis)
        {
            AlignEach(axis);
            return;
        }

        var sum = Sum();
        float room = Room(axis);
        float eased = Part(sum.Wanted - room, sum.Slack);
        float squeezed = Part(sum.Wanted - room - sum.Slack, sum.Give);
        float perShare = room > sum.Wanted && sum.Share > 0 ? LengthPerShare(room - sum.Wanted) : 0;
        float from = Lead(axis, room - sum.Within(room));
        foreach (var child in Children)
        {
            var asked = child.Asked(axis);
            float length = MathF.Max(asked.Wanted - asked.Slack * eased - asked.Give * squeezed, asked.Share * perShare);
            Place(child, axis, from, length);
            from += length + Gap;
        }
    }

    static float Part(float needed, float available) => available > 0 ? Mathf.Clamp01(needed / available) : 0;

    Extent Sum()
    {
        Extent sum = default;
        int count = 0;
        foreach (var child in Children)
        {
            sum = sum.Plus(child.Asked(Axis));
            count++;
        }
        return sum.Plus(Gap * Math.Max(0, count - 1));
    }

    /// <summary>Returns the length for one share. A child whose shares are too small keeps the length that it needs.</summary>
    float LengthPerShare(float spare)
    {
        float perShare = float.PositiveInfinity;
        while (true)
        {
            float room = spare;
            float shares = 0;
            foreach (var child in Children)
                if (child.Asked(Axis) is { Share: > 0 } asked && asked.Wanted <= asked.Share * perShare)
                {
                    room += asked.Wanted;
                    shares += asked.Share;
                }
            if (shares == 0 || !(room / shares < perShare))
                return perShare;
            perShare = room / shares;
        }
    }
}
