/*
 * Lays out rows, columns and grids and compares the resulting sizes and positions. A container
 * divides its room by the Extent that each child asks for, while a ContentFitter fits the
 * container to its children instead. Changes take effect in the next Step, or at once through
 * Rebuild. Words has a height that follows from its width, and it counts how often it is measured.
 */
namespace Tumbrix.Engine.Tests.Interface;

public sealed class LayoutTests : CanvasTest
{
    /// <summary>
    /// An extent gives the least width, the wanted width and a share of spare room. Shares aim at
    /// equal widths, not equal additions: 50 and 150 both become 300 of 600. A child that wants 400
    /// keeps it where an equal share would be 200, and the other two halve the rest. When 300
    /// pixels are left for wishes of 400 and 200, each gets half its wish.
    /// </summary>
    public static TheoryData<float, Extent[], float[]> Rows =>
        new()
        {
            { 500, [new(100, 100), new(50, 50)], [100, 50] },
            { 500, [new(100, 100), new(0, 0, 1), new(0, 0, 3)], [100, 100, 300] },
            { 600, [new(0, 50, 1), new(0, 150, 1)], [300, 300] },
            { 600, [new(0, 50, 1), new(0, 400, 1), new(0, 0, 1)], [100, 400, 100] },
            { 400, [new(100, 100), new(0, 400), new(0, 200)], [100, 200, 100] },
            { 500, [new(0, 300), new(0, 900, Slack: 900)], [300, 200] },
            { 300, [new(0, 300), new(100, 900, Slack: 700)], [150, 150] },
            { 100, [new(100, 100), new(50, 400)], [100, 50] },
        };

    /// <summary>
    /// In the seventh case the wishes exceed the room by 1200 - 300 = 900. Slack gives way first
    /// and takes 900 down to 200. The 200 still missing are half of what the children have above
    /// their least widths, 300 and 100, so both end at 150. In the eighth case the least widths are
    /// kept although they overflow.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rows))]
    public void A_row_divides_its_room(float width, Extent[] asked, float[] expected)
    {
        var row = Line(Root, Axis.X, width);
        var children = asked.Select(extent => Add(row).Object.Add<Words>(words => words.Width = extent).Object.Box).ToList();
        Step();
        Assert.Equal(expected, children.Select(child => MathF.Round(child.Rect.Width)));
    }

    [Fact]
    public void A_column_follows_its_children_as_they_come_go_and_change_places()
    {
        var column = Line(Root, Axis.Y, 0, gap: 10);
        column.Object.Add<ContentFitter>();
        column.Object.Get<LineGroup>()!.Padding = new(5);
        var first = Add(column, 80, 20);
        var second = Add(column, 40, 40);
        var third = Add(column, 40, 60);
        Add(column, 900, 900).Object.Add<LayoutElement>().IsIgnored = true;
        Step();
        // Width is 80 + 2 × 5. Height is 20 + 40 + 60, two gaps of 10 and 10 of padding. The
        // ignored child adds nothing.
        AssertNear(new(90, 150), column.Size);
        AssertNear(new(0, 60), first.Position);

        first.Object.IsActive = false;
        Step();
        AssertNear(new(50, 120), column.Size);

        third.Transform.SiblingIndex = 0;
        Step();
        AssertNear(new(0, -35), second.Position);

        second.Object.Destroy();
        column.Rebuild();
        AssertNear(new(50, 70), column.Size);
    }

    [Fact]
    public void A_height_may_depend_on_the_width_that_was_granted()
    {
        var column = Line(Root, Axis.Y, 200);
        column.Object.Add<ContentFitter>().FitsWidth = false;
        // The words want 600 and are granted 200, so they need three lines.
        Add(Line(column, Axis.X, 0)).Object.Add<Words>(words => words.Width = new(0, 600));
        Step();
        Assert.Equal(3 * Words.LineHeight, column.Rect.Height);
    }

    [Fact]
    public void Only_what_has_changed_is_measured_and_a_quiet_frame_measures_nothing()
    {
        var column = Line(Root, Axis.Y, 500);
        var changing = Add(column).Object.Add<Words>();
        var still = Add(column).Object.Add<Words>();
        Step();
        changing.Measured = 0;
        still.Measured = 0;

        still.Object.Box.Position += new Vector2(70, 0);
        Step(3);
        Assert.Equal((0, 0), (changing.Measured, still.Measured));

        changing.Width = new(0, 300);
        // Width is a plain field here, so the box must be told. One measuring for each axis gives
        // the 2 below.
        changing.Object.Box.Invalidate();
        Step(3);
        Assert.Equal((2, 0), (changing.Measured, still.Measured));
        Assert.Equal(70, still.Object.Box.Position.X);
    }

    [Fact]
    public void What_changed_while_hidden_is_laid_out_when_shown()
    {
        var row = Line(Root, Axis.X, 0);
        row.Object.Add<ContentFitter>();
        var element = Add(row).Object.Add<LayoutElement>();
        Step();
        row.Object.IsActive = false;
        element.Width = 321;
        Step();
        row.Object.IsActive = true;
        Step();
        Assert.Equal(321, row.Rect.Width);
    }

    [Fact]
    public void A_grid_fills_row_by_row_and_centres_its_last_row()
    {
        var grid = Add(Root);
        grid.Object.Add<GridGroup>(group =>
        {
            group.Columns = 2;
            group.Gap = new(10, 20);
        });
        grid.Object.Add<ContentFitter>();
        Box[] cells = [Add(grid), Add(grid), Add(grid)];
        Step();
        AssertNear(new(210, 220), grid.Size);
        Assert.Equal([new(-55, 60), new(55, 60), new Vector2(0, -60)], cells.Select(cell => cell.Position));
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(4, 2)]
    [InlineData(5, 3)]
    [InlineData(7, 3)]
    public void A_balanced_grid_is_no_wider_than_its_longest_row(int count, int across)
    {
        var grid = Add(Root);
        grid.Object.Add<GridGroup>(group => (group.Columns, group.IsBalanced) = (3, true));
        grid.Object.Add<ContentFitter>();
        for (int i = 0; i < count; i++)
            Add(grid);
        Step();
        // Four cells become two rows of two instead of 3 + 1, while five need 3 + 2.
        Assert.Equal(across * 100, grid.Size.X);
    }

    static Box Line(Box parent, Axis axis, float width, float gap = 0) =>
        Add(parent, width)
            .Object.Add<LineGroup>(line =>
            {
                line.Axis = axis;
                line.Gap = gap;
            })
            .Object.Box;

    /// <summary>An element that wraps its content like a text.</summary>
    sealed class Words : Component, ILayout
    {
        public const float LineHeight = 30;

        public Extent Width = new(0, 100);
        public int Measured;

        /// <summary>
        /// The height reads the width that the box already has, so widths must be settled before
        /// heights are asked for.
        /// </summary>
        public Extent Measure(Axis axis)
        {
            Measured++;
            return axis == Axis.X ? Width : Extent.Exactly(LineHeight * MathF.Ceiling(Width.Wanted / Object.Box.Rect.Width));
        }
    }
}
