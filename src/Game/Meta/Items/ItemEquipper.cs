using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Meta.Items;

/// <summary>Equips an item, or takes it off, when the player asks.</summary>
sealed class ItemEquipper
{
    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    /// <summary>Whether the player can't take the item off without equipping another of the same kind.</summary>
    public bool IsNeverTakenOff(ItemEntry entry) =>
        entry.Kind is ItemType.Weapon or ItemType.Defence || remoteConfigsManager.UIConfig.BlockUnequipNonWeapons;

    public bool CanEquip(ItemEntry entry) => itemsManager.HasEquippedItems(entry.Kind) ? !entry.IsEquipped : !IsNeverTakenOff(entry);

    /// <summary>
    /// Equips the item, or takes it off if it is equipped. An equipped weapon stays equipped, and a defence can't be changed.
    /// </summary>
    public void Toggle(ItemEntry entry)
    {
        var previous = itemsManager.GetEquippedItemOfType(entry.Kind);
        bool isWeapon = entry.Kind == ItemType.Weapon;
        if (entry.Item is not { } item || entry.Kind == ItemType.Defence || (isWeapon && previous is null))
            return;
        var next = isWeapon || !entry.IsEquipped ? item : null;
        using (playerDataManager.SaveTogether())
        {
            if (previous is not null)
                itemsManager.UnEquipItem(previous);
            if (next is not null)
                itemsManager.EquipItem(next);
        }
        if (isWeapon)
            cannonManager.RefreshCannon();
        signalHub.Get<EquippedItemWithPrevious>().Dispatch(previous, next);
        if (entry.Kind is ItemType.Ultimate or ItemType.Drone)
            cannonManager.RefreshCannon();
    }
}
