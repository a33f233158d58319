/*
 * Keeps the race's leaderboard in step with the backend's racers and the player's piggy coins, and
 * converts it into a table of stages. Load has to come first: it creates the controller, which
 * Admit uses without a check and without which Table is null. Load and Admit build the table at
 * once, while Refresh and SetSeen only drop the cached one, so that the next read of Table builds
 * it again.
 */
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Leagues.Server;
using Tumbrix.Meta.PiggyRace.Server;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>Builds the race's table from the backend's racers and the player's piggy coins.</summary>
sealed class PiggyRaceStandings
{
    const int LongestBotName = 10;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly LeagueProfileAttributesDatabase leagueProfileAttributesDatabase = null!;

    LeaderboardController? controller;
    PiggyRaceLeaderboardTable? table;
    /// <summary>
    /// True while Admit adds racers. A Refresh that arrives in that time leaves the cached table
    /// alone.
    /// </summary>
    bool isAdmitting;

    /// <summary>After new coins, the table is rebuilt only when it is read, because a player collects many coins during a level.</summary>
    public PiggyRaceLeaderboardTable? Table => controller is null ? null : table ??= Build(controller);
    public int Coins => (int)inventoryManager.Get(InventoryType.PiggyCoin);
    public string? PlayerId => controller?.PlayerProfile.Id;
    public PiggyRacePrizes Prizes => new(remoteConfigsManager.PiggyRaceConfig, Data.Category);

    ServerPiggyRaceData Data => playerDataManager.Get<ServerPiggyRaceData>();

    /// <summary>Loads the saved leaderboard.</summary>
    public void Load()
    {
        var group = new LeaderboardSettings
        {
            MaxStarsCount = LeaderboardSettings.Endless,
            MembersCount = PiggyRaceBackendManager.MostRacers,
            BotPresets = remoteConfigsManager.PiggyRaceConfig.Presets,
        };
        controller = new(
            () => Coins,
            coins => inventoryManager.Set(InventoryType.PiggyCoin, coins),
            playerDataManager.Get<ChampionLeagueData>().PlayerProfile,
            Data.Leaderboard,
            () => playerDataManager.Save<ServerPiggyRaceData>(),
            leagueProfileAttributesDatabase,
            timeManager,
            [group]
        );
        controller.SetupForEvent(LongestBotName);
        // The delegate stays bound to the prizes object made here. A later change of category does
        // not matter to it, because the step depends on the stage lengths and not on the
        // multiplier.
        controller.IsEnoughUpdateFromLastValue = Prizes.IsEnoughUpdateFromPreviousStars;
        controller.AutoFillLocalBots = false;
        table = Build(controller);
    }

    public void Refresh()
    {
        if (!isAdmitting)
            table = null;
    }

    /// <summary>Updates the leaderboard. Racers who are missing from the list are removed, unless the list is empty.</summary>
    public void Admit(IReadOnlyList<PlayerData> racers)
    {
        if (racers.Count > 0)
            Data.Leaderboard.RemoveMembers(member => racers.All(racer => racer.UserId != member.Profile.Id));
        // Set before the loop so that the table is not dropped for each racer. The single Build at
        // the end covers them all.
        isAdmitting = true;
        foreach (var racer in racers)
            controller!.AddOrUpdateParticipant(
                racer.UserId!,
                racer.DisplayName ?? "",
                racer.Points,
                racer.AvatarIndex ?? -1,
                racer.AvatarIndex ?? -1
            );
        isAdmitting = false;
        // Counted after the loop, when all racers are in, and before Build makes the table.
        Data.Leaderboard.PlayerPlace = Data.Leaderboard.UpperBots.Count;
        table = Build(controller!);
    }

    public void SetSeen(bool force)
    {
        controller?.SetPlayerPlaceSeen(force);
        Refresh();
    }

    PiggyRaceLeaderboardTable Build(LeaderboardController from)
    {
        // The refresh comes before the league table is read, so that the conversion works on
        // up-to-date rows.
        from.RefreshLeague(skipBotsRankUp: false);
        var prizes = Prizes;
        return from.CurrentLeagueTable.ToPiggyTable(prizes.GetPiggyCoinsForTier, prizes.IsEnoughUpdateFromPreviousStars);
    }
}
