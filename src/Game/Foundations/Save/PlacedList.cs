namespace Tumbrix.Foundations.Save;

/// <summary>
/// A stored list whose entries are referred to by index. An entry of an unknown class becomes null, whereas other lists drop it.
/// </summary>
public sealed class PlacedList<T> : List<T?>
    where T : class;
