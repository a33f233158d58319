/*
 * Gives each moment of the live events its analytics name and values, and sends it through
 * SendWithLevel. Names and keys go out exactly as spelt here, so changing one changes the data
 * that is collected.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Leaderboards;

/// <summary>The analytics events of the tournament, the piggy race and the trade hub.</summary>
public static class LiveEventAnalytics
{
    /// <summary>
    /// Matched by position with the stars of the tournament's bots, so the order matters.
    /// </summary>
    static readonly string[] ordinals = ["first", "second", "third", "fourth"];

    extension(AnalyticsManager analytics)
    {
        public void TournamentStart() => analytics.SendWithLevel("tournament_start");

        /// <param name="playerPlace">0 for the winner.</param>
        public void TournamentFinish(bool isWon, int playerPlace, int starsCount, int gamesPlayed, IEnumerable<int> botsMaxStars)
        {
            // Places count from 0 and ranks from 1, so the winner's 0 is sent as 1.
            Dictionary<string, object> context = new()
            {
                ["player_rank"] = playerPlace + 1,
                ["player_stars"] = starsCount,
                ["games_count"] = gamesPlayed,
            };
            // Zip stops at the shorter side. Stars of 30 and 12 give only first_bot_max_stars and
            // second_bot_max_stars, and a fifth bot would be left out.
            foreach (var (ordinal, stars) in ordinals.Zip(botsMaxStars))
                context[$"{ordinal}_bot_max_stars"] = stars;
            // The result is told by the event's name alone and is not among the values.
            analytics.SendWithLevel(isWon ? "tournament_win" : "tournament_lose", context);
        }

        public void PiggyRaceStart(string category) => analytics.SendWithLevel("piggy_race_start", new() { ["category"] = category });

        // The place is sent as it is given, without the 1 that TournamentFinish adds.
        public void PiggyRaceFinish(string category, int place, int piggyCoins, int allDiamonds, int diamondsPrize) =>
            analytics.SendWithLevel(
                "piggy_race_finish",
                new()
                {
                    ["category"] = category,
                    ["place"] = place,
                    ["piggy_coins_earned"] = piggyCoins,
                    ["piggy_all_diamonds_reward"] = allDiamonds,
                    ["piggy_player_diamonds_reward"] = diamondsPrize,
                }
            );

        public void OnTradeHubUnlocked() => analytics.SendWithLevel("trade_hub_unlock");

        public void OnTradeHubOpened() => analytics.SendWithLevel("trade_hub_impression");

        // The income is the caller's number and is not calculated here from the amount and the
        // rate.
        public void OnTradeHubConvertionCompleted(InventoryType fromType, int usedAmount, int rate, int incomeAmount) =>
            analytics.SendWithLevel(
                "shard_convert",
                new()
                {
                    ["used_shard_type"] = fromType,
                    ["used_shard_amount"] = usedAmount,
                    ["convertion_rate"] = rate,
                    ["spectral_shard_amount"] = incomeAmount,
                }
            );
    }
}
