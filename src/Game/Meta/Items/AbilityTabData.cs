using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Meta.Items;

/// <summary>The entries of the items tab that the player has opened at least once.</summary>
public sealed class AbilityTabData : ISavedRecord
{
    public List<AbilityType> SelectedAbilityTypes = [];
    public List<int> SelectedWeaponIDs = [];
    public List<int> SelectedUltimateIDs = [];
    public List<int> SelectedDroneIDs = [];
}
