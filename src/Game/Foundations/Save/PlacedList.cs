namespace Tumbrix.Foundations.Save;

/// <summary>
/// A stored list whose entries are referred to by their places. An entry that can't be read becomes null, where other lists drop it.
/// </summary>
public sealed class PlacedList<T> : List<T?>
    where T : class;
