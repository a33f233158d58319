namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Tables with one row for each tier. One that comes from the server may have too few rows.</summary>
public static class TierRows
{
    /// <summary>The row at the index. If there is none, logs an error and returns the nearest row.</summary>
    public static T Row<T>(this T[] rows, int index)
    {
        if (index < 0 || index >= rows.Length)
            Log.ErrorOnce(FormattableString.Invariant($"There is no row {index} among the {rows.Length} of {typeof(T).Name}."));
        return rows[Mathf.Clamp(index, 0, rows.Length - 1)];
    }
}
