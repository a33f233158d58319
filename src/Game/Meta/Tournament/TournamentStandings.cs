/*
 * Sets up the leaderboard of the tournament as a single group and keeps the controller that runs
 * it. Build must run before Controller or BotsMaxStars is used. The player's score is not stored
 * here: it is the Star balance in the inventory, which the controller reads and writes through the
 * two delegates that Build gives it.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Tournament;

/// <summary>The table of the running tournament, in which the player competes with bots.</summary>
sealed class TournamentStandings
{
    const string CurvesAddress = "Data/Leagues/LeaderboardBotProgressTournament";
    const int LongestBotName = 6;
    const int ReportedBots = 4;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LeagueProfileAttributesDatabase leagueProfileAttributesDatabase = null!;

    readonly LeaderboardBotProgressDatabase curves = ContentData.Load<LeaderboardBotProgressDatabase>(CurvesAddress);

    public LeaderboardController? Controller { get; private set; }
    public int Stars => (int)inventoryManager.Get(InventoryType.Star);

    /// <param name="progress">From 0 at the start to 1 at the end.</param>
    public void Build(TournamentsConfig config, Func<float> progress)
    {
        // At least one member is kept even if the config says 0. The presets are picked by the
        // player's level at this moment, so a later level-up changes nothing until the next Build.
        var group = new LeaderboardSettings
        {
            MaxStarsCount = LeaderboardSettings.Endless,
            MembersCount = Math.Max(1, config.TournamentMembers),
            BotPresets = config.PresetsAt(levelManager.LevelNumber),
        };
        Controller = new(
            () => Stars,
            stars => inventoryManager.Set(InventoryType.Star, stars),
            playerDataManager.Get<ChampionLeagueData>().PlayerProfile,
            playerDataManager.Get<TournamentData>().Leaderboard,
            () => playerDataManager.Save<TournamentData>(),
            leagueProfileAttributesDatabase,
            timeManager,
            [group]
        );
        Controller.SetTargetProgressMode(new(config.TournamentDurationInHours, curves.Curves), progress);
        Controller.SetupForEvent(LongestBotName);
    }

    /// <summary>The stars per hour that analytics gets for each bot. The bot's real pace may be different.</summary>
    public IEnumerable<int> BotsMaxStars()
    {
        // A preset index outside the list counts as 0. The four zeros at the end let a reader take
        // four values even with fewer bots: two bots give two paces and then 0, 0, 0, 0.
        var presets = Controller!.CurrentLeagueInfo.BotPresets;
        return Controller
            .CurrentLeagueTable.Members.Where(row => row.IsBot)
            .Select(bot => (int)(presets.ElementAtOrDefault(bot.BotPreset)?.MaxStarsPerHour ?? 0))
            .Concat(new int[ReportedBots]);
    }
}
