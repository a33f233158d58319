using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>The shop's four daily rewards for videos. For each of the first three, the first entry with a true condition is used.</summary>
public sealed class StoreProgressiveRewardsConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;

    [ShortKey("B")]
    public int UnlockAtLevel;

    [ShortKey("C"), Replace]
    public SerializableDictionary<string, SerializableKeyValuePair<InventoryType, string>> Reward1 = [];

    [ShortKey("D"), Replace]
    public SerializableDictionary<string, SerializableKeyValuePair<InventoryType, string>> Reward2 = [];

    [ShortKey("E"), Replace]
    public SerializableDictionary<string, SerializableKeyValuePair<InventoryType, string>> Reward3 = [];

    /// <summary>The fourth reward, which is rolled like a chest.</summary>
    [ShortKey("F"), Replace]
    public List<SerializableKeyValuePair<string, CurrenciesReward[]>> Reward4 = [];

    [NotRead]
    public int RewardsCount;
}
