/*
 * Builds the merger object: a controller on the root, the field with its collider and whirl on one
 * child, and the debug circle on another. The controller and projectile get their parts here, and
 * size them later from the configuration.
 */
using Tumbrix.Gameplay.Weapons.Bullets;

namespace Tumbrix.Gameplay.SpawnObjects.Mergers;

/// <summary>The force field of the merger drone.</summary>
[Templates]
static class MergerTemplates
{
    /// <summary>
    /// The ninth ball held at once has no beam.
    /// </summary>
    const int Beams = 8;

    [Address("SpawnObjects/Merger")]
    public static BaseSpawnObject Merger(SceneObject root)
    {
        var merger = root.Add<MergerController>();
        merger.SpawnObjectType = SpawnObjectType.Merger;
        merger.Projectile = Field(root.Child("Field"));
        merger.DebugView = root.Child("Reach").Show("fx/circle", area: Vector2.One).Object;
        return merger;
    }

    static MergerProjectile Field(SceneObject root)
    {
        root.Layer = Layers.Projectile;
        var field = root.Add<MergerProjectile>();
        field.Collider2D = root.Add<CircleCollider>();
        // One unit wide, so that Begin can set the diameter as the scale.
        field.CatchView = root.Child("Whirl").Show("gadget/field", tint: Color.White.WithAlpha(0.55f), area: Vector2.One).Object;
        field.CatchView.Add<BulletSpin>().DegreesPerSecond = 220;
        field.BallCrackedSprites = [Sprite.Named("merger/cracked-1"), Sprite.Named("merger/cracked-2")];
        // The beams start asleep, because OnTouchEnter takes an inactive beam as free.
        field.Segments =
        [
            .. Enumerable.Range(0, Beams).Select(_ => Bolt.Add(root.Child("Beam").Asleep(), Color.White, FieldProps.Foremost)),
        ];
        return field;
    }
}
