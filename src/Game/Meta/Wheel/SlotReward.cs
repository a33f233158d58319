using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Wheel;

/// <summary>What a sector of the revive wheel gives.</summary>
public readonly record struct SlotReward(InventoryType Type, SuperNumber Amount, bool IsFreeRevive);
