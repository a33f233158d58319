namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>Sizes and places the boxes of its object's children.</summary>
public abstract class LayoutGroup : LayoutPart, ILayout
{
    public Insets Padding
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Where the children stand when there is spare room, see <see cref="Anchor"/>.</summary>
    public Vector2 Alignment
    {
        get;
        set => Change(ref field, value);
    } = Anchor.Center;

    /// <summary>Whether children without an exact size fill the height of a row, the width of a column, or a whole stack.</summary>
    public bool StretchesChildren
    {
        get;
        set => Change(ref field, value);
    }

    protected ChildBoxes Children => new(Object.Box, placedOnly: true);

    public abstract Extent Measure(Axis axis);

    public abstract void Arrange(Axis axis);

    protected override void OnEnable()
    {
        base.OnEnable();
        foreach (var child in Children)
            child.State.Slot = null;
    }

    protected float Room(Axis axis) => Object.Box.Length(axis) - Padding.Along(axis);

    /// <summary>How much of the spare room lies before the children, reading from the left or from the top.</summary>
    protected float Lead(Axis axis, float spare) => spare * (axis == Axis.X ? Alignment.X : 1 - Alignment.Y);

    /// <summary>
    /// Gives a child its length and its distance from the left or top padding. The child is moved only when its slot has changed, so that
    /// a layout doesn't interrupt the child's own animation.
    /// </summary>
    protected void Place(Box child, Axis axis, float from, float length)
    {
        child.AnchorMin = child.AnchorMax = Anchor.Center;
        child.SetLength(axis, length);

        float half = Object.Box.Length(axis) / 2;
        float at =
            axis == Axis.X ? Padding.Left + from + length * child.Pivot.X - half : half - Padding.Top - from - length * (1 - child.Pivot.Y);
        var slot = child.State.Slot ?? new Vector2(float.NaN);
        if (slot[(int)axis] == at)
            return;
        child.State.Slot = slot.WithElement((int)axis, at);
        child.Position = child.Position.WithElement((int)axis, at);
    }

    /// <summary>Returns an extent that fits the largest child and the padding.</summary>
    protected Extent MeasureLargest(Axis axis)
    {
        Extent largest = default;
        foreach (var child in Children)
            largest = Extent.Max(largest, child.Asked(axis));
        return largest.Plus(Padding.Along(axis));
    }

    protected void AlignEach(Axis axis)
    {
        float room = Room(axis);
        foreach (var child in Children)
        {
            var asked = child.Asked(axis);
            float length = (
                StretchesChildren && child.Object.Get<LayoutElement>()?.Exact(axis) is null ? asked with { Share = 1 } : asked
            ).Within(room);
            Place(child, axis, Lead(axis, room - length), length);
        }
    }
}
