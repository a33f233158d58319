using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Meta.Items;

/// <summary>The abilities whose unlock was announced, and those selected in the items tab, on any device.</summary>
sealed class ServerAbilityUnlockPopupData : ServerData<ServerAbilityUnlockPopupData, AbilityUnlockedPopupData>
{
    public List<AbilityType> UnlockedAbilityTypes { get; set; } = [];
    public List<AbilityType> BadgeSeenAbilityTypes { get; set; } = [];

    protected override void Merge(AbilityUnlockedPopupData local, ServerAbilityUnlockPopupData cloud, bool isMergeAccounts)
    {
        AddMissing(local.UnlockedAbilityTypes, cloud.UnlockedAbilityTypes);
        AddMissing(local.BadgeSeenAbilityTypes, cloud.BadgeSeenAbilityTypes);
    }
}
