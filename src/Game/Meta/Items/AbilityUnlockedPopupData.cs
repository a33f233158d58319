using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Meta.Items;

/// <summary>The abilities that the player has unlocked, and those that were selected in the items tab.</summary>
public sealed class AbilityUnlockedPopupData : ISavedRecord
{
    public List<AbilityType> UnlockedAbilityTypes = [];
    public List<AbilityType> BadgeSeenAbilityTypes = [];
}
