/*
 * Keeps one saved list of unlocked ids per kind of item, each in its own record. IsPending tells
 * whether an id is still absent from its list, and Note adds it and saves that record.
 */
using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Meta.Items;

/// <summary>Remembers which weapons, abilities and ultimates the player has unlocked.</summary>
public sealed class AnnouncedUnlocks(PlayerDataManager playerDataManager)
{
    List<int> Weapons => playerDataManager.Get<WeaponUnlockedPopupData>().UnlockedWeaponIDs;
    List<AbilityType> Abilities => playerDataManager.Get<AbilityUnlockedPopupData>().UnlockedAbilityTypes;
    List<int> Ultimates => playerDataManager.Get<UltimateUnlockedPopupData>().UnlockedIDs;

    /// <summary>
    /// Kinds without a list are never pending, so Note ignores them.
    /// </summary>
    internal bool IsPending(ItemType kind, int id) =>
        kind switch
        {
            ItemType.Weapon => !Weapons.Contains(id),
            ItemType.Ability => !Abilities.Contains((AbilityType)id),
            ItemType.Ultimate => !Ultimates.Contains(id),
            _ => false,
        };

    public void Note(ItemType kind, int id)
    {
        // Keeps ids from being added twice and avoids a needless save.
        if (!IsPending(kind, id))
            return;
        // A new kind needs a case both here and in IsPending. If only IsPending had it, its items
        // would stay pending forever.
        switch (kind)
        {
            case ItemType.Weapon:
                Weapons.Add(id);
                playerDataManager.Save<WeaponUnlockedPopupData>();
                break;
            case ItemType.Ability:
                Abilities.Add((AbilityType)id);
                playerDataManager.Save<AbilityUnlockedPopupData>();
                break;
            case ItemType.Ultimate:
                Ultimates.Add(id);
                playerDataManager.Save<UltimateUnlockedPopupData>();
                break;
        }
    }
}
