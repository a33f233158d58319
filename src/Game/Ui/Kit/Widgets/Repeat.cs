namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A list with one view for each model. Rows are made when they are needed, and used again by the next fill.</summary>
public sealed class Repeat<TRow> : Element
    where TRow : View, new()
{
    readonly List<TRow> shown = [];
    readonly Stack<TRow> spare = [];

    public IReadOnlyList<TRow> Rows => shown;

    public void Fill<TModel>(IEnumerable<TModel> models, Action<TRow, TModel> show) => Fill(models, (row, model, _) => show(row, model));

    /// <summary>Shows one row for each model. The <paramref name="show"/> callback also gets the index of the model.</summary>
    public void Fill<TModel>(IEnumerable<TModel> models, Action<TRow, TModel, int> show)
    {
        int count = 0;
        foreach (var model in models)
        {
            show(count < shown.Count ? shown[count] : Add(), model, count);
            count++;
        }
        KeepFirst(count);
    }

    /// <summary>Adds a row at the end.</summary>
    public TRow Add()
    {
        shown.Add(spare.TryPop(out var row) ? row.Hidden(false) : Views.Make<TRow>(Transform));
        return shown[^1];
    }

    public void Clear() => KeepFirst(0);

    void KeepFirst(int count)
    {
        while (shown.Count > count)
        {
            spare.Push(shown[^1].Hidden());
            shown.RemoveAt(shown.Count - 1);
        }
    }
}
