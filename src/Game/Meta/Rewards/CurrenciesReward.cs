using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards;

/// <summary>One reward of a table: a random number of slots, each filled with a random currency.</summary>
public sealed class CurrenciesReward
{
    /// <summary>The possible numbers of slots. The weight of a number is the number itself, and the keys are ignored.</summary>
    [ShortKey("A")]
    public SerializableKeyValuePair<float, int>[] UniqueQuantityWeights = [];

    /// <summary>Each currency with its weight and the formula of its amount.</summary>
    [ShortKey("B")]
    public SerializableKeyValuePair<InventoryType, SerializableKeyValuePair<float, string>>[] TypeWeights = [];

    /// <summary>Whether every slot gets a different currency.</summary>
    [ShortKey("C")]
    public bool ShouldBeUnique;
}
