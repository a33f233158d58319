/*
 * Turns a chest's reward table into the shard range for its card and into the popup with its
 * chances; both take the range from GetMinMaxShardsCount, so for the same table the card and the
 * popup agree.
 */
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Tells the player what a chest of the shop can hold.</summary>
static class ChestOdds
{
    public static string ShardCountOf(List<SerializableKeyValuePair<string, CurrenciesReward[]>> table) =>
        RewardTexts.Span(RewardUtils.GetMinMaxShardsCount(table));

    public static void ShowOddsOf(this IUiManager uiManager, List<SerializableKeyValuePair<string, CurrenciesReward[]>> table)
    {
        var (min, max) = RewardUtils.GetMinMaxShardsCount(table);
        uiManager.Open<RewardsChancePopup>(new RewardsChancePopupProperties(min, max, RewardUtils.GetRewardsChances(table))).Forget();
    }
}
