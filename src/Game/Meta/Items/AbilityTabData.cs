using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Meta.Items;

/// <summary>The items that were selected in the items tab at least once.</summary>
public sealed class AbilityTabData : ISavedRecord
{
    public List<AbilityType> SelectedAbilityTypes = [];
    public List<int> SelectedWeaponIDs = [];
    public List<int> SelectedUltimateIDs = [];
    public List<int> SelectedDroneIDs = [];
}
