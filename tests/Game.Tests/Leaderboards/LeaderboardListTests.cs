/*
 * Shows the real leaderboard list on a canvas of its own and checks its recycled row views while
 * it scrolls and while a climb plays. The constructor starts the game, copies the list's template,
 * fills it with 100 sample rows and steps two frames so that the rows exist. The tests then read
 * the places that the row views display, not the data behind them.
 */
using System.Globalization;
using Tumbrix.Meta.Leaderboards.Screens;

namespace Tumbrix.Game.Tests.Leaderboards;

public sealed class LeaderboardListTests : GameTest
{
    readonly LeaderboardListView list;

    public LeaderboardListTests()
    {
        Game.Start();
        // The height of 1,100 decides how many rows fit, and with it the range of views allowed in
        // the scrolling test.
        list = Views.TemplateOf<LeaderboardListView>().Copy(new SceneObject("Wall").Add<Canvas>().Transform).Sized(860, 1100);
        list.SetMembers(SampleTables.Of(rows: 100, playerIndex: 60));
        Driver.Step(2);
    }

    /// <summary>
    /// The first text of a row is its place. Parsing throws if a row shows anything but a plain
    /// number there.
    /// </summary>
    int[] Places => [.. list.SpawnedItems.Select(row => int.Parse(row.Object.All<Text>().First().Shown, CultureInfo.InvariantCulture))];

    [Fact]
    public void A_hundred_rows_need_a_screenful_of_views_and_the_players_never_leaves_the_screen()
    {
        var scroller = list.Object.Below<ScrollView>()!;
        for (float offset = 0; offset < scroller.MaxOffset; offset += 300)
        {
            scroller.Offset = offset;
            Driver.Step();
            // Index 60 is far outside the visible rows at most offsets, so the list has to hold
            // the player's row at its edge.
            Assert.InRange(list.Box.FromWorld(list.PlayerItem.Box.WorldCenter).Y, 0, list.Box.Rect.Height);
        }
        // Eight rows fit into the list. A few more are kept ready above and below.
        Assert.InRange(list.Object.All<LeaderboardItemView>(inactive: true).Count(), 9, 13);
    }

    [Fact]
    public void In_a_climb_no_place_shows_twice_and_the_row_lands_on_its_new_one()
    {
        bool isOver = false;
        list.PlayRankUpAnimation(previousIndex: 64, previousStars: 36, currentStars: 40, onFinish: () => isOver = true);
        Assert.Equal("65", list.PlayerItem.Object.All<Text>().First().Shown);
        // A place shown twice also ends the wait, but with isOver still false, so the next
        // assertion fails. The index counts from zero: 64 is shown as 65, and the row lands on 61.
        Driver.Until(() => Places.Distinct().Count() != Places.Length || isOver, seconds: 3);

        Assert.True(isOver);
        Assert.Equal(Enumerable.Range(Places[0], Places.Length), Places);
        Assert.Equal("61", list.PlayerItem.Object.All<Text>().First().Shown);
    }
}
