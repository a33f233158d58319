using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Meta.Items;

/// <summary>Shares between the player's devices which abilities were announced, and which were selected in the items tab.</summary>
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
