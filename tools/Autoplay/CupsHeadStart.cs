/*
 * Writes three cups for each level below the given one, and the league that they reach, to the
 * wallet, the league record and the chest record, so that all three agree.
 */
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Autoplay;

/// <summary>Gives three cups for each level won. The chests of earlier leagues count as opened.</summary>
sealed class CupsHeadStart : IHeadStart
{
    const int CupsALevel = 3;

    public void Give(PlayerDataManager save, int level)
    {
        var config = RemoteConfigs.GetItemOrDefault<LeaguesConfig>();
        if (!config.IsFeatureEnabled)
            return;
        // The level itself is not yet won: level 11 means 10 wins and 30 cups, level 1 gives 0.
        int cups = CupsALevel * (level - 1);
        int league = config.Tiers.Select(tier => tier.Leaderboard).ToList().GetLeagueIndexByStars(cups);
        save.Get<InventorySuperData>().Set(InventoryType.Cup, cups);
        save.Get<ChampionLeagueData>().Leaderboard = new() { LeagueIndex = league, LastSeenPlayerStars = cups };
        save.Get<FreeChestData>().LastLeagueChestIndex = league;
        save.Save<InventorySuperData>();
        save.Save<ChampionLeagueData>();
        save.Save<FreeChestData>();
    }
}
