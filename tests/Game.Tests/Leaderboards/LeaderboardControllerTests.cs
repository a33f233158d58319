/*
 * Runs LeaderboardController without the game, on a star count that lives in a field of the
 * fixture. A test sets stars or a progress value, calls RefreshLeague and reads
 * CurrentLeagueTable, which doesn't follow such changes until that call. Ladder builds the tiers
 * from the league configuration, and Event builds a single endless tier whose bots follow a
 * progress mode. Both go through Board, which hands the controller a getter and a setter for the
 * field.
 */
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leagues;

namespace Tumbrix.Game.Tests.Leaderboards;

/// <summary>Tests the leaderboard of bots, including the modes that no feature uses yet.</summary>
public sealed class LeaderboardControllerTests
{
    readonly LeaderboardData data = new();
    /// <summary>
    /// The participant test depends on the order of the bot avatars: index 2 is "c", and index 99
    /// lies outside the list.
    /// </summary>
    readonly LeagueProfileAttributesDatabase looks = new()
    {
        PlayerAvatars = ["a"],
        BotAvatars = ["a", "b", "c"],
        Flags = ["f"],
    };
    /// <summary>
    /// The controller reads this at each refresh and can also write it, so a test may find another
    /// value here than it has set.
    /// </summary>
    int stars;

    public LeaderboardControllerTests() => App.Reset();

    [Fact]
    public void A_climb_through_all_ten_tiers_keeps_the_table_in_order_and_announces_each_promotion()
    {
        var board = Ladder();
        int promotions = 0;
        // The step grows with the count: 1 star at the start, 5 at 100 and 161 at 4,000. Low tiers
        // are thus climbed in fine steps, while the loop stays short.
        for (; stars < 4500; stars += 1 + stars / 25)
        {
            Clock.Utc += TimeSpan.FromMinutes(10);
            board.RefreshLeague(skipBotsRankUp: false);
            var table = board.CurrentLeagueTable;
            Assert.Equal(table.Members.OrderByDescending(row => row.StarsCount), table.Members);
            Assert.Equal(stars, table.PlayerMember.StarsCount);
            Assert.InRange(table.TopPlace, 0, board.CurrentLeagueInfo.MembersCount);
            Assert.InRange(table.Members.Count, 2, 101);
            promotions += board.RankUpInfo is { IsLeagueUp: true } ? 1 : 0;
            // Marking the place as seen clears the promotion. Without it, the next round could
            // count the same one again.
            board.SetPlayerPlaceSeen(force: false);
            Assert.Null(board.RankUpInfo);
        }
        // Ten tiers have nine borders between them.
        Assert.Equal(9, promotions);

        // The refresh raises the field itself from 10 to 2,000 through the setter.
        stars = 10;
        board.RefreshLeague(skipBotsRankUp: false);
        // The player stays in the top tier, which begins at 2,000 stars.
        Assert.Equal(2000, stars);
    }

    /// <summary>
    /// 120 lies 40 percent of the way from 100 to 150, so about 60 percent of the 300 members, or
    /// 180, rank ahead.
    /// </summary>
    [Fact]
    public void A_place_is_estimated_from_the_stars() => Assert.Equal(179, new TierScale(Min: 100, Max: 150, Members: 300).PlaceOf(120));

    [Fact]
    public void In_an_event_bots_start_level_run_to_their_targets_and_never_lose_stars()
    {
        var board = Event(members: 5);
        float progress = 0;
        // The curve ends at 1.5, which would be 30 stars for a target of 20, so the bots must stop
        // at their targets. The later drop of progress to 0.1 checks that they keep what they
        // have.
        board.SetTargetProgressMode(new(DurationHours: 2, [Curve.Linear((0, 0), (1, 1.5f))]), () => progress);
        board.RefreshLeague(skipBotsRankUp: false);
        Assert.Equal([0, 0, 0, 0, 0], Stars(board));
        // With equal stars the player comes first. The same rule puts the player at the top later,
        // with 20 stars against four bots with 20.
        Assert.Equal(0, board.CurrentLeagueTable.PlayerIndex);

        foreach (float next in (float[])[1, 0.1f])
        {
            progress = next;
            board.RefreshLeague(skipBotsRankUp: false);
            // Each bot's target is ten stars an hour for two hours.
            Assert.Equal([20, 20, 20, 20, 0], Stars(board));
        }
        stars = 20;
        board.RefreshLeague(skipBotsRankUp: true);
        Assert.Equal(0, board.CurrentLeagueTable.PlayerIndex);
        // The previous index is the last place of five, where the player stood before the bots
        // were caught.
        Assert.Equal(4, board.RankUpInfo!.PreviousPlayerIndex);
    }

    [Fact]
    public void Noisy_bots_keep_their_daily_pace_on_average()
    {
        // 240 points a day make 480 in 48 hours, and the average may be off by 50. The player has
        // no stars and therefore comes last, so SkipLast leaves the 49 bots. The count of distinct
        // results shows that the noise differs from bot to bot.
        var board = Event(members: 50);
        float hours = 0;
        board.SetMCProgressMode(new(AveragePointsPerDay: 240, BotSpeedMean100: 100, BotSpeedDeviation100: 20), () => hours);
        board.RefreshLeague(skipBotsRankUp: false);
        hours = 48;
        board.RefreshLeague(skipBotsRankUp: false);

        Assert.InRange(Stars(board).SkipLast(1).Average(), 430, 530);
        Assert.True(Stars(board).Distinct().Count() > 30);
    }

    [Fact]
    public void A_real_participant_takes_a_bots_seat_and_is_updated_in_place()
    {
        var board = Event(members: 3);
        board.RefreshLeague(skipBotsRankUp: true);
        board.AddOrUpdateParticipant("ann", "Ann", 5, avatarIndex: 2, flagIndex: 0);
        // The same id must overwrite the 5 with 9. As a second entry, the old 5 would take the
        // place of the 0 in the expected table.
        board.AddOrUpdateParticipant("ann", "Ann", 9, avatarIndex: 99, flagIndex: 0);
        board.AddOrUpdateParticipant("me", "Me", 7, avatarIndex: 0, flagIndex: 0);
        board.RefreshLeague(skipBotsRankUp: true);

        Assert.Equal([9, 7, 0], Stars(board));
        Assert.Equal("c", board.CurrentLeagueTable.Members[0].Avatar);
    }

    [Fact]
    public void A_table_of_one_has_only_the_player()
    {
        // The smallest table has no seat for a bot, so filling and sorting must cope with none.
        var board = Board([new() { MaxStarsCount = 10, MembersCount = 1 }]);
        board.RefreshLeague(skipBotsRankUp: false);
        Assert.Equal([0], Stars(board));
    }

    [Theory]
    [InlineData(0.3f, 0)]
    [InlineData(0.6f, 4)]
    [InlineData(0.95f, 90)]
    public void The_higher_an_idle_player_stands_the_faster_the_slide(float height, float placesAnHour)
    {
        // The speed is interpolated between neighbouring steps. A height of 0.6 is two fifths of
        // the way from 0.5 to 0.75, so the speed is two fifths of the way from 0 to 10, which is
        // 4. Below the first step it is that step's 0.
        var steps = new[] { (0.5f, 0), (0.75f, 10), (0.9f, 50), (0.95f, 90), (1, 150) }.Select(step => new DegradationStepSettings
        {
            MaxLeagueProgress = step.Item1,
            MaxPlaceDegradationPerHour = step.Item2,
        });
        Assert.Equal(placesAnHour, BotProgress.GetDegradationSpeedByLeagueProgress(height, steps), tolerance: 0.01f);
    }

    [Theory]
    [InlineData(7.9f, 7)]
    [InlineData(float.PositiveInfinity, int.MinValue)]
    public void Stars_are_rounded_down_and_endless_ones_rank_last(float value, int whole) =>
        Assert.Equal(whole, LeaderboardUtils.WholeStars(value));

    static int[] Stars(LeaderboardController board) => [.. board.CurrentLeagueTable.Members.Select(row => row.StarsCount)];

    /// <summary>
    /// Uses the real tiers, so a change to LeaguesConfig can break the expected nine promotions and
    /// the 2,000 stars of the top tier.
    /// </summary>
    LeaderboardController Ladder() => Board([.. new LeaguesConfig().Tiers.Select(tier => tier.Leaderboard)]);

    /// <summary>
    /// The endless maximum leaves no next tier to climb to. The bots' preset decides their targets,
    /// so the 20 stars in the target test change with it.
    /// </summary>
    LeaderboardController Event(int members)
    {
        var board = Board([
            new()
            {
                MaxStarsCount = LeaderboardSettings.Endless,
                MembersCount = members,
                BotPresets = [new(1, 10, 10)],
            },
        ]);
        board.SetupForEvent(maxBotNicknameLength: 6);
        return board;
    }

    /// <summary>
    /// The lambdas capture the field and not its value, so a test can change stars after the board
    /// is built.
    /// </summary>
    LeaderboardController Board(LeaderboardSettings[] tiers) =>
        new(() => stars, value => stars = value, new() { Id = "me" }, data, () => { }, looks, new TimeManager(), tiers);
}
