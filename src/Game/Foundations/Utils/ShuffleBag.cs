namespace Tumbrix.Foundations.Utils;

/// <summary>
/// Draws each of its elements once before any comes again. With <see cref="Pop"/> instead of <see cref="Next"/> it is a queue.
/// </summary>
public sealed class ShuffleBag<T> : List<T>
{
    QVSeededRandom random = new(0);

    /// <summary>The last slot that this cycle has not drawn yet.</summary>
    int cursor = -1;

    public void Initialize(QVSeededRandom generator) => random = generator;

    public void Add(T data, int amount)
    {
        for (var i = 0; i < amount; i++)
            Add(data);
        cursor = Count - 1;
    }

    public T Next()
    {
        if (cursor < 1)
        {
            cursor = Count - 1;
            return this[0];
        }
        var drawn = random.Int(cursor + 1);
        (this[drawn], this[cursor]) = (this[cursor], this[drawn]);
        return this[cursor--];
    }

    /// <summary>Removes and returns the first element, or returns the default value if there is none.</summary>
    public T? Pop()
    {
        if (Count == 0)
            return default;
        var first = this[0];
        RemoveAt(0);
        return first;
    }
}
