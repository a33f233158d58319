using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Fx.Flights;

/// <summary>What each currency looks like in flight. The entries have the names of <see cref="InventoryType"/>.</summary>
sealed class BurstEffectPoolDatabase : ScriptablePrefabReferenceContainer<BurstEffectEntry, Image>;

sealed class BurstEffectEntry : PoolEntry
{
    public InventoryType InventoryType => Enum.Parse<InventoryType>(Identifier);
}
