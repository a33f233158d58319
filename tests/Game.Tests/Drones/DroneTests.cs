/*
 * Equips each kind of drone and checks what it does to balls, how it moves and what is left when
 * it stops. Most tests begin with PlayWith, wait with the driver until the drone acts, and then
 * place balls where its mine, beam or net is. Timing matters: a drone needs time to arrive or
 * attack, whereas taking it off or ending the level must clear its objects and sounds at once, so
 * those checks follow without a wait.
 */
using System.IO;
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Items;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Drones.Catcher;
using Tumbrix.Gameplay.Drones.Flight;
using Tumbrix.Gameplay.Drones.Merger;
using Tumbrix.Gameplay.Drones.Miner;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.SpawnObjects.Lightnings;
using Tumbrix.Gameplay.SpawnObjects.Mines;
using Tumbrix.Meta.Items;

namespace Tumbrix.Game.Tests.Drones;

public sealed class DroneTests : ArsenalTest
{
    /// <summary>
    /// Null while no drone is equipped; read anew on each use, since a restart or a change of
    /// equipment replaces the controller.
    /// </summary>
    IDroneController? Drone => Game.Get<DroneManager>().Drone;

    [Fact]
    public void Of_several_drones_equipped_in_one_frame_only_the_last_arrives_and_it_is_there_after_a_restart()
    {
        Game.Start();
        // No frame passes between the three calls, so the first two drones must not leave a view
        // behind.
        Armoury.Equip("miner");
        Armoury.Equip("twins");
        Armoury.Equip("merger");
        Driver.Wait(0.2f);
        Assert.IsType<MergerDroneView>(Assert.Single(Scene.All<BaseDroneView>()));

        Game.Restart();
        Assert.IsType<MergerDroneController>(Drone);
        Armoury.TakeOff(ItemType.Drone);

        Assert.Empty(Scene.All<BaseDroneView>());
    }

    [Fact]
    public void The_early_unlock_hands_out_the_miner()
    {
        string folder = Directory.CreateDirectory($"{Game.Folder}/{Game.Settings.RemoteConfigFolder}").FullName;
        // The file has to be there before the start, and its name has to be that of the
        // configuration type.
        File.WriteAllText($"{folder}/{nameof(DroneEarlyUnlockConfig)}.json", """{ "Version": "4.7.0.0", "Enabled": true }""");

        Game.Start();

        Assert.IsType<MinerDroneController>(Drone);
    }

    [Fact]
    public void A_level_without_drones_hides_it_until_its_end()
    {
        PlayWith("miner");
        Game.Lose().GoOn();
        // The flag is set between two levels, so that the next one begins without the drone.
        Levels.LevelParametersConfig.UseDrones = false;

        PlayNext();
        // This is longer than the time between two mines, so a drone that was merely invisible
        // would give itself away by a mine.
        Driver.Wait(Configs.MinerDroneConfig.TiersConfigs[0].SpawnEachSeconds + 2);
        Assert.Empty(Scene.All<BaseDroneView>());
        Assert.Empty(Spawns.LiveObjects);
        Enter(GameState.LevelComplete);

        Assert.Single(Scene.All<BaseDroneView>());
    }

    /// <summary>
    /// With the cannon at 3.8 a place on its outer side would lie at 4.7 or beyond, outside the
    /// limit of 4.2. The drone therefore has to change to the inner side, between 2.0 and 2.9.
    /// </summary>
    [Theory, InlineData(0), InlineData(3.8f), InlineData(-3.8f)]
    public void An_escort_keeps_out_of_the_line_of_fire_and_inside_the_field(float cannonX)
    {
        PlayWith("miner");
        Cannon.Transform.Position = new(cannonX, 0, 0);

        Driver.Wait(4);

        float x = ((Component)Drone!).Transform.Position.X;
        Assert.InRange(Math.Abs(x - Cannon.Transform.Position.X), 0.9f, 1.8f);
        Assert.InRange(x, -4.2f, 4.2f);
    }

    [Fact]
    public void The_miner_lays_a_mine_on_the_ground_whose_blast_reaches_the_balls_near_it()
    {
        PlayWith("miner");
        Driver.Until(() => Spawns.LiveObjects.Count > 0, Configs.MinerDroneConfig.TiersConfigs[0].SpawnEachSeconds + 1.5f);
        // The mine gets a moment to come down before its place is read.
        Driver.Wait(0.3f);
        var place = Scene.All<MineController>().Single().Transform.Position;
        Assert.Equal(0, place.Y, tolerance: 0.25f);
        // The target stands 1.8 units from the mine towards the middle, so it stays in the field
        // wherever the mine lies.
        var near = Dummy(place.X - 1.8f * Mathf.Sign(place.X), 1);
        var far = Dummy(y: 9);

        // This ball falls onto the mine and sets it off; the dummies only measure the blast.
        Spawn(value: Tough, x: place.X, y: 2);
        Driver.Wait(1.5f);

        // The damage loses its fraction, hence the cast to long.
        Assert.Equal((long)(Strength * 1.605), Lost(near));
        Assert.Equal(0, Lost(far));
        Assert.Empty(Spawns.LiveObjects);
    }

    [Fact]
    public void The_twins_beam_holds_and_hurts_a_ball_is_silent_in_a_pause_and_ends_when_they_meet()
    {
        PlayWith("twins");
        Driver.Until(() => Scene.All<LightningController>().Any(), seconds: 10);
        var middle = Scene.All<LightningProjectile>().Single().Transform.Position;
        var ball = Spawn(value: Tough, x: middle.X, y: middle.Y);
        Driver.Wait(0.5f);
        // Half a second of free fall would take the ball further down than 0.6, so it must be held
        // by the beam.
        Assert.Equal(middle.Y, ball.Transform.Position.Y, tolerance: 0.6f);
        Assert.True(Lost(ball) > 0);

        Pause();
        Assert.DoesNotContain("DroneTwinsAttack", Loops);
        Enter(GameState.Playing);
        Assert.Contains("DroneTwinsAttack", Loops);
        Driver.Until(() => !Scene.All<LightningController>().Any(), seconds: 10);

        // The meeting of the twins ends the beam with an explosion, and from then on the ball has
        // to fall again.
        Assert.Contains(Spawns.LiveObjects, live => live.SpawnObjectType == SpawnObjectType.Explosion);
        Assert.Empty(Loops);
        Driver.Until(() => ball.Transform.Position.Y < 1.5f, seconds: 5, "The fall of the ball");
    }

    [Fact]
    public void The_twins_sparks_end_with_the_touch_and_no_later_ball_wears_those_of_a_burst_one()
    {
        PlayWith("twins");
        Driver.Until(() => Scene.All<LightningController>().Any(), seconds: 10);
        var middle = Scene.All<LightningProjectile>().Single().Transform.Position;
        var dragon = Spawner.SpawnDragonBall(4, (int)Tough)!;
        dragon.Transform.Position = middle;
        // With a value of 1 this ball bursts at the first touch and leaves the dragon, which is
        // tough enough to last, as the only ball.
        Spawn(value: 1, x: middle.X, y: middle.Y);
        Driver.Until(() => Balls.Count == 1, seconds: 1);
        Assert.Contains(dragon.View.AttachedFx.FxObjects, fx => fx.FxType is FxEnum.FxDroneSparksLight1 or FxEnum.FxDroneSparksLight2);

        // The new ball appears high above the beam, so sparks on it could only come from the burst
        // one.
        Assert.Empty(Spawn(y: 11).View.AttachedFx.FxObjects);
        Driver.Until(() => !Scene.All<LightningController>().Any(), seconds: 10);

        Assert.Empty(dragon.View.AttachedFx.FxObjects);
    }

    /// <summary>
    /// Each attack is broken off in two ways, by taking the drone off and by losing the level.
    /// </summary>
    [Theory, InlineData("twins", true), InlineData("twins", false), InlineData("merger", true), InlineData("merger", false)]
    public void An_attack_that_is_broken_off_leaves_no_sound_no_object_and_no_ball_in_the_air(string drone, bool isTakenOff)
    {
        PlayWith(drone);
        Driver.Until(() => Spawns.LiveObjects.Count > 0, seconds: 10);
        var place = Scene.All<BaseProjectile>().Single().Transform.Position;
        var ball = Spawn(value: Tough, x: place.X, y: place.Y);
        Driver.Wait(0.1f);
        // Waiting for the sound makes sure that the attack is under way; otherwise the empty lists
        // below would prove nothing.
        Driver.Until(() => Loops.Any(), seconds: 2);

        if (isTakenOff)
            Armoury.TakeOff(ItemType.Drone);
        else
            Enter(GameState.GameOver);

        Assert.Empty(Loops);
        Assert.Empty(Spawns.LiveObjects);
        if (isTakenOff)
            Driver.Until(() => ball.Transform.Position.Y < 1.5f, seconds: 5, "The fall of the ball");
    }

    [Fact]
    public void The_stunner_hurts_what_is_within_five_units_every_two_seconds()
    {
        PlayWith("stunner");
        var near = Dummy(y: 5);
        var far = Dummy(y: 11);

        // Three periods of two seconds fit into 6.6 s and a fourth does not, so a loss of 3 means
        // 1 for each pulse.
        Driver.Wait(6.6f);

        Assert.Equal(3, Lost(near));
        Assert.Equal(0, Lost(far));
    }

    [Fact]
    public void The_catcher_nets_three_of_the_smallest_balls_is_slowed_by_them_and_lets_go_at_the_end()
    {
        PlayWith("catcher");
        Driver.Wait(2);
        var catcher = (CatcherDroneController)Drone!;
        var net = catcher.Projectile.Transform.Position;
        // Read while the net is empty, because each check of the speed below compares with it.
        float freeSpeed = catcher.MaxSpeed;
        List<ABallController> held = [];
        // The list follows the net through its events, so it also shows whether each caught ball
        // is reported as released.
        catcher.Projectile.OnBallCaught += held.Add;
        catcher.Projectile.OnBallReleased += ball => held.Remove(ball);
        var big = Spawn(level: 1, Tough, net.X, net.Y);
        var small = Enumerable.Range(0, 4).Select(_ => Spawn(value: Tough, x: net.X, y: net.Y)).ToList();

        Driver.Wait(6);
        Assert.Equal(3, held.Count);
        // Exactly the held balls are hurt: neither the fourth small one nor the big one loses
        // anything.
        Assert.Equal(held.ToHashSet(), [.. small.Where(ball => Lost(ball) > 0)]);
        Assert.Equal(0, Lost(big));
        Assert.Equal(0.1f * freeSpeed, catcher.MaxSpeed, tolerance: 0.001f);
        Enter(GameState.GameOver);

        Assert.Empty(held);
        Assert.Equal(0, catcher.Projectile.CaughtCount);
        Assert.Equal(freeSpeed, catcher.MaxSpeed);
    }

    [Fact]
    public void A_new_state_tells_of_its_first_leg()
    {
        PlayWith("miner");
        var miner = (MinerDroneController)Drone!;
        List<DroneAction> told = [];
        // Listening starts after the drone has settled, so only the change of state below is
        // recorded.
        miner.OnActionChanged += (_, next) => told.Add(next);

        Enter(GameState.GameOver);

        // One message is expected, and it has to name the action that the drone is really in.
        Assert.Equal([miner.DroneAction!.Action], told);
    }
}
