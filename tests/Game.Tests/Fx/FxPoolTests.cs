/*
 * Checks the pools that lend effects and take them back. Each test gets its own database and
 * service from the constructor, pops effects and steps the engine by frames, then looks at whether
 * they are spawned, how they are placed or which pools are loaded. The last tests treat loading:
 * requests that overtake each other, and entries that can't be loaded.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Designs;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Game.Tests.Fx;

public sealed class FxPoolTests : EngineTest
{
    /// <summary>
    /// Dust runs out by itself within 50 steps, while Beam stays until it is told to stop.
    /// </summary>
    const FxEnum Dust = FxEnum.BallGroundHitFxPrefab;
    const FxEnum Beam = FxEnum.FxLaserLevel1;

    readonly FxPoolDatabase database;
    readonly FxPoolService pools;

    public FxPoolTests()
    {
        Assets.Include(typeof(FxManager).Assembly);
        // The database is kept as well as passed on, so tests can alter the very entries that the
        // service reads and ask what is loaded.
        pools = new(database = FxTemplates.Pooled());
    }

    FxPoolEntry EntryOf(FxEnum id) => database.Entries.Single(entry => entry.Type == id);

    [Fact]
    public void An_effect_returns_once_however_it_is_ended()
    {
        var pool = pools.GetPool(Dust)!;
        // Taken before the loans, so that the final comparison proves that each copy came back
        // exactly once.
        var before = pool.PooledCount;
        var despawns = 0;
        FxObject[] effects = [pool.Pop(default)!, pool.Pop(default)!, pool.Pop(default)!];
        foreach (var effect in effects)
            effect.OnDespawned += _ => despawns++;

        // Two effects are each returned twice, by the pool or by themselves, yet only two despawns
        // may be reported. The third is left to run out.
        pool.Push(effects[0]);
        pool.Push(effects[0]);
        effects[1].Despawn();
        effects[1].Despawn();
        Step(10);
        Assert.Equal((2, true), (despawns, effects[2].IsSpawned));

        Step(40);
        Assert.Equal((3, before), (despawns, pool.PooledCount));
    }

    [Fact]
    public void A_lent_effect_that_was_let_run_out_lasts_again_when_it_is_next_lent()
    {
        var beam = pools.Pop(Beam, default)!;
        Step(5);
        beam.StopAndAutoDespawn();
        Step(90);
        Assert.False(beam.IsSpawned);

        // The same copy has to be lent again, otherwise the long wait wouldn't show that the
        // earlier order to stop has been forgotten.
        Assert.Same(beam, pools.Pop(Beam, default));
        Step(400);
        Assert.True(beam.IsSpawned);
    }

    [Fact]
    public void A_copy_keeps_no_size_from_its_last_user()
    {
        // The parent is a hundred times smaller, and the effect must still have a world scale of
        // 1, so its local scale makes up for the parent.
        var gauge = new SceneObject("Gauge") { Transform = { LocalScale = new(0.01f) } };
        var effect = pools.Pop(Beam, default, parent: gauge.Transform)!;
        Assert.Equal(1, effect.Transform.Scale.X, 3);

        // A scale of zero can't be divided out again, so the copy must get its size anew and not
        // from its last parent.
        gauge.Transform.LocalScale = Vector3.Zero;
        effect.Despawn();
        Assert.Equal(Vector3.One, pools.Pop(Beam, default)!.Transform.Scale);
    }

    /// <summary>
    /// The limits are one unit and one second. A distance of exactly 1 is still refused and 1.01 is
    /// not. At the same place, 58 frames are too early and 62 are enough, even though the first
    /// effect is over by then.
    /// </summary>
    [Theory]
    [InlineData(1f, 0, false)]
    [InlineData(1.01f, 0, true)]
    [InlineData(0f, 58, false)]
    [InlineData(0f, 62, true)]
    public void A_similar_spawn_is_refused_also_when_the_first_has_ended(float distance, int frames, bool isShown)
    {
        pools.SetSimilarSpawnPrevention(Dust, new() { TimeThreshold = 1, DistThreshold = 1 });
        Assert.NotNull(pools.Pop(Dust, default));
        Step(frames);

        Assert.Equal(isShown, pools.Pop(Dust, new(distance, 0, 0)) is not null);
    }

    [Fact]
    public void A_follower_keeps_above_its_target_and_stays_where_that_was_switched_off()
    {
        var ball = new SceneObject("Ball");
        var order = 10;
        var effect = (FxObjectWithSortingOrder)pools.Pop(FxEnum.FlameDamage, default)!;
        effect.AttachToTransform(ball.Transform, 1.5f);
        effect.InitSortingOrder(() => order, 2);

        ball.Transform.Position = Vector3.UnitX;
        ball.Transform.LocalScale = new(2);
        // The order is read through the function at each step, so the changed variable counts: 40
        // plus the offset of 2 gives 42. The scale is 1.5 times the ball's 2, hence 3.
        order = 40;
        Step();
        // The ball moves on while it is off and comes back later, but the effect stays at the old
        // place, so the bond is cut for good.
        ball.IsActive = false;
        ball.Transform.Position = Vector3.UnitY;
        Step();
        ball.IsActive = true;
        Step();

        Assert.Equal((Vector3.UnitX, 3, 42), (effect.Transform.Position, effect.Transform.Scale.X, effect.Renderers[0].Order));
    }

    [Theory]
    [InlineData("warm", true)]
    [InlineData("warm warm pop", true)]
    [InlineData("warm dispose", false)]
    [InlineData("warm dispose warm", true)]
    [InlineData("warm dispose pop", true)]
    [InlineData("warm pop dispose", false)]
    [InlineData("pop dispose warm", true)]
    public void The_last_wish_during_a_load_holds(string wishes, bool hasPool)
    {
        foreach (string wish in wishes.Split(' '))
        {
            // Loads are started and not awaited, and no step runs between the wishes, so each
            // later one meets a load that may still be under way. The id is given twice to show
            // that duplicates do no harm.
            if (wish == "warm")
                pools.WarmUpAsync([Dust, Dust]).Forget();
            else if (wish == "pop")
                pools.Pop(Dust, default);
            else
                pools.DisposePools([Dust]);
        }
        var pending = pools.WaitForPendingWarmUpsAsync();
        Step(5);

        // A dispose at the end leaves neither pool nor loaded asset, and a warm or pop at the end
        // leaves both. The wait has to complete without a failure in either case.
        Assert.Equal((true, hasPool, hasPool), (pending.IsCompletedSuccessfully, pools.IsWarmedUp(Dust), database.IsLoaded($"{Dust}")));
    }

    [Fact]
    public void Faulty_entries_are_logged_and_the_rest_still_warms()
    {
        EntryOf(FxEnum.DangerFx).Address = EntryOf(Dust).Address;
        EntryOf(FxEnum.BlockBlast).Address = "Effects/NoSuch";

        // Beam stands behind all the faulty ids, so it only gets warm if none of them ends the
        // whole request. The unknown id is logged first although it is fourth in the list.
        var warmUp = pools.WarmUpAsync([Dust, FxEnum.DangerFx, FxEnum.BlockBlast, FxEnum.None, Beam]);
        Step(5);

        Assert.True(warmUp.IsCompletedSuccessfully);
        Assert.True(pools.IsWarmedUp(Dust));
        Assert.True(pools.IsWarmedUp(Beam));
        Assert.Collection(
            TakeErrors(),
            error => Assert.Contains("[FxPoolService] No FxPoolEntry found for id 'None'.", error),
            error => Assert.Contains("Effects/NoSuch", error),
            error => Assert.Contains("has a pool already", error)
        );
    }
}
