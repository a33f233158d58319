namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Tables with one row for each tier. A remote item may have too few rows.</summary>
public static class TierRows
{
    /// <summary>The row of that index; the nearest, with a line in the log, where there is none.</summary>
    public static T Row<T>(this T[] rows, int index)
    {
        if (index < 0 || index >= rows.Length)
            Log.ErrorOnce(FormattableString.Invariant($"There is no row {index} among the {rows.Length} of {typeof(T).Name}."));
        return rows[Mathf.Clamp(index, 0, rows.Length - 1)];
    }
}
