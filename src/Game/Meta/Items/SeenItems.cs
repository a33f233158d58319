using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Meta.Items;

/// <summary>Saves which weapons, abilities, ultimates and drones were selected in the items tab.</summary>
sealed class SeenItems
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    public void Note(ItemEntry entry)
    {
        switch (entry.Kind)
        {
            case ItemType.Ability:
                Add<AbilityTabData, AbilityType>(data => data.SelectedAbilityTypes, (AbilityType)entry.Id);
                if (Add<AbilityUnlockedPopupData, AbilityType>(data => data.BadgeSeenAbilityTypes, (AbilityType)entry.Id))
                    signalHub.Get<AbilityChangedSignal>().Dispatch();
                break;
            case ItemType.Weapon:
                Add<AbilityTabData, int>(data => data.SelectedWeaponIDs, entry.Id);
                Add<WeaponUnlockedPopupData, int>(data => data.BadgeSeenWeaponIDs, entry.Id);
                break;
            case ItemType.Ultimate:
                Add<AbilityTabData, int>(data => data.SelectedUltimateIDs, entry.Id);
                Add<UltimateUnlockedPopupData, int>(data => data.BadgeSeenIDs, entry.Id);
                signalHub.Get<UltimateChangedSignal>().Dispatch();
                break;
            case ItemType.Drone:
                Add<AbilityTabData, int>(data => data.SelectedDroneIDs, entry.Id);
                signalHub.Get<DroneChangedSignal>().Dispatch();
                break;
        }
    }

    /// <summary>Returns true if the id was not in the list yet.</summary>
    bool Add<TRecord, TId>(Func<TRecord, List<TId>> listOf, TId id)
        where TRecord : class, ISavedRecord
    {
        var list = listOf(playerDataManager.Get<TRecord>());
        if (list.Contains(id))
            return false;
        list.Add(id);
        playerDataManager.Save<TRecord>();
        return true;
    }
}
