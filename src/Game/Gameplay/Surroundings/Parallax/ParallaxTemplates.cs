/*
 * Builds the parallax environment in code under a given root, with the theme name choosing the
 * sprite folder. World lays out the landscape layers and clouds, then two alternatives next to
 * them: NoBridge with the ground, and Bridge with the banks, river and plank floor. The river has
 * to exist before Planks runs, because the floor view takes its image. Each Plank brings its own
 * animator, and Planks hands the same array of animators to the hit, highlight and revive
 * controllers. Orders run from -10 for the sky to -2 for the water, the higher ones in front.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Modes.Bridge.Looks;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>The parallax world: layers of a landscape, and in front of them either firm ground or a plank bridge over a river.</summary>
[Templates]
static class ParallaxTemplates
{
    const int PlankCount = 12;
    const float PlankPitch = 0.76f;
    /// <summary>
    /// Shared by the water, the shark's fin and the splash strip, so that the three move together
    /// when the river is raised or lowered.
    /// </summary>
    const float RiverY = -1.9f;
    const int Back = SortingLayers.Environment;

    [Address("Environment/Parallax")]
    public static EnvironmentController Parallax(SceneObject root) => World(root, "meadow");

    [Address("Environment/ParallaxAlternative")]
    public static EnvironmentController Alternative(SceneObject root) => World(root, "autumn");

    static ParallaxEnvironmentController World(SceneObject root, string theme)
    {
        var sky = Layer(root.Child("Sky", y: 7), $"theme/{theme}/sky", order: -10, distance: 1);
        var far = Layer(root.Child("Far", y: 3.2f), $"theme/{theme}/far", order: -8, distance: 0.6f);
        var near = Layer(root.Child("Near", y: 2.1f), $"theme/{theme}/near", order: -7, distance: 0.25f);
        root.Child("Clouds", y: 3)
            .Add<RandomCloudSpawner>(it => it.CloudTemplate = new Template<Image>("Cloud", cloud => Cloud(cloud, theme)));
        var noBridge = root.Child("NoBridge");
        var ground = noBridge.Child("Ground", y: -3.3f).Paint($"theme/{theme}/ground", Back, order: -5);
        var bridge = root.Child("Bridge");
        var banks = bridge.Child("Banks", y: -1.25f).Paint("bridge/banks", Back, order: -6);
        banks.Area = new(10, 2.6f);
        var river = River(bridge.Child("River", y: RiverY - 2.54f));
        // The plank floor is built in here because it needs the finished river image and hangs
        // below the bridge object, so it appears and disappears with the bridge.
        return root.Add<ParallaxEnvironmentController>(world =>
        {
            world.Walls = EnvironmentTemplates.Walls(root);
            world.BridgeState = bridge;
            world.NoBridgeState = noBridge;
            world.GroundRenderers = [ground];
            // The banks share the "ground" entry, so firm ground and river banks get the same
            // colour settings.
            world.HsvRenderers = [new("sky", sky), new("far", far), new("near", near), new("ground", ground, banks), new("river", river)];
            var floor = bridge.Child("Floor");
            world.FloorController = LavaTemplates.Floor(floor, Planks(floor, river), barY: -1.05f);
            // Starts on firm ground. ThemeManager sets the bridge again whenever it shows this
            // world.
            world.SetBridgeEnabled(false);
        });
    }

    static Image Layer(SceneObject place, string sprite, int order, float distance)
    {
        place.Add<ParallaxLayer>(layer => layer.Distance = distance);
        return place.Paint(sprite, Back, order);
    }

    static Image Cloud(SceneObject root, string theme)
    {
        // The picture sits on a child because RandomCloudSpawner overwrites the scale of the cloud
        // itself with 1 to 1.5. The two scales multiply, so clouds appear at 0.65 to 0.975 of the
        // sprite's size.
        var picture = root.Child("Picture").Paint($"theme/{theme}/cloud", Back, order: -9);
        picture.Transform.LocalScale = new(0.65f);
        return picture;
    }

    static Image River(SceneObject place)
    {
        var water = place.Paint("bridge/water", Back, order: -2);
        water.Mode = ImageMode.Tiled;
        water.Area = new(10, 5.6f);
        // Stretches one copy of the pattern over the area's width of 10 units. With 100 pixels per
        // unit and a sprite 500 pixels wide, the scale is 10 * 100 / 500 = 2. The 10 has to match
        // the width of Area.
        water.PatternScale = 10 * Renderer.PixelsPerUnit / water.Sprite!.Size.X;
        place.Add<Current>(current => current.TilesASecond = 0.04f);
        // The fin is a sibling of the river, so its height is measured from the bridge object and
        // not from the river's lower centre.
        var shark = place.Parent!.Child("Shark", y: RiverY + 0.14f);
        shark.Paint("bridge/shark-fin", Back, order: -3);
        // The component sits on the river and not on the fin, because it switches the fin off
        // between appearances and would stop its own routine with it.
        place.Add<SharkAnimationComponent>(it => it.Shark = shark);
        return water;
    }

    static FloorViewParallax Planks(SceneObject floor, Image river)
    {
        // Centres the row on the floor: plank 0 lies at (0 - 5.5) * 0.76 = -4.18 and plank 11 at
        // 4.18. The colliders are 0.7 wide, which leaves gaps of 0.06.
        var planks = Enumerable.Range(0, PlankCount).Select(i => Plank(floor, (i - (PlankCount - 1) / 2f) * PlankPitch)).ToArray();
        Animator[] animators = [.. planks.Select(plank => plank.Animator!)];
        foreach (int side in new[] { -1, 1 })
            floor.Child("Post", side * Field.HalfWidth, -0.6f).Paint("bridge/post", Back, order: -3);
        return floor.Add<FloorViewParallax>(view =>
        {
            view.ForwardLayers = [river];
            view.RiverSplashSpawners = [Splashes(floor.Child("Splashes", y: RiverY - 0.1f))];
            view.HitEffectController = floor.Add<ParallaxBridgeHitEffectController>(it => it.Planks = animators);
            view.HighlightEffectController = floor.Add<ParallaxBridgeHighlightEffectController>(it => it.Planks = animators);
            view.ReviveEffectController = floor.Add<ParallaxBridgeReviveEffectController>(it => it.Planks = animators);
            view.ReviveEffectController.HealFx = floor.Child("Heal").Spray("plank-healing");
            // With 12 planks the groups hold the indices 5 down to 0 and 6 up to 11.
            view.DestroyEffectController = floor.Add<ParallaxBridgeDestroyEffectController>(it =>
            {
                // Each half falls from the middle outwards.
                it.PartGroups =
                [
                    [.. Enumerable.Reverse(planks[..(PlankCount / 2)])],
                    planks[(PlankCount / 2)..],
                ];
                it.DestroyEffects =
                [
                    .. new[] { -3.4f, -1.1f, 1.1f, 3.4f }.Select(x => floor.Child("Splinters", x).Spray("plank-splinters")),
                ];
            });
        });
    }

    /// <summary>
    /// Collider, body and animator belong to the root, while rail and board hang on "Look". The dip
    /// of a hit therefore moves the pictures and leaves the collider where it is.
    /// </summary>
    static ParallaxBridgePart Plank(SceneObject floor, float x)
    {
        var root = floor.Child("Plank", x, -0.23f);
        root.Layer = Layers.Debris;
        root.Add<BoxCollider>(box => box.Size = new(0.7f, 0.4f));
        var look = root.Child("Look");
        look.Child("Rail", y: 0.66f).Paint("bridge/rail", Back, order: -4);
        var board = look.Paint("bridge/plank", Back, order: -3);
        return root.Add<ParallaxBridgePart>(part =>
        {
            // Taken while the body is still disabled, so it is the plank's resting place in the
            // row.
            part.InitialLocalPosition = root.Transform.LocalPosition;
            part.Rigbody = root.Add<Body>(body => body.IsEnabled = false);
            part.Animator = root.Add<Animator>(animator => Animate(animator, board));
        });
    }

    static void Animate(Animator animator, Image board)
    {
        // Moves the whole "Look" object, so the rail dips along with the board. It writes x and z
        // as 0, which is right only while "Look" stands at the plank's origin.
        var dip = new AnimatedValue(y => board.Transform.LocalPosition = new(0, y, 0));
        animator.OnRealTime = true;
        var states = animator.State("Idle");
        Add(ParallaxBridgeHitEffectController.Hit, new AnimationClip().Track(dip, (0, 0), (0.06f, -0.18f), (0.2f, 0.04f), (0.32f, 0)));
        Add(ParallaxBridgeHighlightEffectController.Highlight, Glint(White));
        Add(ParallaxBridgeReviveEffectController.Revive, Glint(Green));

        // One name serves as both state and trigger, so the controllers' constants are enough to
        // start a clip. Each clip starts from Idle and returns there.
        void Add(string name, AnimationClip clip) => states.State(name, clip, then: "Idle").OnTrigger(name, to: name, from: "Idle");

        // The flash begins and ends at alpha 0, so no tint stays on the board after the clip.
        AnimationClip Glint(Color color) =>
            new AnimationClip().Track(alpha => board.Flash = color.WithAlpha(alpha), (0, 0), (0.08f, 0.7f), (0.25f, 0));
    }

    static ParallaxRiverSplashSpawner Splashes(SceneObject strip)
    {
        strip.Layer = Layers.Liquid;
        // The scale carries the strip's size, because the spawner spreads splashes by
        // LocalScale.Y: half of 0.2 gives up to 0.1 above or below the centre. The unit box
        // becomes 12 by 0.2 through the same scale.
        strip.Transform.LocalScale = new(12, 0.2f, 1);
        strip.Add<BoxCollider>(box => box.Size = Vector2.One);
        return strip.Add<ParallaxRiverSplashSpawner>();
    }
}
