/*
 * Runs sixty days of play from three start dates and compares the test's own tallies with the
 * analytics events and the final league. Each day plays a tournament, a piggy race step and a
 * league step, in that order, then saves and lets the night pass. The helpers count wins, claims
 * and promotions as they happen, and the closing assertions require one booking for each.
 */
using Tumbrix.Game.Tests.Backend;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Tournament;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Leagues;

/// <summary>
/// A player who comes every day, and joins and claims whatever there is. Now and then the game crashes or a request fails.
/// </summary>
public sealed class SixtyDaysTests : EventTest
{
    const int Days = 60;
    const int CupsADay = 20;

    int tournamentsWon;
    int racesClaimed;
    int promotions;

    [Theory]
    [InlineData(2027, 1, 4)]
    [InlineData(2032, 2, 1)]
    [InlineData(2041, 12, 20)]
    public void Every_event_comes_round_again_and_every_prize_is_booked_once(int year, int month, int day)
    {
        Begin(level: 51, on: new(year, month, day, 9, 0, 0, DateTimeKind.Utc));
        int firstLeague = League.CurrentLeagueIndex;
        for (int today = 0; today < Days; today++)
        {
            // The tournament uses up one hour and the night the other 23, so every round of the
            // loop is one day. Wins fall on days 0, 6, ... 54, which makes 10, the same as Days /
            // 6.
            PlayTournament(wins: today % 6 == 0);
            PlayRace(losesReply: today % 9 == 2);
            PlayLeague();
            // The save has to come before the night, because days 11, 31 and 51 end in a crash
            // while the tallies in this class carry on.
            Game.Get<PlayerDataManager>().HardSaveAllData();
            if (today % 20 == 11)
                Restart(crash: true, after: TimeSpan.FromHours(23));
            else
                Sleep(TimeSpan.FromHours(23));
        }

        Assert.Equal(Days, Count("tournament_start"));
        Assert.Equal(Days / 6, tournamentsWon);
        Assert.Equal(tournamentsWon, Bookings(ItemPlacement.tournament, InventoryType.Diamond));
        // A race lasts two days, and the next one begins a day later.
        Assert.InRange(racesClaimed, Days / 4, Days / 3);
        Assert.Equal(racesClaimed, Count("piggy_race_finish"));
        Assert.Equal(racesClaimed, Bookings(ItemPlacement.piggy_race, InventoryType.Diamond));
        Assert.InRange(promotions, 3, 6);
        Assert.Equal(firstLeague + promotions, League.CurrentLeagueIndex);
        Assert.Equal(promotions, LeagueChests());
    }

    /// <summary>
    /// Counts opened chests from their bookings. A chest may book several items, so within one
    /// sub-placement the item booked most often gives the number: coins once and diamonds once make
    /// 1, but coins twice make 2, which would expose a double payment.
    /// </summary>
    int LeagueChests() =>
        events
            .Where(sent => sent.Name == "item_transaction" && $"{sent.Context["placement"]}" == nameof(ItemPlacement.league_chest))
            .GroupBy(sent => sent.Context["data_sub_placement"])
            .Sum(chest => chest.CountBy(sent => sent.Context["item_name"]).Max(bookings => bookings.Value));

    void PlayTournament(bool wins)
    {
        Assert.True(Tournament.StartTournament());
        Game.Give(wins ? 200 : 0, InventoryType.Star);
        Sleep(TimeSpan.FromHours(1));
        Assert.Equal(TournamentStateType.Over, Tournament.GetCurrentStateType());
        // The tally relies on the callback's verdict and not on the wins argument, so the test
        // also notices a win that is not recognised.
        Tournament.ClaimTournamentReward(default, hasWon => tournamentsWon += hasWon ? 1 : 0);
        if (wins)
            ClosePopups();
    }

    void PlayRace(bool losesReply)
    {
        Race.ForceSyncBackend();
        Driver.Step(6);
        if (Race.IsOver)
        {
            // The fault must be set before the claim sends its request. A day that loses the reply
            // while no race is over injects nothing.
            server.Fail(losesReply ? Fault.ServerError : Fault.None, "POST /v2/piggy_race/end");
            Race.ClaimEventReward();
            racesClaimed++;
            Driver.Step(6);
            Assert.Equal(losesReply ? 1 : 0, Game.TakeErrors().Count);
            MendLine();
        }
        else if (Race.State == PiggyRaceEventState.EventRunningWithoutPlayer)
        {
            Race.TryJoinEvent(PiggyRaceCategory.LOCAL);
            Driver.Step(6);
            Sleep(TimeSpan.FromSeconds(10));
        }
        // Checked apart from the branches above, so that a player who has just joined scores on
        // the same day, as does one who joined the day before.
        if (Race.State == PiggyRaceEventState.PlayerInEvent)
            Game.Give(2000, InventoryType.PiggyCoin);
    }

    void PlayLeague()
    {
        Game.Give(CupsADay, InventoryType.Cup);
        Driver.Step(6);
        if (League.PlayerRankUp is not { IsLeagueUp: true })
            return;
        promotions++;
        Game.Get<LeaguePopupsController>().OpenLevelPopup(autoCloseOnRankUpFinish: true, onClosed: null);
        Driver.Until("LeagueRankUpPopup", seconds: 10);
        // Closes up to three popups in a row, since a promotion can show more than one.
        for (int popup = 0; popup < 3; popup++)
            ClosePopups();
    }
}
