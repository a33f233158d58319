using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Meta.Items;

/// <summary>The abilities that the player was given, and whose "new" badge was seen.</summary>
public sealed class AbilityUnlockedPopupData : ISavedRecord
{
    public List<AbilityType> UnlockedAbilityTypes = [];
    public List<AbilityType> BadgeSeenAbilityTypes = [];
}
