namespace Tumbrix.Foundations.Save;

/// <summary>A map for save records. <see cref="Get"/> returns zero, false or null for a key that was never set.</summary>
public class DataDictionary<TKey, TValue> : SerializableDictionary<TKey, TValue>
    where TKey : notnull
{
    public TValue? Get(TKey key) => TryGetValue(key, out var value) ? value : default;

    public void Set(TKey key, TValue value) => this[key] = value;
}
