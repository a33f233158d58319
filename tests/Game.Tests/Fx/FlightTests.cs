/*
 * Checks how won resources burst into pieces and fly to their counter in the HUD. The tests start
 * a flight through Flights, wait, and then inspect the transforms under the BurstFx canvas, which
 * InTheAir and Pieces read afresh at each use. Completion callbacks add to a local counter, so a
 * callback that is missing or runs twice shows up as a wrong number. Lid and Reward are small
 * helpers that supply a covering control and a reward to fly.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Flights;
using Tumbrix.Gameplay.Fx.Markers;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Game.Tests.Fx;

public sealed class FlightTests : GameTest
{
    public FlightTests() => Game.Start();

    BurstEffectManager Flights => Game.Get<BurstEffectManager>();

    /// <summary>
    /// Single throws unless exactly one canvas has this name, and the flying objects are the
    /// children of its first child.
    /// </summary>
    static IReadOnlyList<Transform> InTheAir =>
        Scene.All<Canvas>().Single(canvas => canvas.Object.Name == "BurstFx").Transform.Children[0].Children;
    /// <summary>
    /// Children that carry an FxObject are effects that accompany the flight, so they are left out
    /// of the count.
    /// </summary>
    static List<Transform> Pieces => [.. InTheAir.Where(each => each.Object.Get<FxObject>() is null)];

    [Fact]
    public void A_flight_reaches_its_counter_and_ends_once_even_while_time_stands_still()
    {
        Game.Get<InventoryHudController>().ShowPanels(InventoryHudType.Diamond);
        Driver.Wait(0.5f);
        // With the scale at zero a flight can only advance on unscaled time.
        Time.Scale = 0;
        // The count is cut to whole pieces and limited: 3.7 gives 3, 40 gives 16, and 0.5 gives
        // none. In the last case no flight is returned and the callback does not run, which is why
        // the expected number of ends is the smaller of pieces and 1.
        foreach (var (count, pieces) in new[] { (3.7, 3), (40, 16), (0.5, 0) })
        {
            int ends = 0;
            var flight = Flights.SendResourcesByTypeToInventory(InventoryType.Diamond, default, count, () => ends++);
            Assert.Equal((pieces, pieces > 0), (Pieces.Count, flight is not null));

            Driver.Wait(0.5f);
            var counter = Game.Get<InventoryHudController>().DiamondsTransform.Position;
            Assert.All(InTheAir, each => Assert.True(Vector3.Distance(each.Position, counter) < 0.5f));

            Driver.Wait(1.1f);
            Assert.Equal((Math.Min(pieces, 1), 0), (ends, InTheAir.Count));
        }
    }

    [Theory]
    [InlineData(InventoryType.Diamond)]
    [InlineData(InventoryType.ShardWeaponDefault)]
    public void Behind_a_popup_that_hides_the_counter_the_pieces_stay_where_they_were_won(InventoryType type)
    {
        var ui = Game.Get<IUiManager>();
        Game.Get<InventoryHudController>().ShowPanels(InventoryHudType.Diamond);
        ui.OpenSync<NavBarPanel>();
        // Each type gets a popup of its own, and the same outcome is expected: half a second later
        // the pieces are still within 0.5 of their start.
        if (type == InventoryType.Diamond)
            ui.OpenSync<OpenChestPopupNoHud>(new OpenChestPopupProperties(ChestType.BossChest, default, null));
        else
            ui.OpenSync<ShopInGamePopup>(new ShopInGamePopupProperties(ShopSection.Shards, instant: true, previousScreen: ""));
        Driver.Wait(0.5f);

        Flights.SendResourcesByTypeToInventory(type, default, 3);
        Driver.Wait(0.5f);

        Assert.All(Pieces, piece => Assert.True(Vector3.Distance(piece.Position, default) < 0.5f));
    }

    [Fact]
    public void A_control_over_the_counter_is_a_fault_of_the_flight()
    {
        var hud = Game.Get<InventoryHudController>();
        hud.ShowPanels(InventoryHudType.Diamond);
        Driver.Wait(0.5f);
        var counter = hud.DiamondsTransform;
        // Null means that nothing is in the way. This is checked first, so that the name found
        // later can only come from the lid.
        Assert.Null(FreeRoom.FaultOfFlight(counter.Object));

        var lid = Views.Make<Lid>(Game.Get<IUiManager>().MainCanvas.Transform).Free();
        lid.Transform.Position = counter.Position;
        Driver.Step();

        Assert.Equal("Cross", FreeRoom.FaultOfFlight(counter.Object));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void No_more_diamonds_fly_than_were_won(int count)
    {
        Flights.SendResourcesByTypeToInventory(InventoryType.Diamond, default, count);

        Driver.Wait(0.35f);

        // The icons are drawn by a single trail, so they are summed from its lists and not counted
        // as objects.
        Assert.Equal(count, Scene.All<FxUITrailWithIcon>().Single().Icons.Sum(icons => icons.Count));
    }

    [Fact]
    public void Every_currency_of_the_database_bursts_and_flies_and_several_rewards_end_once()
    {
        Flights.DoBurstEffect(default, 200, InventoryType.Vuvarur);
        Assert.Equal(75, Pieces.Count);

        int ends = 0;
        var from = new SceneObject("Icon").Transform;
        // Adds 10 where the other callback adds 1, so the final value of 1 proves that the chest
        // alone never reported an end and that the many rewards together reported just one.
        Flights.AnimateResourcesToHud([new Reward(InventoryType.Chest, from)], () => ends += 10);
        Flights.AnimateResourcesToHud(
            Game.Get<BurstEffectPoolDatabase>().Entries.Select(entry => new Reward(entry.InventoryType, from)),
            () => ends++
        );
        Driver.Wait(1.6f);

        Assert.Equal((1, 0), (ends, InTheAir.Count));
    }

    [Theory]
    [InlineData(9, 9, 1)]
    [InlineData(30, 16, 2)]
    [InlineData(500, 44, 3)]
    [InlineData(1_000_000, 75, 1)]
    public void A_burst_of_coins_shows_its_amount_in_larger_and_smaller_ones(int amount, int pieces, int faces)
    {
        Flights.DoBurstEffect(default, amount, InventoryType.Coin);

        Assert.Equal((pieces, faces), (Pieces.Count, Pieces.DistinctBy(piece => piece.Object.Get<Image>()!.Sprite).Count()));
    }

    /// <summary>
    /// Its only control is named Cross, and that is the name the fault check has to report.
    /// </summary>
    sealed class Lid : View
    {
        protected override Element Sketch() => IconPush(Quit, "ui/close").Named("Cross");
    }

    sealed record Reward(InventoryType CurrentInventoryType, Transform ResourceTransform) : IFlyingReward
    {
        public SuperNumber CurrentRewardCount => 2;
    }
}
