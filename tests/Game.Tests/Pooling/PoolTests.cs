namespace Tumbrix.Game.Tests.Pooling;

public class PoolTests : EngineTest
{
    readonly Template<PushToPoolAfterDelay> spark = new("Spark", root => root.Add<PushToPoolAfterDelay>());

    [Fact]
    public void ThePoolHandsOutTheLastOneBackNeverTwiceAndGrowsByOne()
    {
        var pool = GameObjectPool.CreatePool(spark);
        int made = 0;
        pool.OnInstanceCreated += _ => made++;
        var first = pool.Pop(Vector3.Zero);

        pool.Push(first);
        pool.Push(first);
        Assert.False(first.IsActive);

        Assert.Same(first, pool.Pop(new(1, 2, 0)));
        Assert.NotSame(first, pool.Pop(Vector3.Zero));
        Assert.Equal((2, true, new Vector3(1, 2, 0)), (made, first.IsActiveInTree, first.Transform.Position));
    }

    [Fact]
    public void ATemplateHasOnePoolUntilThatIsDisposedAndWhatIsOutLivesOn()
    {
        var pool = GameObjectPool.CreatePool(spark);
        var (outside, waiting) = (pool.Pop(Vector3.Zero), pool.Pop(Vector3.Zero));
        pool.Push(waiting);
        Assert.Throws<ArgumentException>(() => GameObjectPool.CreatePool(spark));

        pool.DisposePool();

        Assert.Equal((true, false), (outside.IsAlive(), waiting.IsAlive()));
        Assert.Same(pool, GameObjectPool.GetPoolOfInstance(outside));
        Assert.Null(GameObjectPool.GetPoolOfPrefab(spark));
        Assert.NotSame(pool, GameObjectPool.CreatePool(spark));
    }

    [Fact]
    public void ADestroyedCopyIsNotHandedOut()
    {
        var pool = ComponentObjectPool<PushToPoolAfterDelay>.CreatePool(spark);
        var copy = pool.Pop(Vector3.Zero);
        pool.Push(copy);

        copy.Object.Destroy();

        Assert.True(pool.Pop(Vector3.Zero).IsAlive());
    }

    [Fact]
    public void AComponentCanBePoppedIntoItsParentsPlane()
    {
        var parent = new SceneObject("Parent").Transform;
        parent.Position = new(1, 1, 5);
        var pool = ComponentObjectPool<PushToPoolAfterDelay>.CreatePool(spark);

        var copy = pool.Pop(new(3, 4, 0), Quaternion.Identity, parent, updateLocalPosition: true);

        Assert.Equal(new Vector3(2, 3, 0), copy.Transform.LocalPosition);
    }

    [Fact]
    public void ACopyReturnsByItselfAfterItsGameTimeEachTimeItIsOut()
    {
        var pool = GameObjectPool.CreatePool(spark);
        Time.Scale = 0.5f;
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
