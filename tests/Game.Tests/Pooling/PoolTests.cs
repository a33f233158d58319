/*
 * Checks how pools built from one small template hand out, take back and drop their copies. The
 * tests make a pool from the spark field, move copies through Pop and Push, and then look at the
 * identity, life, place or activity of those copies. xUnit builds a new instance of the class for
 * each test, so spark is a new template every time; that matters because a template that still has
 * a pool refuses a second one.
 */
namespace Tumbrix.Game.Tests.Pooling;

public sealed class PoolTests : EngineTest
{
    readonly Template<PushToPoolAfterDelay> spark = new("Spark", root => root.Add<PushToPoolAfterDelay>());

    [Fact]
    public void The_pool_hands_out_the_last_one_back_never_twice_and_grows_by_one()
    {
        var pool = GameObjectPool.CreatePool(spark);
        int made = 0;
        pool.OnInstanceCreated += _ => made++;
        var first = pool.Pop(Vector3.Zero);

        // Pushing twice must store the copy once. If it were stored twice, both pops below would
        // return first.
        pool.Push(first);
        pool.Push(first);
        Assert.False(first.IsActive);

        Assert.Same(first, pool.Pop(new(1, 2, 0)));
        Assert.NotSame(first, pool.Pop(Vector3.Zero));
        // The handler was attached before the first pop, so made counts first and the copy made
        // once the pool was empty. The position is that of the second pop, so a reused copy is
        // placed anew.
        Assert.Equal((2, true, new Vector3(1, 2, 0)), (made, first.IsActiveInTree, first.Transform.Position));
    }

    [Fact]
    public void A_template_has_one_pool_until_that_is_disposed_and_what_is_out_lives_on()
    {
        var pool = GameObjectPool.CreatePool(spark);
        var outside = pool.Pop(Vector3.Zero);
        var waiting = pool.Pop(Vector3.Zero);
        pool.Push(waiting);
        Assert.Throws<ArgumentException>(() => GameObjectPool.CreatePool(spark));

        pool.DisposePool();

        // Disposal destroys the waiting copy only. The one outside still knows its old pool, while
        // the template is free for a new one.
        Assert.Equal((true, false), (outside.IsAlive(), waiting.IsAlive()));
        Assert.Same(pool, GameObjectPool.GetPoolOfInstance(outside));
        Assert.Null(GameObjectPool.GetPoolOfPrefab(spark));
        Assert.NotSame(pool, GameObjectPool.CreatePool(spark));
    }

    [Fact]
    public void A_copy_that_comes_back_after_the_pool_has_left_the_scene_goes_too()
    {
        var pool = GameObjectPool.CreatePool(spark);
        var late = pool.Pop(Vector3.Zero);
        var waiting = pool.Pop(Vector3.Zero);
        pool.Push(waiting);
        // This destroys the object that waiting copies are kept under, and the waiting copy with
        // it. A later push has no place to store its copy and must destroy it.
        waiting.Transform.Parent!.Object.Destroy();

        pool.Push(late);

        Assert.False(late.IsAlive());
    }

    [Fact]
    public void A_destroyed_copy_is_not_handed_out()
    {
        var pool = ComponentObjectPool<PushToPoolAfterDelay>.CreatePool(spark);
        var copy = pool.Pop(Vector3.Zero);
        pool.Push(copy);

        copy.Object.Destroy();

        Assert.True(pool.Pop(Vector3.Zero).IsAlive());
    }

    [Fact]
    public void A_component_can_be_popped_into_its_parents_plane()
    {
        var parent = new SceneObject("Parent").Transform;
        parent.Position = new(1, 1, 5);
        var pool = ComponentObjectPool<PushToPoolAfterDelay>.CreatePool(spark);

        var copy = pool.Pop(new(3, 4, 0), Quaternion.Identity, parent, updateLocalPosition: true);

        // x and y are the world position less the parent's: 3 - 1 = 2 and 4 - 1 = 3. Plain
        // subtraction would give z = 0 - 5 = -5; the flag makes it 0, the parent's own plane.
        Assert.Equal(new Vector3(2, 3, 0), copy.Transform.LocalPosition);
    }

    [Fact]
    public void A_copy_returns_by_itself_after_its_game_time_each_time_it_is_out()
    {
        var pool = GameObjectPool.CreatePool(spark);
        Time.Scale = 0.5f;
        // The second round shows that the delay starts afresh at each pop, and that Count stays at
        // 1.
        for (int round = 0; round < 2; round++)
        {
            var copy = pool.Pop(Vector3.Zero);
            Step(118);
            Assert.True(copy.IsActive);
            Step(4);
            Assert.Equal((false, 1), (copy.IsActive, pool.Count));
        }
    }
}
