namespace Tumbrix.Ui.Kit.Factories;

/// <summary>
/// Containers arrange other elements and show nothing themselves. A row, column or stack is as large as its children need, and takes spare
/// room if a child does.
/// </summary>
public static class Containers
{
    public static Element Row(params ReadOnlySpan<Element> children) => Workbench.New<Element>("Row").Lined(Axis.X).With(children);

    public static Element Column(params ReadOnlySpan<Element> children) => Workbench.New<Element>("Column").Lined(Axis.Y).With(children);

    /// <summary>Puts its children on top of each other, the first at the back.</summary>
    public static Element Stack(params ReadOnlySpan<Element> children) => Workbench.New<Element>("Stack").With(children);

    public static Element Grid(int columns, params ReadOnlySpan<Element> cells) =>
        Workbench.New<Element>("Grid").Gridded(columns).With(cells);

    /// <summary>Takes the spare room, and so pushes its neighbours apart.</summary>
    public static Element Space() => Workbench.New<Element>("Space").Grow();

    public static Element Space(float length) => Workbench.New<Element>("Space").Sized(length, length);

    /// <summary>A column that scrolls if it doesn't fit.</summary>
    public static Scroll Scroll(params ReadOnlySpan<Element> children) => Workbench.New<Scroll>("Scroll").Over(Column(children));

    /// <summary>Makes another view as a part of the current one.</summary>
    public static T Insert<T>()
        where T : View, new() => Views.Make<T>(Workbench.Current);

    /// <summary>A column or a grid of views, filled from data later.</summary>
    public static Repeat<TRow> Repeat<TRow>(int columns = 1)
        where TRow : View, new()
    {
        var list = Workbench.New<Repeat<TRow>>("List");
        return columns == 1 ? list.Lined(Axis.Y) : list.Gridded(columns);
    }

    public static Repeat<TRow> RepeatAcross<TRow>()
        where TRow : View, new() => Workbench.New<Repeat<TRow>>("List").Lined(Axis.X);

    internal static T Lined<T>(this T element, Axis axis)
        where T : Element => element.Also(it => it.Object.Add<LineGroup>().Axis = axis).Gaps(Sizes.Gap);

    static T Gridded<T>(this T element, int columns)
        where T : Element => element.Also(it => it.Object.Add<GridGroup>().Columns = columns).Gaps(Sizes.Gap);
}
