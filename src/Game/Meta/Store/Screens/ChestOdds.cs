using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Tells the player what a chest of the shop can hold.</summary>
static class ChestOdds
{
    /// <summary>"10", or "6-12" for a chest whose shards vary.</summary>
    public static string ShardCountOf(List<SerializableKeyValuePair<string, CurrenciesReward[]>> table) =>
        RewardUtils.GetMinMaxShardsCount(table) switch
        {
            var (min, max) when min < max => $"{NumberText.Of(min)}-{NumberText.Of(max)}",
            var (_, max) => NumberText.Of(Math.Max(0, max)),
        };

    public static void ShowOddsOf(this IUiManager uiManager, List<SerializableKeyValuePair<string, CurrenciesReward[]>> table)
    {
        var (min, max) = RewardUtils.GetMinMaxShardsCount(table);
        uiManager.Open<RewardsChancePopup>(new RewardsChancePopupProperties(min, max, RewardUtils.GetRewardsChances(table))).Forget();
    }
}
