/*
 * Plays simulated map events from seeds and checks the state against its rules, next to checks of
 * the shipped layout, the refresh price and the march time. A MapVisitor plays a SimulatedMapEvent
 * to its end, and its Watched callback breaks in at seeded moments to save and load the state or
 * to run AssertSound. Written turns the state into JSON, which serves to compare two runs and to
 * show that a load changes nothing. The layout comes from a started game and is kept for the rest
 * of the test.
 */
using Newtonsoft.Json;
using Tumbrix.Autoplay.Maps;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Wallet;
using Xunit.Abstractions;

namespace Tumbrix.Game.Tests.MapEvent;

public sealed class MapSimulationTests(ITestOutputHelper output) : GameTest
{
    /// <summary>
    /// Seeds run from 0 to 99. The last assertion derives its lower limit from this number: Events
    /// / 4 asks for at least 25 finishes in the first seven places.
    /// </summary>
    const int Events = 100;

    MapLayout Layout => field ??= Game.Start().Get<MapViewDatabase>().Layout;

    [Fact]
    public void A_hundred_events_keep_the_rules_and_give_a_regular_visitor_a_fair_chance()
    {
        List<(int Place, int Diamonds, int Level, int Top)> ends = [];
        for (var seed = 0; seed < Events; seed++)
        {
            SimulatedMapEvent map = new(seed, Layout);
            // A stream of its own, seeded like the map, so that a failing seed meets the same
            // interruptions when it is run again.
            RandomStream moments = new(seed);
            MapVisitor visitor = new(map)
            {
                Watched = () =>
                {
                    if (moments.Range(0, 150) == 0)
                        SaveAndLoad(map.State);
                    if (moments.Range(0, 20) == 0)
                        AssertSound(map);
                },
            };
            visitor.PlayToTheEnd();
            // The callback checks only about one call in twenty, so the final state gets a check
            // of its own.
            AssertSound(map);
            ends.Add((map.Place, visitor.Diamonds, map.State.LocalPlayer!.Level, map.State.BotPlayers.Max(bot => bot.Level)));
        }

        var prizes = Game.Get<RemoteConfigsManager>().MapEventRewardConfig.Rewards;
        // Places count from 1 and the array from 0, so place 1 reads prizes[0]. A prize without
        // diamonds enters the average as 0.
        var prizeDiamonds = ends.Average(end =>
            (double)prizes[end.Place - 1].ToSuperNumber().Resources.GetValueOrDefault(InventoryType.Diamond)
        );
        output.WriteLine(
            $"places {string.Join(' ', ends.Select(end => end.Place).Order())}; diamonds {prizeDiamonds:0} + {ends.Average(end => end.Diamonds):0} from mines; level {ends.Average(end => end.Level):0} of {ends.Average(end => end.Top):0}"
        );
        // The first seven of the twenty places are the upper third.
        Assert.InRange(ends.Count(end => end.Place <= 7), Events / 4, Events);
    }

    [Fact]
    public void Who_never_comes_ends_last()
    {
        SimulatedMapEvent map = new(seed: 1, Layout);
        map.StayAwayUntil(map.Finish);

        AssertSound(map);
        Assert.Equal(Layout.Castles.Length, map.Place);
    }

    /// <summary>
    /// The second assertion gives the first its worth: if the seed were ignored, two runs with seed
    /// 5 would still agree.
    /// </summary>
    [Fact]
    public void A_seed_repeats_its_five_days()
    {
        Assert.Equal(Play(seed: 5), Play(seed: 5));
        Assert.NotEqual(Play(seed: 5), Play(seed: 6));

        string Play(int seed)
        {
            SimulatedMapEvent map = new(seed, Layout);
            new MapVisitor(map).PlayToTheEnd();
            return Written(map.State);
        }
    }

    [Fact]
    public void The_shipped_map_has_room_for_what_the_rules_put_on_it()
    {
        // Reading Layout starts the game, so it comes before the configs are fetched from it.
        var layout = Layout;
        var config = Game.Get<RemoteConfigsManager>().MapEventConfig;

        // Only the config's ids are sorted here, so the layout itself has to hold its outposts in
        // ascending order of id.
        Assert.Equal(config.NeutralOutpostsPower.Select(row => row.OutpostId).Order(), layout.Outposts.Select(site => site.Id));
        // A finishing place indexes the prizes, so there have to be as many prizes as castles.
        Assert.Equal(Game.Get<RemoteConfigsManager>().MapEventRewardConfig.Rewards.Length, layout.Castles.Length);
        Assert.Equal(layout.TotalArea, layout.Outposts.Sum(site => site.PolygonArea), tolerance: 1f);
        // Neighbourhood has to be mutual: if outpost A names B, B must name A.
        Assert.All(layout.Outposts, site => Assert.All(site.Neighbours, id => Assert.Contains(site.Id, layout.Outpost(id).Neighbours)));
        // There is room for a pack of ten missions, none further away than a march of four minutes.
        Assert.All(layout.Castles.Where(castle => castle.SuitableForPlayer), castle =>
            Assert.InRange(
                layout.Placeholders.Count(place => MapEventSimulationUtils.CalcDistance(place, castle.PositionOnGrid) <= 20),
                10,
                int.MaxValue
            )
        );
    }

    [Fact]
    public void A_chest_that_came_on_an_older_map_stays_where_it_is_and_later_ones_keep_away()
    {
        SimulatedMapEvent map = new(seed: 1, Layout);
        var chests = map.State.GoldenChestMissions;
        var old = map.Generator.FillWithGoldenChests(1).Single();
        // Moves the chest one cell off its placeholder, as if the layout had changed since it was
        // placed. The chained assignment keeps the new location in former for the last assertion.
        var former = chests[old].Location = new(chests[old].Location.X + 1, chests[old].Location.Y);
        SaveAndLoad(map.State);

        // Asks for more chests than there is room for. One placeholder stays empty because the
        // displaced chest, a cell away, still blocks it.
        Assert.Equal(Layout.GoldenChestPlaceholders.Length - 1, map.Generator.FillWithGoldenChests(100).Count);
        Assert.Equal(former, chests[old].Location);
    }

    /// <summary>
    /// Two purchases give 200 * 2 * 2 = 800 and seven give 200 * 128 = 25,600, where the price
    /// stops rising. A negative count is priced like none.
    /// </summary>
    [Theory]
    [InlineData(0, 200)]
    [InlineData(-3, 200)]
    [InlineData(2, 800)]
    [InlineData(7, 25_600)]
    [InlineData(30, 25_600)]
    public void A_refresh_doubles_its_price_up_to_a_limit(int bought, int diamonds) =>
        Assert.Equal(diamonds, MissionRefreshUtils.GetCurrentRefreshCost(new() { MissionsRefreshStartCost = 200 }, bought));

    /// <summary>
    /// Five and thirty cells both take 6 seconds a cell, but 120 cells take 18 a cell, so the time
    /// can't be worked out from a single speed.
    /// </summary>
    [Theory]
    [InlineData(5, 30)]
    [InlineData(30, 180)]
    [InlineData(120, 2160)]
    public void A_march_takes_its_time_from_the_table_and_past_its_end(int cells, int seconds) =>
        Assert.Equal(
            TimeSpan.FromSeconds(seconds),
            MapEventSimulationUtils.CalcMarchDuration(new Cell(0, 0), new Cell(cells, 0), new MapEventConfig())
        );

    static string Written(MapEventSimulationState state)
    {
        MapEventSimulationData data = new();
        state.FillToData(data);
        return JsonConvert.SerializeObject(data);
    }

    /// <summary>
    /// Loads into the same state object, so the map and its visitor go on with it after the round
    /// trip. The validating update must leave the written form exactly as it was.
    /// </summary>
    static void SaveAndLoad(MapEventSimulationState state)
    {
        var saved = Written(state);
        state.FillFromData(JsonConvert.DeserializeObject<MapEventSimulationData>(saved)!);
        state.Update(validate: true, raiseEvents: false);
        Assert.Equal(saved, Written(state));
    }

    static void AssertSound(SimulatedMapEvent map)
    {
        var state = map.State;
        // Comes first because the sum below looks up each owner in Players and would throw on an
        // unknown id.
        Assert.True(state.Outposts.Values.All(outpost => state.Players.ContainsKey(outpost.OwnerId)), "An outpost has no owner.");
        // Distinct counts a player with several outposts once, since ShareOf already takes the
        // player as a whole.
        Assert.Equal(
            100,
            state.Outposts.Values.Select(outpost => outpost.OwnerId).Distinct().Sum(id => map.ShareOf(state.Players[id])),
            tolerance: 0.1f
        );
        Assert.True(state.Players.Values.All(player => player.Level >= 0 && player.ArmyPower > 0), "A castle is below nothing.");
        Assert.True(state.Marches.Values.All(march => state.GetNodeLocation(march.Destination) is not null), "A march leads nowhere.");
        // A march that is over may stay in the list; one still under way must not have a finish
        // time in the past.
        Assert.True(
            state.Marches.Values.All(march => march.IsOver || state.GetMarchFinishTime(march) >= state.Time),
            "A march is overdue."
        );
        Assert.InRange(state.LocalPlayerSlotMarches.Count, 0, state.LocalPlayer!.MarchSlotCount);
        // Every resource mission that has been started has a march that is on its way or waits to be claimed.
        Assert.Equal(
            state.MissionsData.Missions.Select(mission => mission.NodeId).Order(),
            state
                .LocalPlayerSlotMarches.Where(march => march.DestinationNodeType == NodeType.Resource)
                .Select(march => march.DestinationNodeId)
                .Order()
        );
    }
}
