/*
 * Builds the explosive's object tree: the controller sits on the root, and a Body child on the
 * projectile layer holds the projectile, its collider and the looks.
 */
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects.Explosives;

/// <summary>The explosive, which is a little bigger with each tier.</summary>
[Templates]
static class ExplosiveTemplates
{
    [Address("SpawnObjects/Explosive")]
    public static BaseSpawnObject Explosive(SceneObject root)
    {
        var body = root.Child("Body");
        body.Layer = Layers.Projectile;
        var explosive = root.Add<ExplosiveController>();
        explosive.SpawnObjectType = SpawnObjectType.Explosive;
        explosive.Projectile = body.Add<ExplosiveProjectile>();
        explosive.Projectile.Collider2D = body.Add<CircleCollider>(circle => circle.Radius = 0.4f);
        explosive.Projectile.Looks = new(
            [.. Enumerable.Range(0, AItem.MaxLevel).Select(tier => Look(tier, Color.White))],
            Look(AItem.MaxLevel, Color.Hex(0xFFB070))
        );
        return explosive;

        // Tier 0 gets scale 0.9 and tier 2 gets 0.9 + 0.12 = 1.02. Only the picture grows, because
        // the collider sits on the body.
        SceneObject Look(int tier, Color tint) => body.Child("Look").Scaled(0.9f + 0.06f * tier).Show("gadget/charge", tint: tint).Object;
    }
}
