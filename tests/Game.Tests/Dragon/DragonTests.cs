/*
 * Plays dragon balls in a real game and checks their flight, their attack with glass balls, their
 * sorting, freezing and splitting, and the chest that follows. Most tests call Summon, which
 * empties the level, starts recording the value of each spawned glass ball in spat, and returns
 * once the dragon is in its normal state, so that waiting times count from there. Other tests play
 * level 38 with a preset of a single Big dragon. Settings are changed before play begins, and the
 * constructor switches the bridge defence off for tests that don't need it.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Modes.Dragon;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Dragon;

public sealed class DragonTests : FieldTest
{
    const int Medium = 4;
    const int Big = 5;

    readonly List<long> spat = [];

    public DragonTests() => Game.With<BridgeDefenceConfig>(bridge => bridge.IsDefenceEnabled = false);

    /// <summary>
    /// Each glass ball carries half of the dragon's value, 50 of 100, but no less than 1. A limit
    /// of 9 lets a Big one spit three and a limit of 3 leaves room for one, while 2 leaves none.
    /// Without limits a Medium one spits the two that are configured.
    /// </summary>
    [Theory]
    [InlineData(Big, 3, 100, "50")]
    [InlineData(Big, 9, 100, "50 50 50")]
    [InlineData(Big, 2, 100, "")]
    [InlineData(Medium, 9, 1, "1 1")]
    [InlineData(Medium, null, 100, "50 50")]
    public void An_attack_fills_the_room_that_is_left_with_shares_of_its_own_health(int id, int? limit, int value, string balls)
    {
        Game.With<DragonBallConfig>(config =>
        {
            config.ProjectileValueRatio = 0.5f;
            config.MediumBallSpawnCount = 2;
            // A delay this long keeps a second attack out of the few seconds that the test
            // watches.
            config.BigBallSpawnDelay = config.MediumBallSpawnDelay = 99;
            config.BigBallSpawnLimit = config.MediumBallSpawnLimit = limit is { } most
                ? [new() { Limit = most }, new() { FromLevel = 2 }]
                : [];
        });
        Summon(id, value);
        // The wind-up begins after 0.85 s and lasts 0.9 s.
        Driver.Wait(1.7f);
        // The first ball is due at 0.85 + 0.9 = 1.75 s, so at 1.7 s none may have left yet.
        Assert.Empty(spat);
        Driver.Wait(2);
        Assert.Equal(balls, string.Join(' ', spat));
    }

    [Fact]
    public void It_flies_from_wall_to_wall_at_its_height_and_its_glass_breaks_on_the_ground()
    {
        var dragon = Summon(Big);
        var height = dragon.Transform.Position.Y;
        List<Vector3> way = [];
        for (var frame = 0; frame < Time.FramesIn(15); frame++, Driver.Step())
            way.Add(dragon.Transform.Position);
        // The body must touch the wall with its edge, so its centre turns back one scaled radius
        // before it.
        var reach = Field.HalfWidth - dragon.View.GetScaledRadius();
        Assert.Equal(reach, way.Max(place => place.X), 0.01);
        Assert.Equal(-reach, way.Min(place => place.X), 0.01);
        Assert.All(way, place => Assert.Equal(height, place.Y, 1.0));
        // More balls were spat than are left, the dragon itself included, so some glass has
        // broken.
        Assert.True(spat.Count > Balls.Count);
    }

    [Fact]
    public void Its_glass_takes_its_value_off_the_bridge_before_it_breaks()
    {
        // This overrides the constructor's setting and has to happen before play begins.
        Game.With<BridgeDefenceConfig>(bridge => (bridge.IsDefenceEnabled, bridge.HealthFormula) = (true, "1000"));
        Game.With<DragonLevelPresetsConfig>(config => config.LevelParams = [Row(Preset("one", Big))]);
        Use(Preset("one", Big));
        Play(level: 38);
        var floor = Game.Get<DestroyableFloorController>().Floor!;
        var whole = floor.Health;
        // The wait itself is the check: the floor has to lose health within 20 seconds.
        Driver.Until(() => floor.Health < whole, seconds: 20);
    }

    [Fact]
    public void Numbers_lie_over_the_bodies_of_all_dragons_and_behind_every_ball()
    {
        PlayEmpty();
        DragonBallView[] dragons = [.. new[] { Medium, Big, Medium }.Select(id => (DragonBallView)Spawner.SpawnDragonBall(id, 100)!.View)];
        // The highest body lies below the lowest label, so no dragon can cover the number of
        // another. The second check puts the highest label below an ordinary ball.
        Assert.True(dragons.Max(dragon => dragon.SortingDepth.Order) < dragons.Min(dragon => dragon.Label.Order));
        Assert.True(dragons.Max(dragon => dragon.Label.Order) < Dummy().View.MinMaxSortingOrders.Min);
    }

    [Fact]
    public void A_freeze_stops_its_wings_and_its_attack_until_it_thaws()
    {
        var dragon = Summon(Big);
        var animator = ((DragonBallView)dragon.View).BallAnimator;
        // The freeze has to hit an attack that has already begun, so the test first waits for the
        // rearing animation.
        Driver.Until(() => animator.IsIn("Rear"), 2);
        dragon.MoveController.ApplyFreeze(4);
        // This stops just short of the 4 seconds of the freeze, while wings and attack must still
        // be held back.
        Driver.Wait(3.9f);
        Assert.Empty(spat);
        Assert.InRange(animator.Speed, 0, 0.25f);
        Driver.Until(() => spat.Count > 0, 8);
        Assert.Equal(1, animator.Speed);
    }

    [Fact]
    public void A_big_one_splits_and_the_last_of_the_level_brings_the_chest()
    {
        Game.With<DragonLevelPresetsConfig>(config => config.LevelParams = [Row(Preset("one", Big))]);
        Use(Preset("one", Big));
        Play(level: 38);
        Driver.Until(() => Balls.Count == 1, 2);
        Kill(Balls[0]);
        Assert.Equal([Medium, Medium], Balls.OfType<DragonBallController>().Select(ball => ball.Model.BallId));
        Kill(Balls[0]);
        // One of the two Medium dragons is gone, which makes 0.5. The Big one that burst before
        // them adds nothing to the progress.
        Assert.Equal(0.5f, Levels.GetLevelPercentPassed(1));
        Kill(Balls[0]);
        Driver.Until(() => Ui.IsShown<OpenChestPopupNoHud>(), 3);
    }

    [Theory]
    [InlineData(39, InventoryType.ShardWeaponBoomerang)]
    [InlineData(59, InventoryType.ShardWeaponShotgun)]
    [InlineData(79, InventoryType.ShardUltimateBfg)]
    public void Each_of_the_first_chests_holds_a_life_and_unlocks_an_item(int level, InventoryType shard)
    {
        // The reward depends on the level in the record, so the level is set before the claim.
        Game.Start().Record<LevelData>().Level = level;
        Game.Get<RewardManager>().GetAndClaimDragonChestReward(ItemPlacement.game);
        var wallet = Game.Get<InventoryManager>();
        InventoryType[] shards = [InventoryType.ShardWeaponBoomerang, InventoryType.ShardWeaponShotgun, InventoryType.ShardUltimateBfg];
        Assert.Equal(1, (int)wallet.Get(InventoryType.ExtraLife));
        // The shard of this level comes ten times, and the other two must stay at zero.
        Assert.Equal(shards.Select(each => each == shard ? 10 : 0), shards.Select(each => (int)wallet.Get(each)));
    }

    ABallController Summon(int id, int value = 100)
    {
        PlayEmpty();
        // Listening starts before the dragon exists, so no glass ball is missed; the dragon and
        // other balls are filtered out by type.
        Game.Signal<BallSpawnedSignal>()
            .AddListener(ball =>
            {
                if (ball.Model.BallType == BallType.Glass)
                    spat.Add(ball.Model.Value);
            });
        var dragon = Spawner.SpawnDragonBall(id, value)!;
        Driver.Until(() => dragon.Model.State == BallState.Normal, 3);
        return dragon;
    }
}
