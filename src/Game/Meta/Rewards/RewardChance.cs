using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards;

/// <summary>How likely a chest is to hold a currency, from 0 to 1.</summary>
public sealed record RewardChance(InventoryType RewardType, float Chance);
