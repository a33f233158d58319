using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Fx.Flights;

/// <summary>What each currency looks like in flight, by the names of <see cref="InventoryType"/>.</summary>
sealed class BurstEffectPoolDatabase : ScriptablePrefabReferenceContainer<BurstEffectEntry, Image>;

/// <summary>How one currency's flying pieces are pooled.</summary>
sealed class BurstEffectEntry : PoolEntry
{
    public InventoryType InventoryType => Enum.Parse<InventoryType>(Identifier);
}
