using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Meta.Items;

/// <summary>The abilities whose unlock the player was told of, and those whose "new" badge the player has seen.</summary>
public sealed class AbilityUnlockedPopupData : ISavedRecord
{
    public List<AbilityType> UnlockedAbilityTypes = [];
    public List<AbilityType> BadgeSeenAbilityTypes = [];
}
