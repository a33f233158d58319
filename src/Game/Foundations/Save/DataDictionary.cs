namespace Tumbrix.Foundations.Save;

/// <summary>A map for save records. A key that was never set reads as zero, false or null.</summary>
public class DataDictionary<TKey, TValue> : SerializableDictionary<TKey, TValue>
    where TKey : notnull
{
    public TValue? Get(TKey key) => TryGetValue(key, out var value) ? value : default;

    public void Set(TKey key, TValue value) => this[key] = value;
}
