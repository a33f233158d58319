/*
 * Builds the stunner's object: the controller and the projectile sit on the root, and the rings on
 * its child.
 */
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.SpawnObjects.Stunners;

/// <summary>The burst of the stunner drone.</summary>
[Templates]
static class StunnerTemplates
{
    [Address("SpawnObjects/Stunner")]
    public static BaseSpawnObject Stunner(SceneObject root)
    {
        var stunner = root.Add<StunnerController>();
        stunner.SpawnObjectType = SpawnObjectType.Stunner;
        stunner.Projectile = root.Add<StunnerProjectile>();
        // The rings start at scale 1, so after 0.25 seconds they reach 1 + 24 * 0.25 = 7.
        stunner.Projectile.ScaleSpeed = 24;
        stunner.Projectile.Rings = root.Child("Rings").Spray("stunner-ring");
        stunner.Projectile.Rings.Object.Child("Zaps").Spray("stunner-zaps");
        return stunner;
    }
}
