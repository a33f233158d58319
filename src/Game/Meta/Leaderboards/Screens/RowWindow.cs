namespace Tumbrix.Meta.Leaderboards.Screens;

/// <summary>Keeps views only for the rows of a long list that are in sight, and reuses them as the list scrolls.</summary>
sealed class RowWindow<TRow>(Func<TRow> make, Action<TRow, int> show)
    where TRow : View
{
    readonly Dictionary<int, TRow> inUse = [];
    readonly Stack<TRow> spare = [];

    public Dictionary<int, TRow> Rows => inUse;

    public void Clear() => Cover(0, -1);

    /// <summary>Shows exactly the rows from the first index to the last, both included.</summary>
    public void Cover(int first, int last)
    {
        foreach (var (index, row) in inUse)
            if ((index < first || index > last) && inUse.Remove(index))
                spare.Push(row.Hidden());
        for (int index = first; index <= last; index++)
            if (!inUse.ContainsKey(index))
                show(inUse[index] = spare.TryPop(out var row) ? row.Hidden(false) : make(), index);
    }
}
