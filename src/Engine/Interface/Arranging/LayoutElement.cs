namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>Changes how a group lays out one of its boxes.</summary>
public sealed class LayoutElement : LayoutPart
{
    /// <summary>An exact width, in place of the measured one.</summary>
    public float? Width
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>An exact height, in place of the measured one.</summary>
    public float? Height
    {
        get;
        set => Change(ref field, value);
    }

    public Vector2 MinSize
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The box's share of the free space in its row or column. In a stack, a share above 0 makes the box fill the stack.</summary>
    public float Share
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Makes the box take all the width that it can get.</summary>
    public bool FillsWidth
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Whether the box is left out of its group's layout.</summary>
    public bool IsIgnored
    {
        get;
        set => Change(ref field, value);
    }

    internal float? Exact(Axis axis) => axis == Axis.X ? Width : Height;

    internal Extent Apply(Extent measured, Axis axis)
    {
        if (Exact(axis) is { } exact)
            return Extent.Exactly(exact);

        bool isAcross = !IsIgnored && Object.Box.Parent?.Object.Get<LineGroup>() is { } line && line.Axis != axis;
        float share = MathF.Min(measured.Share, 1);
        if (Share > 0 && !isAcross)
            share = Share;
        else if (FillsWidth && axis == Axis.X)
            share = 1;
        return Extent.Max(measured with { Share = share }, Extent.Exactly(MinSize[(int)axis]));
    }
}
