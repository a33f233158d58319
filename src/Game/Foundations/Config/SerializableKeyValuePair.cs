namespace Tumbrix.Foundations.Config;

/// <summary>One entry of an ordered list of pairs in a configuration.</summary>
public sealed class SerializableKeyValuePair<TKey, TValue>(TKey key, TValue value)
{
    [ShortKey("K")]
    public readonly TKey Key = key;

    [ShortKey("V")]
    public readonly TValue Value = value;

    /// <summary>Used by the JSON readers, which fill the fields afterwards.</summary>
    SerializableKeyValuePair()
        : this(default!, default!) { }
}
