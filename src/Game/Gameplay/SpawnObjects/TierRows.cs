namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Looks up rows of tables. A table from the server may have too few rows.</summary>
public static class TierRows
{
    /// <summary>The row at the index. If there is none, logs an error and returns the nearest row. The table must not be empty.</summary>
    public static T Row<T>(this T[] rows, int index)
    {
        if (index < 0 || index >= rows.Length)
            Log.ErrorOnce(FormattableString.Invariant($"There is no row {index} among the {rows.Length} of {typeof(T).Name}."));
        return rows[Mathf.Clamp(index, 0, rows.Length - 1)];
    }
}
