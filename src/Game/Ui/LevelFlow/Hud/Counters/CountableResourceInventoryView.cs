/*
 * Declares counters that differ only in the values they pass up: the inventory type, the HUD type
 * and the icon. Their common base adds nothing to CurrencyWithIconInventoryView, so a change there
 * reaches all of them.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>A counter that doesn't lead to the store.</summary>
abstract class CountableResourceInventoryView(InventoryType type, InventoryHudType hudType, string icon)
    : CurrencyWithIconInventoryView(type, hudType, icon);

sealed class PiggyCoinsInventoryView()
    : CountableResourceInventoryView(InventoryType.PiggyCoin, InventoryHudType.PiggyCoin, "currency/piggy-coin");

sealed class MapArmyPowerInventoryView()
    : CountableResourceInventoryView(InventoryType.MapArmyPower, InventoryHudType.MapArmyPower, "currency/army");

sealed class MapMetalInventoryView() : CountableResourceInventoryView(InventoryType.MapMetal, InventoryHudType.MapMetal, "currency/metal");

sealed class SpectralShardInventoryView()
    : CountableResourceInventoryView(InventoryType.ShardSpectral, InventoryHudType.ShardSpectral, "shard/spectral");

/// <summary>
/// The two enums name the keys differently: KeyChestSilver in the inventory is KeyChestFree in the
/// HUD, and KeyChestGold is KeyChestPremium.
/// </summary>
sealed class KeyChestFreeInventoryView()
    : CountableResourceInventoryView(InventoryType.KeyChestSilver, InventoryHudType.KeyChestFree, "currency/key-silver");

sealed class KeyChestPremiumInventoryView()
    : CountableResourceInventoryView(InventoryType.KeyChestGold, InventoryHudType.KeyChestPremium, "currency/key");
