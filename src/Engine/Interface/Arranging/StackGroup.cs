namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>Lays its children over one another, the first at the back.</summary>
public sealed class StackGroup : LayoutGroup
{
    public override Extent Measure(Axis axis) => MeasureLargest(axis);

    public override void Arrange(Axis axis) => AlignEach(axis);
}
