/*
 * Plays levels on a breakable bridge and checks its damage, repair, revive and collapse, along
 * with the hints, upgrade lesson and health bar around it. Most tests call Play, wear the bridge
 * down with Hit, and then revive, give up or go on through the game's own states. Configuration is
 * changed before Play, so that the level starts with it. AssertWhole is the common proof that a
 * new level begins with the bridge and cannon back in place.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Modes.Bridge.Looks;
using Tumbrix.Gameplay.Modes.Bridge.Screens;
using Tumbrix.Gameplay.Surroundings;
using Tumbrix.Gameplay.Surroundings.Parallax;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Refunds;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Upgrades.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Bridge;

public sealed class BridgeTests : GameTest
{
    const int Full = 1000;

    /// <summary>
    /// Both health formulas get the same 1000, so the numbers in the tests hold with the defence
    /// enabled or disabled.
    /// </summary>
    public BridgeTests() =>
        Game.With<BridgeDefenceConfig>(c => c.HealthFormula = $"{Full}")
            .With<DestroyableFloorConfig>(c =>
            {
                c.IntroCount = 0;
                c.FloorHpFormula = $"{Full}";
                c.RestoreFloorHpOnRevive = 0.3f;
                c.RestoreFloorImmortalityDuration = 1;
            });

    /// <summary>
    /// Looked up on each use, so that a test which starts another level reads the floor that is
    /// current then.
    /// </summary>
    FloorController Floor => Game.Get<DestroyableFloorController>().Floor!;
    CannonController Cannon => Game.Get<CannonManager>().GetMainCannon()!;
    bool HasFloor => Game.Get<EnvironmentCollidersController>().BounceOnFloor;
    long Collapses => Game.Get<StatManager>().GetStat(StatType.FloorDestroyedCounterOnCurrentLevel);

    [Fact]
    public void A_ball_that_lands_takes_its_value_off_the_bridge()
    {
        Play();
        long? value = null;
        // Only the first landing is kept, so a later one cannot replace the value that the loss of
        // health is compared with.
        Game.Signal<BallGroundHitSignal>().AddListener((ball, _) => value ??= ball.Model.Value);
        Driver.Until(() => value is not null, seconds: 20);

        Assert.InRange(value!.Value, 1, Full);
        Assert.Equal(Full - value.Value, Floor.Health);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_revive_mends_a_share_and_spares_the_bridge_for_a_while(bool isParallax)
    {
        Game.With<ParallaxEnvironmentConfig>(c => c.IsEnabled = c.NewBridgeHealthBar = isParallax);
        Play();
        Hit(Full + 5);
        Assert.Equal(GameState.SecondChance, Game.State);
        Assert.Equal(LevelEndReason.Lava, Levels.Model!.LevelEndReason);
        Assert.True(HasFloor);

        Revive();
        Hit(100);
        // The revive mends 0.3 of 1000, counted from zero although the blow was 5 too strong. The
        // hit of 100 falls within the one second of immunity, so 300 remains and not 200.
        Assert.Equal(300, Floor.Health, tolerance: 0.01);
        // Slightly longer than the configured second, so that the next hit surely comes after the
        // immunity has run out.
        double spared = Time.Now + 1.05;
        Driver.Until(() => Time.Now > spared);
        float before = Floor.Health;
        Hit(100);
        Assert.Equal(before - 100, Floor.Health);
    }

    [Theory]
    [InlineData(true, 800)]
    [InlineData(false, 500)]
    public void A_revive_of_the_cannon_mends_the_bridge_only_where_that_is_an_item(bool isDefence, float expected)
    {
        Game.With<BridgeDefenceConfig>(c => c.IsDefenceEnabled = isDefence);
        Play();
        // The cannon is lost while the bridge stands at 500. With the defence enabled the revive
        // adds 0.3 * 1000 and gives 800; without it the bridge stays at 500.
        Hit(500);
        Game.Lose();
        Revive();
        Assert.Equal(expected, Floor.Health, tolerance: 0.01);
    }

    [Fact]
    public void Under_a_boss_a_hint_explains_it_and_leaves_once_it_can_have_been_read()
    {
        Game.Start().Play(LevelType.BossEight);
        Driver.Pilot = new Pilot(Skill.Sure, Game.Seed).Steer;
        Driver.Autoplay(7);
        Assert.True(Floor.HealthView.Hint.IsShown);

        Driver.Autoplay(3);
        // The state is compared too, because a defeat also hides the hint. Here it has to go while
        // the level is still running.
        Assert.Equal((GameState.Playing, false), (Game.State, Floor.HealthView.Hint.IsShown));
    }

    [Fact]
    public void Under_a_boss_a_hint_explains_it_until_the_first_defeat()
    {
        Game.Start().Play(LevelType.BossEight);
        Assert.True(Floor.HealthView.Hint.IsShown);

        Game.Lose();
        Assert.False(Floor.HealthView.Hint.IsShown);

        Game.GiveUp();
        Game.GoOn();
        Game.Play(LevelType.BossEight);
        Assert.False(Floor.HealthView.Hint.IsShown);
    }

    [Fact]
    public void A_repair_kit_counts_whole_and_comes_too_late_after_the_defeat()
    {
        Play();
        Hit(100);
        Floor.RestoreHealth(1.5f);
        Assert.Equal(Full, Floor.Health);
        // Only 100 was missing and 1.5 * 1000 was offered, yet the kit is counted as one full
        // bridge: neither 100 nor 1500.
        Assert.Equal(Full, Floor.RestoredHealthAmount);

        Hit(Full);
        Game.GiveUp();
        // Once the revive has been declined, a repair no longer has any effect and the health
        // stays at zero.
        Floor.RestoreHealth(1);
        Assert.Equal(0, Floor.Health);
    }

    [Fact]
    public void The_end_of_a_game_is_reported_with_its_cause_and_what_the_bridge_went_through()
    {
        Play();
        Dictionary<string, object> report = [];
        Game.Get<AnalyticsManager>().OnGameEnding += context => report = context;
        Hit(Full / 2);
        Floor.RestoreHealth(0.2f);
        Hit(Full);
        Revive();
        // Outlasts the second of immunity after the revive; otherwise the next hit would be
        // ignored and the bridge would not end at zero.
        Driver.Wait(2);
        Hit(Full);
        Game.GiveUp();

        Assert.Equal((LevelEndReason.Lava, 1, 0f), (report["end_reason"], report["revives"], report["bridge_health"]));
        // Only the repair of 0.2 * 1000 = 200 counts as restored. The 300 that the revive mended
        // are left out.
        Assert.Equal(0.2f * Full, (float)report["bridge_health_restored"], tolerance: 0.01f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_declined_revive_drops_the_cannon_and_the_next_try_finds_all_in_its_place(bool isParallax)
    {
        Game.With<ParallaxEnvironmentConfig>(c => c.IsEnabled = isParallax);
        Play();
        Hit(Full);
        Game.GiveUp();
        // The cannon has dropped at least two units below its usual height of zero, yet giving up
        // is not counted as a collapse.
        Assert.InRange(Cannon.Transform.Position.Y, float.MinValue, -2);
        Assert.Equal(0, Collapses);

        Game.GoOn();
        // The cannon is upright again as soon as the player goes on, before another level starts.
        Assert.Equal(0, Cannon.Transform.LocalAngle);
        Game.Play(LevelType.DestroyableFloor);
        AssertWhole();
    }

    [Fact]
    public void Without_a_mending_revive_it_falls_at_once_and_each_fall_makes_it_stronger()
    {
        WithoutRevive();
        Play();
        for (int falls = 1; falls <= 2; falls++)
        {
            // Ten times the base health breaks the bridge in one blow, even after it has grown.
            Hit(10 * Full);
            Game.Until(GameState.GameOver, seconds: 5);
            Assert.Equal(falls, Collapses);
            Game.GoOn().Play(LevelType.DestroyableFloor);
        }
        // Each fall adds half of the base health, not half of the current one: 1000, 1500, 2000.
        // Compounding would give 2250.
        Assert.Equal(2 * Full, Floor.FullHealth);

        List<UIScreenBase> opened = [];
        new Subscriptions().Add(Ui, UIElementEvent.Opening, opened.Add);
        Levels.CompleteLevel();
        Driver.Wait(1);
        // Winning clears the count of falls, and the chest popup must open just once.
        Assert.Equal(0, Collapses);
        Assert.Single(opened.OfType<OpenChestPopupNoHud>());
    }

    [Theory]
    [InlineData("pause")]
    [InlineData("win")]
    [InlineData("leave")]
    [InlineData("close")]
    public void Whatever_interrupts_the_collapse_it_does_not_outlive_its_level(string interruption)
    {
        WithoutRevive();
        Play();
        Hit(Full);
        // Long enough for the collapse to be under way, so that the interruption comes in the
        // middle of it.
        Driver.Wait(0.6f);
        Interrupt(interruption);
        Driver.Wait(3);

        // Only a paused collapse goes on to its game over. After a win, an exit or a restart,
        // three more seconds must not bring one.
        Assert.Equal(interruption == "pause", Game.State == GameState.GameOver);
        Enter(GameState.Waiting);
        Game.Play(LevelType.DestroyableFloor);
        AssertWhole();
    }

    [Theory]
    [InlineData(true, false, true)]
    [InlineData(true, true, false)]
    [InlineData(false, false, false)]
    public void Only_who_lost_to_the_lava_and_never_paid_for_the_bridge_is_led_to_its_upgrade(bool isLava, bool hasPaid, bool isLed)
    {
        Play();
        // A refund above zero marks a player who has already paid for the bridge.
        Game.Record<RefundData>().BridgeDefencePotentialRefund = hasPaid ? 1 : 0;
        if (isLava)
            Hit(Full);
        else
            Game.Lose();
        Game.GoOn().Driver.Wait(1);
        Assert.Equal(isLed, Ui.IsVisible<BridgeDefenceTutorialPanel>());
        // The lesson comes with the means to follow it: the upgrade is affordable in the same
        // cases in which the panel shows.
        Assert.Equal(isLed, Game.Get<UpgradeManager>().CanUpgrade(UpgradeType.DefenceBridgePower));

        Game.Play();
        Assert.False(Ui.IsVisible<BridgeDefenceTutorialPanel>());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_arrow_to_the_bridges_upgrade_never_points_at_another_items(bool goesToTheShop)
    {
        Play();
        Game.Get<UpgradeManager>().SetUpgrade(UpgradeType.DefenceBridgePower, 10, silent: true);
        Hit(Full);
        Game.GoOn().Driver.Wait(1);
        // Coming back from another tab and receiving funds are two events after which the upgrade
        // panel must still show the bridge's item.
        if (goesToTheShop)
        {
            Driver.Tap("ShopTab");
            Driver.Tap("BattleTab");
        }
        else
            Game.Give(1);
        Driver.Wait(2);

        Assert.True(Ui.IsVisible<BridgeDefenceTutorialPanel>());
        Assert.IsType<BridgeDefenceItem>(Ui.GetScreen<UpgradePanelNew>()!.ItemUpgrade.Item);
    }

    [Fact]
    public void The_lesson_about_the_bridges_upgrade_ends_when_another_players_progress_is_loaded()
    {
        Play();
        Hit(Full);
        Game.GoOn().Driver.Until("BridgeDefenceTutorialPanel", seconds: 2);

        Enter(GameState.Reload);
        Enter(GameState.Waiting);
        Driver.Wait(1);

        Assert.False(Ui.IsVisible<BridgeDefenceTutorialPanel>());
        // Closing the lesson is not enough. The upgrade panel must also drop its OnlyItem, or the
        // lesson would leave a trace in the new progress.
        Assert.Null(Ui.GetScreen<UpgradePanelNew>()!.ItemUpgrade.OnlyItem);
    }

    [Fact]
    public void A_fresh_bridge_gives_each_stone_in_turn_a_quarter_of_what_is_left_of_a_hit()
    {
        float[] health = [100, 100, 100, 100];
        FloorView.Spread(100, health, initialHealth: 100, nearestFirst: [2, 1, 3, 0]);
        // Stone 2 is nearest and takes 25 of 100. Stone 1 takes a quarter of the remaining 75,
        // which is 18.75, stone 3 then takes 14.06 and stone 0 takes 10.55. The results are listed
        // by index, not by distance, and about 31.64 of the hit is not dealt to any stone.
        Assert.Equal([10.55, 18.75, 25, 14.06], health.Select(left => Math.Round(100 - left, 2)));
    }

    [Fact]
    public void The_new_bar_gathers_close_hits_and_hides_those_during_a_repair()
    {
        Game.With<ParallaxEnvironmentConfig>(c => c.IsEnabled = c.NewBridgeHealthBar = true);
        Play();
        var bar = (DestroyableFloorHealthViewNew)Floor.HealthView;
        float full = bar.FillWidth;
        Hit(200);
        Hit(200);
        Assert.Equal(2, bar.PendingChunks);
        Driver.Wait(0.7f);
        Assert.Equal(0, bar.PendingChunks);

        Floor.RestoreHealth(0.2f);
        Hit(300);
        // Health went 1000, 600, 800 and then 500. The bar still shows the 800 of the repair and
        // hides the last hit until the repair has played out.
        Assert.Equal(0.8, bar.FillWidth / full, tolerance: 0.001);
        Driver.Wait(0.8f);
        Assert.Equal(Floor.Health / Full, bar.FillWidth / full, tolerance: 0.001);
    }

    /// <summary>
    /// Makes the cannon a ghost under a source of its own, so that a ball cannot end the level by
    /// hitting it, and ends slow motion at once so that waits run at normal speed.
    /// </summary>
    void Play()
    {
        Game.Start().Play(LevelType.DestroyableFloor);
        Game.Get<CannonManager>().SetAllCannonsGhost("test");
        Game.Get<SlowMotionManager>().SetToNormal(immediate: true);
    }

    /// <summary>
    /// With nothing to mend, a broken bridge leads straight to game over instead of a second
    /// chance.
    /// </summary>
    void WithoutRevive() =>
        Game.With<BridgeDefenceConfig>(c => c.IsDefenceEnabled = false)
            .With<DestroyableFloorConfig>(c =>
            {
                c.RestoreFloorHpOnRevive = 0;
                c.IncreaseFloorHpEachDeath = 0.5f;
            });

    /// <summary>
    /// Damages the floor directly, without a ball, so the test sets the exact amount and need not
    /// wait for a landing.
    /// </summary>
    void Hit(long damage) => Floor.TakeDamage(Vector3.Zero, damage, ball: null);

    void Revive() => Game.Signal<SecondChanceRequestedSignal>().Dispatch(ReviveMode.Free, default);

    void Interrupt(string how)
    {
        switch (how)
        {
            case "pause":
                Enter(GameState.Paused);
                // The collapse must stand still during the pause, and may reach game over only
                // after the game is resumed.
                Driver.Wait(3);
                Assert.Equal(GameState.Paused, Game.State);
                Driver.Tap("ResumeButton");
                Game.Until(GameState.GameOver);
                break;
            case "win":
                Levels.CompleteLevel();
                break;
            case "leave":
                Enter(GameState.Waiting);
                break;
            default:
                Game.Restart(crash: true);
                break;
        }
    }

    void AssertWhole()
    {
        // Gives a collapse left over from the previous level time to show itself before the
        // checks.
        Driver.Wait(1);
        Assert.Equal(GameState.Playing, Game.State);
        Assert.True(HasFloor);
        Assert.Equal(0, Cannon.Transform.Position.Y, tolerance: 0.01);
        Assert.True(Cannon.View.Shadow.IsOn);
        Assert.All(Floor.Object.All<Body>(), piece => Assert.InRange(piece.Transform.Position.Y, -0.6f, 0));
    }
}
