/*
 * Finds one cell size that suits the largest child and gives it to all children. Measure
 * multiplies that size by the number of columns or rows and adds gaps and padding, while Arrange
 * divides the actual room back into cells. Both take their counts from Across and Rows, which
 * count the children afresh on each call.
 */
namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>Equal cells, filled row by row. A shorter last row is aligned like the other rows.</summary>
public sealed class GridGroup : LayoutGroup
{
    public int Columns
    {
        get;
        set => Change(ref field, value);
    } = 1;

    /// <summary>Takes fewer columns where that makes the rows more equal: four cells in three columns become two by two.</summary>
    public bool IsBalanced
    {
        get;
        set => Change(ref field, value);
    }

    public Vector2 Gap
    {
        get;
        set => Change(ref field, value);
    }

    public override Extent Measure(Axis axis)
    {
        var cell = Cell(axis);
        int cells = axis == Axis.X ? Across : Rows;
        float air = Gap[(int)axis] * Math.Max(0, cells - 1) + Padding.Along(axis);
        return new Extent(cell.Min * cells, cell.Wanted * cells, cell.Share).Plus(air);
    }

    public override void Arrange(Axis axis)
    {
        int count = Count;
        int across = Across;
        int cells = axis == Axis.X ? across : Rows;
        float gap = Gap[(int)axis];
        // Each cell is counted with one gap, so the room gets an extra one: 320 with a gap of 10
        // and 3 columns gives 330 / 3 - 10 = 100.
        float length = Cell(axis).Within((Room(axis) + gap) / Math.Max(1, cells) - gap);
        int index = 0;
        foreach (var child in Children)
        {
            var (row, column) = Math.DivRem(index++, across);
            int inLine = axis == Axis.X ? Math.Min(across, count - row * across) : cells;
            float lead = Lead(axis, Room(axis) + gap - inLine * (length + gap));
            Place(child, axis, lead + (axis == Axis.X ? column : row) * (length + gap), length);
        }
    }

    int Rows => (Count + Columns - 1) / Columns;

    /// <summary>
    /// Keeps the number of rows: 5 cells in 4 columns need 2 rows, so 3 columns are enough.
    /// </summary>
    int Across => IsBalanced ? Math.Max(1, (Count + Rows - 1) / Math.Max(1, Rows)) : Columns;

    int Count
    {
        get
        {
            int count = 0;
            foreach (var _ in Children)
                count++;
            return count;
        }
    }

    Extent Cell(Axis axis)
    {
        var largest = MeasureLargest(axis).Plus(-Padding.Along(axis));
        // Without a share, rows don't stretch to fill spare height.
        return axis == Axis.X ? largest : largest with { Share = 0 };
    }
}
