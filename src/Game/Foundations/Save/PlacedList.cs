namespace Tumbrix.Foundations.Save;

/// <summary>A stored list whose entries are referred to by their places: one that can't be read leaves a hole, where other lists close up.</summary>
public sealed class PlacedList<T> : List<T?>
    where T : class;
