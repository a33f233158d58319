using Tumbrix.Meta.Leagues;

namespace Tumbrix.Player.Days;

/// <summary>A league table that opened by itself.</summary>
/// <param name="Level">The level that the menu offers next; after a defeat, the one that was lost.</param>
/// <param name="Games">The games played until then, including lost ones.</param>
sealed record TableOpening(int Level, long Games, bool IsAfterWin, bool IsPromotion);

/// <summary>Notes when the league's table opens by itself. That should be rare in the first levels, and very rare after a defeat.</summary>
sealed class LeagueTables(Run run)
{
    const string Table = "LeaguePopup";
    const int FirstLevels = 30;

    public void Watch() => Get<IUiManager>().AddEventForAllElements(UIElementEvent.Opening, screen => Note(screen.Object.Name == Table));

    public static IEnumerable<Verdict> Judge(List<Run> runs)
    {
        var climbs = runs.ConvertAll(Climbs);
        yield return new(
            "league table: after level 1",
            climbs.Sum(tables => tables.Count(it => it is { Level: 2, IsAfterWin: true })),
            0,
            0
        );
        yield return new(
            "league table: games between two, at the least",
            climbs.Min(tables =>
                tables.Zip(tables.Skip(1), (one, next) => (double)(next.Games - one.Games)).DefaultIfEmpty(FirstLevels).Min()
            ),
            3,
            FirstLevels
        );
        yield return Verdict.Of("league table: after a lost level, %", runs, AfterDefeats, (0, 10));
    }

    static List<TableOpening> Climbs(Run run) => run.Tables.FindAll(it => it.Level <= FirstLevels && !it.IsPromotion);

    static double AfterDefeats(IReadOnlyList<Run> runs)
    {
        int defeats = runs.Sum(run => run.Levels.Where(it => it.Level <= FirstLevels).Sum(it => it.Tries - 1));
        return 100.0 * runs.Sum(run => Climbs(run).Count(it => !it.IsAfterWin)) / Math.Max(1, defeats);
    }

    void Note(bool isTable)
    {
        if (isTable)
            run.Tables.Add(
                new(
                    Day.Level,
                    Get<StatManager>().GetStat(StatType.GamesPlayed),
                    IsAfterWin: Get<GameStateManager>().ActiveState == GameState.LevelComplete,
                    IsPromotion: Get<PlayerDataManager>().Get<ChampionLeagueData>().Leaderboard.IsLeagueRankUpPending
                )
            );
    }

    static T Get<T>() => ProjectContext.Container.Get<T>();
}
