using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards;

/// <summary>How likely one draw from a chest is to give a currency, from 0 to 1.</summary>
public sealed record RewardChance(InventoryType RewardType, float Chance);
