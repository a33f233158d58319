using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Core.Signals;

/// <summary>Raised before the player pays for an upgrade. The last value is the price.</summary>
public sealed class BeforeUpgradedSignal : ASignal<UpgradeType, int, int, SuperNumber>;

/// <summary>The type of an upgrade, and its level before and after.</summary>
public sealed class UpgradedSignal : ASignal<UpgradeType, int, int>;

/// <summary>Follows the <see cref="UpgradedSignal"/> of a free upgrade.</summary>
public sealed class FreeUpgradedSignal : ASignal<UpgradeType, int, int>;

/// <summary>The kind and id of an item that the player now owns.</summary>
public sealed class ItemUnlockedSignal : ASignal<ItemType, int>;

/// <summary>The equipped item of this kind may have changed. <see cref="EquippedItem"/> or <see cref="UnequippedItem"/> follows.</summary>
public sealed class ChangeCurrentItem : ASignal<ItemType>;

public sealed class EquippedItem : ASignal<IItem>;

public sealed class UnequippedItem : ASignal<IItem>;

/// <summary>The player replaced the first item with the second. Null stands for an empty slot.</summary>
public sealed class EquippedItemWithPrevious : ASignal<IItem?, IItem?>;

/// <summary>An item has reached a higher tier.</summary>
public sealed class UpgradedItem : ASignal<IItem>;

public sealed class AbilityChangedSignal : ASignal;

public sealed class UltimateChangedSignal : ASignal;

public sealed class DroneChangedSignal : ASignal;

/// <summary>The item and the skin's id.</summary>
public sealed class ItemSkinEquippedSignal : ASignal<IItem, string>;

/// <summary>The item and the skin's id.</summary>
public sealed class ItemSkinUnlockedSignal : ASignal<IItem, string>;
