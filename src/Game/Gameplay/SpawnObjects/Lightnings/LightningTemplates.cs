/*
 * Builds the beam's object tree, with the controller on the root and the projectile, collider and
 * debug picture on the Arc child. The bolts hang from the root and not from Arc, because the
 * projectile stretches Arc to the beam's length and would distort them.
 */
namespace Tumbrix.Gameplay.SpawnObjects.Lightnings;

/// <summary>The beam between the twin drones.</summary>
[Templates]
static class LightningTemplates
{
    [Address("SpawnObjects/Lightning")]
    public static BaseSpawnObject Lightning(SceneObject root)
    {
        var arc = root.Child("Arc");
        arc.Layer = Layers.PhysicsModifier;
        var lightning = root.Add<LightningController>();
        lightning.SpawnObjectType = SpawnObjectType.Lightning;
        lightning.DebugSprite = arc.Show("ui/white", tint: Color.White.WithAlpha(0.25f), area: Vector2.One);
        lightning.Projectile = arc.Add<LightningProjectile>();
        lightning.Projectile.Collider2D = arc.Add<BoxCollider>();
        var (blue, violet) = (Look(0x1FB8FF), Look(0xA864FF));
        // Entries 0 and 1 share one blue bolt, and 2 and 3 one violet bolt.
        lightning.Projectile.Looks = new([blue, blue, violet, violet, Look(0xFFC81E)], Look(0xFF5A1F));
        return lightning;

        SceneObject Look(int color) => Bolt.Add(root.Child("Bolt"), Color.Hex(color), FieldProps.Foremost).Object;
    }
}
