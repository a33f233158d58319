/*
 * Checks how the map's panels, arrows, bubbles and toasts share the screen with the map and react
 * to quick or overlapping input. Tests join, place a node at a chosen screen point with Put, then
 * click the node directly or press and release through InputQueue while the Driver steps frames.
 * Short waits are deliberate: they catch the map or a panel in the middle of its glide.
 * JoinBelowTower and JoinAwayFromHome prepare the two recurring scenes, and TapOn makes a tap at a
 * fixed screen point. Results are read from State, from the panels, or from rectangles on the
 * screen.
 */
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Meta.MapEvent.Screens.Indicators;
using Tumbrix.Meta.MapEvent.Screens.OnNodes;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Game.Tests.MapEvent;

public sealed class MapPanelTests : MapTest
{
    MapPlayerInfoPanel CastlePanel => Map.MapPanel.Get<MapPlayerInfoPanel>();
    /// <summary>
    /// Looked up anew at each use, so its rectangle is the current one even while the panel glides.
    /// Single fails if the panel holds no button of that name or several.
    /// </summary>
    Button AttackButton =>
        Map.MapPanel.Get<MapMarchStartPanel>().Object.All<Button>().Single(button => button.Object.Name == "MarchButton");
    List<string> CastleTexts => [.. CastlePanel.Object.All<Text>().Select(text => text.Shown)];

    [Fact]
    public void The_castle_panel_sells_an_upgrade_only_where_it_strengthens_the_player()
    {
        Join();
        Give(InventoryType.MapMetal, 1000);
        Map.OnNodeViewClicked(Map.MapView.Castles[State.LocalPlayerCastle!.Id]);
        Driver.Tap("MapPlayerInfoPanel/UpgradeButton");
        // The first upgrade costs 200 of the 1000 metal and lifts the castle from level 0 to 1.
        Assert.Equal((1, 800), (State.LocalPlayer!.Level, Has(InventoryType.MapMetal)));

        // With a factor of 1 the power no longer grows past the last entry of CastleUpgradePowers,
        // so at that entry's index the panel must show MAX.
        State.Config.CastleUpgradePowerGrowFactor = 1;
        RaiseCastle(State.Config.CastleUpgradePowers.Length - 1);
        Assert.Contains("MAX", CastleTexts);

        // The same panel is reused for a rival straight after the player's own castle, so nothing
        // of the upgrade offer may be left over.
        CastlePanel.RefreshForRival(State, State.BotPlayers[0]);
        Assert.Contains(Localization.GetTranslation("ENEMY_TOWN"), CastleTexts);
        Assert.DoesNotContain(Localization.GetTranslation("UPGRADE"), CastleTexts);
    }

    [Theory]
    [InlineData(25, 25)]
    [InlineData(30, -30)]
    [InlineData(0, 60)]
    public void Far_from_home_every_kind_of_goal_has_an_arrow_and_none_covers_another(float x, float z)
    {
        Join();
        var home = Map.MapView.Castles[State.LocalPlayerCastle!.Id];
        Game.Get<MapCameraController>().MoveToPosition(home.PositionWorld + new Vector3(x, 0, z), duration: 0);
        Driver.Step(3);

        var arrows = Map.MapPanel.IndicatorPanel.Shown.ToList();
        Assert.Contains(arrows, arrow => arrow.NodeView == home);
        Assert.Contains(arrows, arrow => arrow.NodeView.NodeType == NodeType.Battle);
        // Each arrow finds itself at distance 0, so Single fails as soon as a second one lies
        // within 100 pixels.
        Assert.All(arrows, arrow => Assert.Single(arrows, other => Vector2.Distance(arrow.Position, other.Position) < 100));
    }

    [Fact]
    public void A_tap_on_an_arrow_over_a_tower_is_the_towers()
    {
        Join();
        Put(Map.MapView.Castles[State.LocalPlayerCastle!.Id].PositionWorld, new(-700, 960));
        Driver.Step(60);
        NodeView? tapped = null;
        Map.MapView.NodeClicked += node => tapped = node;
        // Looks for an arrow whose position also lies on a node's pick area. Arrows with nothing
        // behind them yield null and are skipped, and First fails if no arrow covers a node.
        var (arrow, tower) = Map
            .MapPanel.IndicatorPanel.Shown.Select(arrow => (arrow, PickArea.SeenAt(arrow.Position)?.Object.Above<NodeView>()))
            .First(pair => pair.Item2 is not null);

        TapOn(arrow.Position);

        Assert.Same(tower, tapped);
    }

    /// <summary>
    /// At x 150, a pin 10 pixels above the tabs is visible and needs no arrow, while 100 pixels
    /// below that edge the tabs hide it. At x 420 and the same height as in the first row it is
    /// hidden by the march slots.
    /// </summary>
    [Theory]
    [InlineData(150, 10, false)]
    [InlineData(150, -100, true)]
    [InlineData(420, 10, true)]
    public void Nothing_points_to_a_place_whose_pin_shows_beside_the_march_slots(float x, float above, bool hasArrow)
    {
        Join();
        Reopen();
        var home = Map.MapView.Castles[State.LocalPlayerCastle!.Id];
        Put(home.PinTop, new(x, MapPanel.CoveredByTabs + above));
        Assert.Equal(hasArrow, Map.MapPanel.IndicatorPanel.Shown.Any(arrow => arrow.NodeView == home));
    }

    [Theory]
    [InlineData(10)]
    [InlineData(16)]
    public void A_castle_that_is_opened_stands_free_under_its_panel(float zoom)
    {
        Join();
        Game.Get<MapCameraController>().ZoomCurrent = zoom;
        Driver.Step();
        var home = Map.MapView.Castles[State.LocalPlayerCastle!.Id];
        Put(home.PositionWorld, new(540, 1300));
        Map.OnNodeViewClicked(home);
        Driver.Wait(1);

        // Screen Y grows upwards, so Min gives the castle's lowest label. It has to lie above the
        // covered strip at the bottom and below the panel, which in turn must fit under the
        // covered strip at the top.
        var label = home.Object.All<Text>().Min(text => Camera.Main!.ToScreen(text.Transform.Position).Y);
        Assert.InRange(label, MapPanel.CoveredBelow, CastlePanel.Box.ScreenRect.Bottom);
        Assert.InRange(CastlePanel.Box.ScreenRect.Top, label, Screen.Height - MapPanel.CoveredAbove);
    }

    [Fact]
    public void A_quick_tap_on_attack_counts_while_the_map_still_glides()
    {
        var tower = JoinBelowTower();
        Map.OnNodeViewClicked(tower);
        Driver.Wait(0.16f);
        // The tap goes to where the button is at this moment, 0.16 seconds into the glide, and has
        // to count although the button moves on before the finger lifts.
        TapOn(AttackButton.Box.ScreenRect.Center);
        Assert.Single(State.LocalPlayerSlotMarches);
    }

    [Theory]
    [InlineData(0.16f)]
    [InlineData(0.3f)]
    public void A_double_click_on_a_tower_attacks_nobody_though_the_button_glides_under_it(float seconds)
    {
        var tower = JoinBelowTower();
        Map.OnNodeViewClicked(tower);
        Driver.Wait(1);
        // The pointer rests where the button comes to a stop, which can be measured only while the
        // panel is open. When the panel opens again, the button glides under the waiting pointer,
        // and the second click must not be taken for an attack.
        InputQueue.Move(AttackButton.Box.ScreenRect.Center);
        Map.MapPanel.CloseAll();
        Driver.Wait(1);

        Map.OnNodeViewClicked(tower);
        Driver.Wait(seconds);
        TapOn(Input.Position);
        Assert.Empty(State.LocalPlayerSlotMarches);
    }

    [Fact]
    public void An_open_panel_no_longer_promises_a_victory_when_a_stronger_rival_has_taken_the_tower()
    {
        var tower = JoinBelowTower();
        Map.OnNodeViewClicked(tower);
        Driver.Expect("You win");
        State.BotPlayers[0].ArmyPower = State.LocalPlayer!.ArmyPower * 2;
        // Hurrying the rival makes it arrive while the panel is still open. With twice the
        // player's power as the new owner, the promise has to change without a new click.
        State.AddMarch(State.BotPlayers[0].Id, tower.Node, State.Time).IsSpedUp = true;

        Driver.Expect("Too strong");
    }

    [Fact]
    public void A_double_click_on_a_tower_opens_its_panel_once()
    {
        var tower = JoinBelowTower();
        Put(tower.PositionWorld, new(540, 700));
        TapOn(new(540, 720));
        Driver.Wait(0.15f);
        InputQueue.Press(new(540, 720));
        Driver.Step(2);
        Assert.True(Map.MapPanel.Get<MapMarchStartPanel>().IsOpened);
    }

    /// <summary>
    /// The rows cover a quick second click, a quick one that is held for 25 frames, and a slower
    /// one after 0.45 seconds.
    /// </summary>
    [Theory]
    [InlineData(0.15f, 4)]
    [InlineData(0.15f, 25)]
    [InlineData(0.45f, 4)]
    public void A_double_click_on_an_arrow_opens_the_panel_of_the_place_that_it_points_to(float seconds, int frames)
    {
        var arrow = JoinAwayFromHome();
        // Both are read before the first tap, because the map then glides towards the camp and the
        // arrow moves or goes away.
        var (place, camp) = (arrow.Position, arrow.NodeView.Id);
        TapOn(place);
        Driver.Wait(seconds);
        TapOn(place, frames);
        Driver.Wait(1);

        Driver.Tap("MarchButton");
        // Marching removes the camp from BattleMissions, so its absence proves that the open panel
        // belonged to the camp the arrow pointed to.
        Assert.DoesNotContain(camp, State.BattleMissions.Keys);
    }

    [Fact]
    public void A_search_finds_a_camp_also_while_the_map_is_still_zooming_out()
    {
        JoinAwayFromHome();
        InputQueue.Wheel(-9);
        // A single frame after nine notches the zoom is still settling, so the search has to move
        // the camera while another movement is in progress.
        Driver.Step();
        Driver.Tap("SearchButton");
        Driver.Wait(1.5f);
        Assert.True(Map.MapPanel.Get<MapBattleStartPanel>().IsOpened);
    }

    [Fact]
    public void A_drag_right_after_a_tap_on_an_arrow_moves_the_map()
    {
        var arrow = JoinAwayFromHome().Position;
        TapOn(arrow);
        Driver.Wait(0.15f);
        InputQueue.Press(arrow);
        InputQueue.Move(arrow + new Vector2(0, 50));
        Driver.Step(2);
        // The first 50 pixels turn the press into a drag. From here on, the map point under the
        // finger is the reference, and it must still be there after another 200 pixels.
        var under = Game.Get<MapCameraController>().ScreenPositionToMapPoint(Input.Position);
        InputQueue.Move(arrow + new Vector2(0, 250));
        Driver.Step(2);
        Assert.Equal(0, Vector3.Distance(under, Game.Get<MapCameraController>().ScreenPositionToMapPoint(Input.Position)), tolerance: 1);
    }

    [Fact]
    public void The_map_stays_under_the_finger_that_holds_it_while_a_panel_opens()
    {
        var tower = JoinBelowTower();
        InputQueue.Press(new(540, 700));
        Driver.Step(2);
        var under = Game.Get<MapCameraController>().ScreenPositionToMapPoint(Input.Position);
        // Opening this panel would normally shift the map to make room for it, but the held finger
        // takes precedence.
        Map.OnNodeViewClicked(tower);
        Driver.Wait(0.5f);
        Assert.Equal(0, Vector3.Distance(under, Game.Get<MapCameraController>().ScreenPositionToMapPoint(Input.Position)), tolerance: 0.1f);
    }

    [Fact]
    public void A_bubble_that_is_opened_while_the_zoom_settles_stays_until_the_wheel_turns_again()
    {
        Join();
        var tower = Map.MapView.Outposts.Values.First();
        State.Outposts[tower.Id].OwnerId = State.LocalPlayer!.Id;
        State.Update(validate: false, raiseEvents: true);
        Put(tower.PositionWorld, new(540, 960));
        InputQueue.Move(new(540, 1000));
        InputQueue.Wheel(3);
        // Six frames after the wheel the zoom is still moving. This remainder must not close the
        // bubble, while the fresh notch further down must.
        Driver.Step(6);
        Map.OnNodeViewClicked(tower);
        Driver.Wait(1);
        Assert.True(Ui.IsShown<MapOutpostNestedPopup>());

        InputQueue.Wheel(-1);
        Driver.Wait(1);
        Assert.False(Ui.IsShown<MapOutpostNestedPopup>());
    }

    [Fact]
    public void A_panel_is_not_opened_under_a_toast()
    {
        Join();
        TinyMessageUtils.ShowTinyMessage(Ui, "Hello", duration: 5);
        Driver.Expect("Hello");
        Map.OnNodeViewClicked(Map.MapView.Castles[State.LocalPlayerCastle!.Id]);
        // The toast would last five seconds, so its absence after 0.3 seconds comes from the panel
        // and not from its time running out.
        Driver.Wait(0.3f);
        Assert.False(Driver.Sees("Hello"));
    }

    [Fact]
    public void A_toast_leaves_the_title_of_an_open_panel_in_sight()
    {
        Join();
        Map.OnNodeViewClicked(Map.MapView.Castles[State.LocalPlayerCastle!.Id]);
        Driver.Wait(0.3f);
        TinyMessageUtils.ShowTinyMessage(Ui, "Hello", duration: 5);

        var toast = Driver.Expect("Hello").Above<Adornment>()!.Object.Box.ScreenRect;
        Assert.False(toast.Overlaps(Driver.Expect("MY CASTLE").Box.ScreenRect));
    }

    [Fact]
    public void The_toasts_of_several_upgrades_leave_the_button_in_sight()
    {
        Join();
        Give(InventoryType.MapMetal, 5000);
        Map.OnNodeViewClicked(Map.MapView.Castles[State.LocalPlayerCastle!.Id]);
        // The wait stands in the loop's step and so follows each tap. At 0.3 seconds apart, the
        // toasts of the five upgrades come close upon one another.
        for (int i = 0; i < 5; i++, Driver.Wait(0.3f))
            Driver.Tap("MapPlayerInfoPanel/UpgradeButton");

        Assert.Empty(FreeRoom.Faults());
    }

    [Fact]
    public void A_toast_leaves_the_cheer_for_an_outpost_in_sight_also_over_a_castle()
    {
        Join();
        Map.MapPanel.ShowOutpostVictory();
        var cheer = Driver.Expect("MAP_OUTPOST_CAPTURED").Box;
        // Puts the castle just under the cheer, so that a toast which avoids the castle could be
        // pushed onto the cheer.
        Put(Map.MapView.Castles[State.LocalPlayerCastle!.Id].PositionWorld, cheer.ScreenRect.Center - new Vector2(0, 30));
        TinyMessageUtils.ShowTinyMessage(Ui, "Hello", duration: 5);

        Assert.False(Driver.Expect("Hello").Above<Adornment>()!.Object.Box.ScreenRect.Overlaps(cheer.ScreenRect));
    }

    [Fact]
    public void A_tap_on_the_next_camp_moves_the_panel_there()
    {
        Join();
        var camps = Map.MapView.Battles.Items.Values.ToList();
        Map.OnNodeViewClicked(camps[0]);
        Driver.Wait(0.5f);
        Map.MapPanel.CloseAll();
        // Two frames later the first panel is still closing, so the second click has to redirect
        // it to the other camp.
        Driver.Step(2);
        Map.OnNodeViewClicked(camps[1]);
        Driver.Wait(0.5f);
        var second = camps[1].Id;

        Driver.Tap("MarchButton");
        Assert.DoesNotContain(second, State.BattleMissions.Keys);
    }

    /// <summary>Puts a tower so high on the screen that the map has to move to make room for the tower's panel.</summary>
    OutpostHoldingNodeView JoinBelowTower()
    {
        Join();
        // The castle is raised first, as the tower is chosen among the outposts with a visible
        // pin.
        RaiseCastle(40);
        var tower = Map.MapView.Outposts.Values.First(view => view.IsPinVisible);
        Put(tower.PositionWorld, new(540, 1400));
        return tower;
    }

    /// <summary>Moves the castle off the screen, and returns an arrow that points to a camp.</summary>
    MapOffScreenNodeIndicator JoinAwayFromHome()
    {
        Join();
        Put(Map.MapView.Castles[State.LocalPlayerCastle!.Id].PositionWorld, new(540, -700));
        // Gives the arrows time to appear and settle, since callers use the returned arrow's
        // position for their taps.
        Driver.Step(30);
        return Map.MapPanel.IndicatorPanel.Shown.First(arrow => arrow.NodeView is BattleMissionNodeView);
    }

    /// <summary>Taps with a finger that stays down for a few frames.</summary>
    void TapOn(Vector2 point, int frames = 4)
    {
        InputQueue.Press(point);
        Driver.Step(frames);
        // Lifts the finger where it was pressed, even if the target has moved meanwhile, and the
        // two further frames let the release be handled before the caller looks at the result.
        InputQueue.Release(point);
        Driver.Step(2);
    }
}
