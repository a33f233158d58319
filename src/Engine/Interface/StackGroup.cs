namespace Tumbrix.Engine.Interface;

/// <summary>Lays its children over one another, the first at the back.</summary>
public sealed class StackGroup : LayoutGroup
{
    /// <summary>Every child without an exact size of its own gets all the room, though it does not ask for it.</summary>
    public bool StretchesChildren
    {
        get;
        set => Change(ref field, value);
    }

    public override Extent Measure(Axis axis) => MeasureLargest(axis);

    public override void Arrange(Axis axis) => AlignEach(axis, StretchesChildren);
}
