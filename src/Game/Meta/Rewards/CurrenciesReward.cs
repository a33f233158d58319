using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards;

/// <summary>One reward of a table: a drawn number of slots, each filled with a drawn currency.</summary>
public sealed class CurrenciesReward
{
    /// <summary>The numbers of slots to draw from. Each number is its own weight; the keys are not read.</summary>
    [ShortKey("A")]
    public SerializableKeyValuePair<float, int>[] UniqueQuantityWeights = [];

    /// <summary>Each currency with its weight and the formula of its amount.</summary>
    [ShortKey("B")]
    public SerializableKeyValuePair<InventoryType, SerializableKeyValuePair<float, string>>[] TypeWeights = [];

    /// <summary>Whether every slot gets a different currency.</summary>
    [ShortKey("C")]
    public bool ShouldBeUnique;
}
