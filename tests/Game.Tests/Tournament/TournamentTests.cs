/*
 * Plays the tournament from joining to claiming, through its screens as well as through the
 * manager. Most tests call Join for a running tournament with a chosen number of stars and then
 * move time: Sleep while the game runs, Restart with a span to start it again at another time.
 * Afterwards they check State, BotStars, the screens or the diamonds paid. The tournament outlasts
 * 40 minutes but is over after an hour, and the spans in the tests depend on that.
 */
using Tumbrix.Game.Tests.Backend;
using Tumbrix.Game.Tests.Leagues;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Tournament;
using Tumbrix.Meta.Tournament.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Tournament;

public sealed class TournamentTests : EventTest
{
    /// <summary>More stars than any bot can reach.</summary>
    const int WinningStars = 81;
    /// <summary>
    /// Compared with the whole diamond balance, so the tests rely on a player who owns no diamonds
    /// beforehand.
    /// </summary>
    const int Prize = 100;

    TournamentStateType State => Tournament.GetCurrentStateType();
    /// <summary>
    /// There is a table only once a tournament has been joined, so Join has to come first.
    /// </summary>
    int[] BotStars => [.. Tournament.CurrentLeaderboardTable!.Members.Where(row => row.IsBot).Select(row => row.StarsCount)];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_win_claimed_a_month_later_pays_once_even_if_the_game_dies_under_the_chest(bool crashes)
    {
        Join(WinningStars);
        Restart(after: TimeSpan.FromDays(30));
        // A month is far more than the bots need, so each must stand exactly at its target,
        // neither short of it nor past it.
        Assert.All(Tournament.CurrentLeaderboardTable!.Members.Where(row => row.IsBot), bot =>
            Assert.Equal(bot.TargetStarsCount, bot.StarsCount)
        );
        Driver.Tap("TournamentButtonPanel");
        Driver.Tap("TournamentOver/ClaimButton");
        // A second claim right after the button's. The balance and the event count below must
        // still show a single prize.
        Tournament.ClaimTournamentReward(default, null);
        // In the crashing case, the popups stay open, so the game dies while the chest is still on
        // the screen.
        if (!crashes)
            ClosePopups();
        Restart(crashes);
        // One more start, to show that a prize already paid is not paid again from the saved game.
        Restart();

        Assert.Equal(Prize, Game.Balance(InventoryType.Diamond));
        Assert.Equal(1, Count("tournament_win"));
        Assert.Equal(TournamentStateType.Ready, State);
    }

    [Fact]
    public void It_ends_under_its_own_screen_pays_a_loser_nothing_and_returns_at_midnight()
    {
        Join(stars: 1);
        Driver.Tap("TournamentButtonPanel");
        Driver.Expect("TournamentProgress");
        Sleep(TimeSpan.FromHours(1));
        Driver.Expect("#5");
        Driver.Tap("TournamentOver/ClaimButton");
        Driver.Gone("TournamentOver");
        Assert.Equal(0, Game.Balance(InventoryType.Diamond));
        // The old tournament is settled, but a new one may not start before the anticipation timer
        // has run out.
        Assert.False(Tournament.StartTournament());

        Sleep(Tournament.AnticipationTimer.Timer);
        // Goes a little past the end of the timer, so that the button can react to it.
        Driver.Wait(1.5f);
        Driver.Tap("TournamentButtonPanel");
        Driver.Expect("TournamentIntro");
    }

    [Fact]
    public void Ending_in_a_level_it_opens_nothing_and_the_stars_stop()
    {
        Join(stars: 0);
        Game.Play(LevelType.Default);
        Assert.True(Tournament.NeedStarDrop());
        Sleep(TimeSpan.FromHours(1));

        Assert.False(Tournament.NeedStarDrop());
        Assert.Equal(GameState.Playing, Game.State);
        Assert.False(Ui.IsVisible<TournamentOver>());
        // The tournament counts as played although its closing screen was held back by the level.
        Assert.Equal(1, Game.Record<TournamentData>().TournamentGamesPlayed);
    }

    [Fact]
    public void A_clock_set_back_a_year_neither_rewinds_the_bots_nor_keeps_it_running()
    {
        Join(stars: 0);
        Restart(after: TimeSpan.FromMinutes(40));
        int[] before = BotStars;
        Assert.True(before.Sum() > 0);

        // The stars must stay as they were at 40 minutes, although the clock now reads a time
        // before the start.
        Restart(after: TimeSpan.FromDays(-365));
        Driver.Wait(1.1f);
        Assert.Equal(before, BotStars);
        // An hour from here must still end it. Waiting for the clock to reach the old end time
        // would take a year.
        Sleep(TimeSpan.FromHours(1));
        Assert.Equal(TournamentStateType.Over, State);
    }

    [Fact]
    public void A_clock_that_is_hours_ahead_ends_nothing_before_a_server_has_told_the_time()
    {
        Join(stars: 0);
        // Without an answer to this request, the restarted game has only the device's clock, which
        // is two hours ahead and so past the tournament's end.
        server.Fail(Fault.ServerError, "GET /v2/server_time");
        Restart(after: TimeSpan.FromHours(2));
        // The clock is put right before the line is mended, so the server's answer arrives when
        // the time is correct again.
        Clock.Utc -= TimeSpan.FromHours(2);
        MendLine();
        Driver.Wait(4);

        Assert.True(Game.Get<TimeManager>().IsCached);
        Assert.Equal((TournamentStateType.Active, 0), (State, BotStars.Sum()));
    }

    [Fact]
    public void The_side_button_shows_the_players_place_as_soon_as_a_slow_server_has_told_the_time()
    {
        Join(stars: 0);
        server.Fail(Fault.ServerError, "GET /v2/server_time");
        Restart(after: TimeSpan.FromMinutes(30));
        MendLine();
        Driver.Wait(4);

        // After 30 minutes the bots have stars and the player has none, hence the fifth place.
        Assert.Equal("5", Driver.Expect("TournamentButtonPanel/PlaceText").Get<Label>()!.Text);
    }

    [Fact]
    public void The_side_button_follows_the_players_place_and_keeps_its_badge_until_the_prize_is_claimed()
    {
        Join(stars: 0);
        Restart();
        // Reads the label anew at each call, since the place changes during the test.
        string Place() => Driver.Expect("TournamentButtonPanel/PlaceText").Get<Label>()!.Text;
        Assert.Equal("1", Place());

        Sleep(TimeSpan.FromMinutes(30));
        // Gives the button a little more than a minute to show the new place.
        Driver.Wait(61);
        Assert.Equal("5", Place());

        Game.Give(WinningStars, InventoryType.Star);
        // No wait here: the player's own stars must move the place at once, unlike those of the
        // bots.
        Assert.Equal("1", Place());
        Driver.Expect("TournamentButtonPanel/Badge");

        Sleep(TimeSpan.FromMinutes(30));
        Driver.Tap("TournamentButtonPanel");
        // Closed without claiming, so the badge has to remain.
        Driver.Tap("TournamentOver/CloseButton");
        Driver.Gone("TournamentOver");
        Driver.Expect("TournamentButtonPanel/Badge");
    }

    [Fact]
    public void A_table_too_small_for_the_statistics_can_still_be_claimed()
    {
        // Two members leave no fourth bot, yet the win event carries a field for one. It must then
        // report 0 instead of failing the claim.
        Game.With<TournamentsConfig>(config => config.TournamentMembers = 2);
        Game.With<TournamentsConfig>(config => config.LevelDependentPresets = [new()]);
        Join(WinningStars);
        Sleep(TimeSpan.FromHours(1));
        Tournament.ClaimTournamentReward(default, null);
        ClosePopups();

        Assert.Equal(Prize, Game.Balance(InventoryType.Diamond));
        // The interpolation turns the value into text, so the comparison does not depend on its
        // numeric type.
        Assert.Equal("0", $"{events.Single(sent => sent.Name == "tournament_win").Context["fourth_bot_max_stars"]}");
    }

    /// <summary>
    /// Level 30 is the first of its band: 29 still gets the bots with 80, 30 those with 75. A level
    /// far beyond the last band keeps the last band's bots.
    /// </summary>
    [Theory]
    [InlineData(29, 80)]
    [InlineData(30, 75)]
    [InlineData(5000, 70)]
    public void The_bots_are_those_of_the_last_level_reached(int level, float fastest) =>
        Assert.Equal(fastest, new TournamentsConfig().PresetsAt(level)[^1].MaxStarsPerHour);

    /// <summary>
    /// Checks that the start succeeded before giving the stars, so a test fails here and not later
    /// with a puzzling place or balance.
    /// </summary>
    void Join(int stars)
    {
        Begin(level: 16);
        Assert.True(Tournament.StartTournament());
        Game.Give(stars, InventoryType.Star);
    }
}
