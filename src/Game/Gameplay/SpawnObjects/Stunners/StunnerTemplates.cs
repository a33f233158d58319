namespace Tumbrix.Gameplay.SpawnObjects.Stunners;

/// <summary>The stunner's burst.</summary>
[Templates]
static class StunnerTemplates
{
    [Address("SpawnObjects/Stunner")]
    public static BaseSpawnObject Stunner(SceneObject root)
    {
        var stunner = root.Add<StunnerController>();
        stunner.SpawnObjectType = SpawnObjectType.Stunner;
        stunner.Projectile = root.Add<StunnerProjectile>();
        stunner.Projectile.ScaleSpeed = 24;
        var rings = stunner.Projectile.Rings = root.Child("Rings").Sparkle("fx/circle", Color.White, 1, 0.4f);
        rings.Burst = 1;
        rings.SizeOverLife = [];
        rings.AlphaOverLife = [1, 0.8f, 0];
        var zaps = rings.Object.Child("Zaps").Sparkle("fx/lightning", Color.White, (0.05f, 0.08f), 0.35f).Bursting(12, 0);
        zaps.Emitter = Emitter.Ring(0.42f);
        zaps.Angle = (0, 360);
        return stunner;
    }
}
