/*
 * Builds the plain and golden saws, which differ only in type and sprite, and the splinters shown
 * when a blade breaks. Both saws go through Saw, which makes the blades that RotarySawController
 * later places and sizes.
 */
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.SpawnObjects.Saws;

/// <summary>The circling saws.</summary>
[Templates]
static class SawTemplates
{
    /// <summary>
    /// Shared by the attribute on Break and the lookup in Saw, so the two can't drift apart.
    /// </summary>
    const string BreakAddress = "SpawnObjects/SawBreak";
    /// <summary>
    /// The most blades that a saw can show. A fourth row in a set is ignored.
    /// </summary>
    const int Blades = 3;
    const float Radius = 0.5f;

    [Address("SpawnObjects/RotarySaw")]
    public static BaseSpawnObject Plain(SceneObject root) => Saw(root, SpawnObjectType.RotarySaw, "gadget/saw");

    [Address("SpawnObjects/RotarySawTier5")]
    public static BaseSpawnObject Golden(SceneObject root) => Saw(root, SpawnObjectType.RotarySawTier5, "gadget/saw-gold");

    [Address(BreakAddress)]
    public static Particles Break(SceneObject root)
    {
        root.Add<PushToPoolAfterDelay>().DespawnAfter = 0.5f;
        return root.Spray("saw-splinters", order: FieldProps.Foremost);
    }

    static RotarySawController Saw(SceneObject root, SpawnObjectType type, string sprite)
    {
        root.Layer = Layers.Projectile;
        var saw = root.Add<RotarySawController>();
        saw.SpawnObjectType = type;
        saw.DestroyEffect = Assets.Get<Template>(BreakAddress)!;
        saw.Projectiles = [.. Enumerable.Range(0, Blades).Select(_ => Blade(root.Child("Blade"), sprite))];
        return saw;
    }

    static RotarySawProjectile Blade(SceneObject root, string sprite)
    {
        var blade = root.Add<RotarySawProjectile>();
        blade.Collider2D = root.Add<CircleCollider>(circle => circle.Radius = Radius);
        // The picture is 1.15 wide, a little more than the collider's diameter of 1.
        blade.SpriteRenderer = root.Show(sprite, area: new(Radius * 2.3f));
        blade.DoubleDamageSprite = Sprite.Named("gadget/saw-hot");
        return blade;
    }
}
