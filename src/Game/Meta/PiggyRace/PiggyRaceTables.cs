/*
 * Turns a flat leaderboard into race ranks, and then groups the ranked racers by stage. Each rank
 * comes from walking a racer's coins through the stage lengths that the caller's function
 * supplies. ToPiggyTable computes a current and a last seen rank for each row, and
 * ToPiggyTierTable groups by either of them.
 */
using Tumbrix.Meta.Leaderboards;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>Divides the racers of a leaderboard into stages.</summary>
static class PiggyRaceTables
{
    const int MaxTierPossible = 9999;

    /// <summary>
    /// Subtracts stage lengths until the rest no longer fills a stage. With lengths 10 and 20, 25
    /// coins leave 15 after stage 0, which gives tier 1 and progress 0.75. Exactly 10 coins give
    /// tier 1 with progress 0.
    /// </summary>
    public static int GetPiggyRaceTierIndex(int starsCount, Func<int, int> getTierUpAmount, out float tierProgress)
    {
        long left = starsCount;
        for (int tier = 0; tier < MaxTierPossible - 1; tier++)
        {
            int length = getTierUpAmount(tier);
            if (left < length)
            {
                tierProgress = length == 0 ? 0 : Mathf.Clamp01(left / (float)length);
                return tier;
            }
            left -= length;
        }
        tierProgress = 1;
        return MaxTierPossible - 1;
    }

    public static PiggyRaceLeaderboardTable ToPiggyTable(
        this LeaderboardTable table,
        Func<int, int> getTierUpAmount,
        Func<int, int, bool> isEnoughUpdateFromLastValue
    )
    {
        // The sort is stable, so racers with equal last seen values keep their current order.
        var lastSeenOrder = table.Members.OrderByDescending(row => row.LastSeenStarsValue).ToList();
        return new([.. table.Members.Select(ToMember)], table.PlayerIndex);

        PiggyRaceMember ToMember(LeaderboardItem row, int place) =>
            new(
                row.Avatar,
                row.Nickname,
                place == table.PlayerIndex
                    ? row.StarsCount != row.LastSeenStarsCount
                    : isEnoughUpdateFromLastValue(row.LastSeenStarsCount, row.StarsCount),
                RankOf(place, row.StarsCount),
                RankOf(lastSeenOrder.IndexOf(row), row.LastSeenStarsCount)
            );

        PiggyRaceRank RankOf(int place, int coins) =>
            new(place, GetPiggyRaceTierIndex(coins, getTierUpAmount, out float progress), progress, coins);
    }

    /// <summary>
    /// Tiers 2, 0, 2 give the lists [1], [] and [0, 2], so a stage without racers still has its
    /// entry. Without members there is one empty stage, and the player's tier is 0.
    /// </summary>
    public static PiggyRaceTierTable ToPiggyTierTable(IReadOnlyList<PiggyRaceMember> members, int playerIndex, bool lastSeen)
    {
        int[] tiers = [.. members.Select(member => member.Rank(lastSeen).TierIndex)];
        List<List<int>> byTier = [.. Enumerable.Range(0, tiers.DefaultIfEmpty().Max() + 1).Select(_ => new List<int>())];
        foreach (var (index, tier) in tiers.Index())
            byTier[tier].Add(index);
        return new(byTier, tiers.ElementAtOrDefault(playerIndex));
    }
}
