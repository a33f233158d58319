/*
 * Builds the skin objects that SkinSelector looks up by address and copies onto a cannon. Striped
 * makes a body, while Wooden and Track both get their two wheels from Rolling, and Track adds a
 * belt with links. Each holder carries the sprites that SetSprite chooses from and the parts to
 * hide in an explosion.
 */
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Weapons.CannonSkins;

/// <summary>The bodies and the wheels of the cannon skins.</summary>
[Templates]
static class CannonSkinTemplates
{
    const int Order = 4;

    [Address("CannonSkins/Striped")]
    public static SkinHolder Striped(SceneObject root)
    {
        var body = root.Add<DefaultSkinHolder>();
        body.SpriteRenderer = root.Show("cannon/default-circus-barrel", order: 1);
        body.DefaultSprite = body.SpriteRenderer.Sprite;
        body.SatelliteSprite = Sprite.Named("cannon/barrel");
        body.SpriteRenderers = [body.SpriteRenderer];
        body.ExplodeDisabledParts = [root];
        // On a satellite cannon, DefaultSkinSelector replaces this height with SatellitePosY.
        root.Transform.LocalPosition = new(0, WeaponTemplates.BarrelHeight, 0);
        return body;
    }

    [Address("CannonSkins/Wooden")]
    public static SkinHolder Wooden(SceneObject root) => Rolling(root, "cannon/wheel-wooden", reach: 0.44f, radius: 0.27f);

    [Address("CannonSkins/Track")]
    public static SkinHolder Track(SceneObject root)
    {
        var belt = root.Child("Track", 0, 0.24f).Show("cannon/track", Order).Object;
        var wheels = Rolling(root, "cannon/roller", reach: 0.48f, radius: 0.24f);
        // Setting TrackView makes IsTrack true, and DefaultWheelSelector hands it on to the look.
        wheels.TrackView = belt.Add<TrackView>();
        wheels.TrackView.Radius = 0.21f;
        wheels.TrackView.Distance = 0.96f;
        wheels.TrackView.Items = [.. Enumerable.Range(0, 16).Select(_ => belt.Child("Link").Show("cannon/link", Order).Transform)];
        return wheels;
    }

    static DefaultWheelsHolder Rolling(SceneObject root, string sprite, float reach, float radius)
    {
        var wheels = root.Add<DefaultWheelsHolder>();
        // Each wheel's centre is one radius up, so its rim touches height 0: Wooden's wheels sit
        // at X = -0.44 and 0.44, Y = 0.27.
        wheels.SpriteRenderers =
        [
            root.Child("Wheel", -reach, radius).Show(sprite, Order),
            root.Child("Wheel", reach, radius).Show(sprite, Order),
        ];
        // Reads SpriteRenderers, so that list has to be filled first.
        wheels.WheelViews = [.. wheels.SpriteRenderers.Select(disc => WheelTemplates.Roll(disc, radius))];
        wheels.DefaultSprite = Sprite.Named(sprite);
        wheels.SatelliteSprite = Sprite.Named("cannon/roller");
        wheels.ExplodeDisabledParts = [root];
        return wheels;
    }
}
