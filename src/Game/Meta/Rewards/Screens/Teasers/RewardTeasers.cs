using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards.Screens.Teasers;

public static class RewardTeasers
{
    /// <summary>Returns the bubble that explains a reward, or null if the reward has no explanation.</summary>
    public static Type? TeaserOf(this InventoryTypeCollection looks, InventoryType type, bool isOnMap = false)
    {
        if (type.IsCommonShard())
            return isOnMap ? typeof(RewardsMapShardTeasingNestedPopup) : typeof(RewardsShardTeasingNestedPopup);
        if (string.IsNullOrEmpty(looks.GetInfo(type)?.TranslationKey))
            return null;
        return isOnMap ? typeof(RewardsMapDescriptionTeasingNestedPopup) : typeof(RewardsDescriptionTeasingNestedPopup);
    }
}
