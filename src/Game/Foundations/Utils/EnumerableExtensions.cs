namespace Tumbrix.Foundations.Utils;

public static class EnumerableExtensions
{
    public static float Product(this IEnumerable<float> source) => source.Aggregate(1f, (product, factor) => product * factor);

    /// <summary>Shuffles the list in place with <see cref="Rng"/>, so that the same seed gives the same order.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        for (var n = list.Count; n > 1; n--)
        {
            var k = Rng.Range(0, n);
            (list[k], list[n - 1]) = (list[n - 1], list[k]);
        }
    }

    public static int IndexOf<T>(this IReadOnlyList<T> self, T elementToFind)
    {
        for (var i = 0; i < self.Count; i++)
            if (EqualityComparer<T>.Default.Equals(self[i], elementToFind))
                return i;
        return -1;
    }

    /// <summary>
    /// Returns the element at the index, or the last one if the index is past the end. An empty array gives the default value.
    /// </summary>
    public static T? ElementAtOrLast<T>(this T[] array, int index)
    {
        ArgumentNullException.ThrowIfNull(array);
        return array.Length == 0 ? default : array[Math.Min(index, array.Length - 1)];
    }
}
