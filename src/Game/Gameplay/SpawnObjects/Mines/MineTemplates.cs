/*
 * Builds the mine from three children: the body that balls touch, the blast, and the debug circle.
 * Body and blast have colliders on different layers, and MineController switches from one to the
 * other when the mine explodes.
 */
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects.Mines;

/// <summary>The mine that the miner drone lays.</summary>
[Templates]
static class MineTemplates
{
    [Address("SpawnObjects/Mine")]
    public static BaseSpawnObject Mine(SceneObject root)
    {
        var mine = root.Add<MineController>();
        mine.SpawnObjectType = SpawnObjectType.Mine;
        mine.Projectile = Body(root.Child("Body"));
        mine.ShockWave = Wave(root.Child("Blast"));
        mine.DebugCircle = root.Child("Heart");
        mine.DebugCircle.Show("fx/glow", tint: Color.Hex(0xFFE9A0), area: Vector2.One);
        return mine;
    }

    static MineProjectile Body(SceneObject root)
    {
        root.Layer = Layers.Projectile;
        var body = root.Add<MineProjectile>();
        body.Collider2D = root.Add<CircleCollider>();
        // The list starts with level 1 at index 0, which matches the controller's tier of level
        // minus 1.
        body.Looks = new([.. Enumerable.Range(1, AItem.MaxLevel).Select(tier => Look($"mine/{tier}"))], Look("mine/hot"));
        return body;

        SceneObject Look(string sprite) => root.Child("Look", 0, 0.3f).Show(sprite).Object;
    }

    static MineShockWave Wave(SceneObject root)
    {
        var front = root.Child("Front").Asleep();
        front.Layer = Layers.ShockWave;
        // The picture sits on the scaled object and grows with the collider. Its size is fixed
        // here, so it doesn't follow a changed ShockWaveDefaultRadius.
        front.Show("fx/shockwave", tint: Color.Hex(0xFFD890).WithAlpha(0.8f), area: new(1.3f));
        return root.Add<MineShockWave>(wave => wave.Collider = front.Add<CircleCollider>());
    }
}
