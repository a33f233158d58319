/*
 * Builds the scene objects of a bridge over lava and wires their components together. Lava is the
 * entry point: it lays out the gorge, lets Pool build the lava, and passes the view made by Stones
 * to Floor, which adds the FloorController and a canvas in the world for health. Within Pool, Skin
 * makes the deformable surface with its collider and interaction controller, and returns the mesh
 * to which the rocks are anchored. Child positions are local to their parents, but the lava's
 * deformation points are in world space.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Surroundings;
using Tumbrix.Gameplay.Surroundings.Deformation;

namespace Tumbrix.Gameplay.Modes.Bridge.Looks;

/// <summary>The stone bridge, and the gorge with lava below it.</summary>
[Templates]
public static class LavaTemplates
{
    const int StonesAHalf = 5;
    const float Surface = -1.95f;
    const float LavaWidth = 12;

    /// <summary>The distance from the top of a stone's sprite to the point about which the stone turns.</summary>
    const float StoneMiddle = 0.44f;
    static readonly Color Heat = Color.Hex(0xFF8A2B);

    [Address("Environment/Lava")]
    public static EnvironmentController Lava(SceneObject root)
    {
        var scenery = root.Child("Scenery");
        scenery.Child("Gorge", y: -1.55f).Paint("bridge/gorge", SortingLayers.Environment, order: -4).Area = new(10, 3.2f);
        Pool(scenery.Child("Lava", y: Surface));
        var floor = scenery.Child("Floor");
        return root.Add<DestroyableFloorEnvironmentController>(world =>
        {
            world.Walls = EnvironmentTemplates.Walls(root);
            world.Scenery = scenery.Add<CanvasGroup>();
            world.FloorController = Floor(floor, Stones(floor), barY: -1.42f);
        });
    }

    /// <summary>Completes a bridge whose look has been built: adds its rules and a place for its health bar.</summary>
    internal static FloorController Floor(SceneObject floor, FloorViewBase view, float barY)
    {
        // Makes 120 canvas units one unit of the holder's parent, so something 420 wide on this
        // canvas measures 3.5 there.
        const float CanvasUnit = 1 / 120f;
        var holder = floor.Child("Health", y: barY);
        holder.Add<Canvas>(canvas =>
        {
            canvas.InWorld = true;
            canvas.SortingLayer = SortingLayers.Drop;
            canvas.Order = -1;
        });
        holder.Transform.LocalScale = new(CanvasUnit);
        return floor.Add<FloorController>(controller =>
        {
            controller.FloorView = view;
            controller.HealthViewHolder = holder.Transform;
        });
    }

    static FloorView Stones(SceneObject floor)
    {
        var stones = floor.Child("Stones");
        var glow = Band(floor.Child("Highlight", y: -0.3f), Color.White);
        // The highlight starts inactive, so a newly built bridge doesn't glow.
        glow.Object.IsActive = false;
        var danger = floor.Child("Danger");
        return floor.Add<FloorView>(view =>
        {
            view.StonesParent = stones.Transform;
            // The range runs from -5 to 4, and the added half centres the row: ten stones at -4.5,
            // -3.5 and so on up to 4.5, one unit apart.
            view.Stones = [.. Enumerable.Range(-StonesAHalf, 2 * StonesAHalf).Select(place => Stone(stones, place + 0.5f))];
            view.GlowSprite = glow;
            view.Crumbs = floor.Child("Crumbs").Spray("bridge-crumbs", SortingLayers.Environment, order: -3);
            view.DestroyGlowView = danger.Add<FloorDestroyGlowView>(flash =>
            {
                flash.BridgeFlash = Band(danger.Child("Bridge", y: -0.3f), Color.Hex(0xFF2A1E));
                flash.BridgeFlash.Material = Material.Plain;
                flash.BallFlash = danger.Child("Ball").Paint("ball/flash", SortingLayers.Ball, order: 0);
                flash.BallFlash.Color = Color.Hex(0xFF2A1E);
                flash.Disable();
            });
        });
    }

    static FloorStone Stone(SceneObject stones, float x)
    {
        // Subtracting StoneMiddle puts the turning point at 0.04 - 0.44 = -0.4, which leaves the
        // stone's top at 0.04. The pivot below must use the same constant, or the top would shift.
        var root = stones.Child("Stone", x, 0.04f - StoneMiddle);
        root.Layer = Layers.Debris;
        return root.Add<FloorStone>(stone =>
        {
            // Recorded after the child has been placed, so that it holds the stone's resting
            // position within the row.
            stone.Home = root.Transform.LocalPosition;
            // One sprite for each stage of wear. The cast drops the half, so the stones at -4.5
            // and 4.5 both use number 4 and those at -0.5 and 0.5 use number 0; FlipX mirrors the
            // left one of each pair. Another stone in each half needs another set of sprites.
            stone.Looks =
            [
                .. Enumerable.Range(0, FloorStone.Stages).Select(wear => Sprite.Named($"bridge/stone-{(int)Math.Abs(x)}-{wear}")),
            ];
            stone.Image = root.Paint(stone.Looks[0].Name, SortingLayers.Environment, order: -2);
            // The pivot is a share of the height counted from the bottom: 1 - 0.44 / 2.2 = 0.8,
            // which is 0.44 below the top of a picture 2.2 high.
            stone.Image.Pivot = new(0.5f, 1 - StoneMiddle / 2.2f);
            stone.Image.FlipX = x < 0;
            // Body and collider both start disabled, so physics leaves the stone in its place in
            // the row until they are enabled.
            stone.Body = root.Add<Body>(body => body.IsEnabled = false);
            stone.Collider = root.Add<BoxCollider>(box => box.Size = new(0.9f, 0.8f));
            stone.Collider.IsEnabled = false;
        });
    }

    /// <summary>Adds a soft light along the whole width of the lava.</summary>
    static Image Band(SceneObject place, Color color, float height = 1.7f)
    {
        var band = place.Paint("fx/trail", SortingLayers.Environment, order: -1);
        band.Area = new(LavaWidth, height);
        band.Material = Material.Additive;
        band.Color = color;
        return band;
    }

    static void Pool(SceneObject lava)
    {
        Band(lava.Child("Glow", y: 0.2f), Heat.WithAlpha(0.5f), height: 2.4f);
        lava.Child("Embers").Spray("lava-embers", SortingLayers.Environment, order: -3).Material = Material.Additive;
        // The surface has to exist before the rocks, because each rock's anchor takes its mesh.
        var skin = Skin(lava.Child("Surface", y: -0.84f));
        foreach (float x in new[] { -3.1f, 2.7f })
        {
            var rock = lava.Child("Rock", x, 0.05f);
            rock.Paint("bridge/lava-rock", SortingLayers.Drop, order: -9).FlipX = x < 0;
            rock.Add<MeshAnchor>(anchor =>
            {
                anchor.MeshSource = skin;
                anchor.AttachPoint = new(0, -0.3f, 0);
                anchor.UseOffset = true;
            });
        }
        var deep = lava.Child("Deep", y: -3.75f).Paint("bridge/lava-deep", SortingLayers.Drop, order: -7);
        deep.Mode = ImageMode.Tiled;
        deep.Area = new(LavaWidth, 5.2f);
        // The lava's width in pixels divided by the picture's own width. At 100 pixels per unit, a
        // picture 600 wide would get 12 * 100 / 600 = 2.
        deep.PatternScale = LavaWidth * Renderer.PixelsPerUnit / deep.Sprite!.Size.X;
        deep.Object.Add<Current>();
        lava.Child("Shimmer", y: -0.6f).Spray("lava-shimmer", SortingLayers.Drop, order: -5).Material = Material.Additive;
        lava.Child("Spits", y: -0.1f).Spray("lava-spits", SortingLayers.Drop, order: -10);
        lava.Child("Bubbles", y: -0.4f).Spray("lava-bubbles", SortingLayers.Drop, order: -6);
    }

    static Mesh Skin(SceneObject surface)
    {
        surface.Layer = Layers.Liquid;
        var sprite = surface.Add<DeformableSprite>(it =>
        {
            it.Sprite = Sprite.Named("bridge/lava");
            // Chosen so that the whole picture spans LavaWidth: one 1200 pixels wide gets 1200 /
            // 12 = 100 pixels per metre.
            it.PixelPerMeter = it.Sprite.Size.X / LavaWidth;
            it.SortingLayer = SortingLayers.Drop;
            it.SortingOrder = -8;
        });
        // The collider is a little smaller than the picture, whose upper edge is air and glow.
        var collider = surface.Add<PolygonCollider>(it =>
            it.Points = [new(-5.9f, 0.8f), new(5.9f, 0.8f), new(5.9f, -0.9f), new(-5.9f, -0.9f)]
        );
        // UpdateCollider runs last, once the polygon has its points and the density settings are
        // in place.
        surface
            .Add<DensityPolygonCollider2D>(it =>
            {
                it.UsePhysicalShape = false;
                it.ColliderDensityDistance = 1;
            })
            .UpdateCollider();
        surface
            .Add<LavaInteractionController>(it =>
            {
                it.Collider = collider;
                // Nine points, with x from -4 to 4, at a height of -1.95 - 0.4 = -2.35. They are
                // world positions built from the local Surface height, so they match the lava when
                // the root stands at the world's origin; moving the root means moving them too.
                it.DeformationPoints = [.. Enumerable.Range(-4, 9).Select(x => new Vector3(x, Surface - 0.4f, 0))];
            })
            .DeformableObject = surface.Add<DeformableObject>(it => it.Parameters.GUID = DeformationPresets.Lava);
        return sprite.Mesh;
    }
}
