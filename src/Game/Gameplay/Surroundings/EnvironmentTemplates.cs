/*
 * Builds the collision bounds of the field and the classic world from code. Colliders places every
 * bound through Bound, hands the top and bottom ones to the fitter, which later moves the top with
 * the camera, and hands the floor to the controller that switches it on and off. Classic builds
 * only pictures: its side walls come from Walls and stay hidden until the world's SetWallsState
 * shows them.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Surroundings;

/// <summary>The bounds of the field, and the root of the classic world.</summary>
[Templates]
public static class EnvironmentTemplates
{
    internal const string CollidersAddress = "Environment/Colliders";

    const float FieldHeight = 13.15f;
    const float WallLength = 40;

    /// <summary>Fast bullets would fly through a thin wall.</summary>
    const float WallThickness = 2;

    [Address(CollidersAddress)]
    public static EnvironmentCollidersController Colliders(SceneObject root)
    {
        const float Behind = EnvironmentColliderFitter.FaceDistance;
        Bound(root.Child("Left", x: -Field.HalfWidth - Behind), Layers.Wall, -90);
        Bound(root.Child("Right", x: Field.HalfWidth + Behind), Layers.Wall, 90);
        root.Add<EnvironmentColliderFitter>(fitter =>
        {
            fitter.TopCollider2D = Bound(root.Child("Top", y: FieldHeight + Behind), Layers.Wall, 180);
            fitter.BottomCollider2D = Bound(root.Child("Bottom", y: -Behind), Layers.Wall, 0);
        });
        // Lies exactly where Bottom does but on another layer, so switching this object off leaves
        // Bottom in place.
        var floor = Bound(root.Child("Floor", y: -Behind), Layers.Environment, 0).Object;
        return root.Add<EnvironmentCollidersController>(controller => controller.Floor = floor);
    }

    [Address("Environment/Classic")]
    public static EnvironmentController Classic(SceneObject root) => root.Add<EnvironmentController>(world => world.Walls = Walls(root));

    /// <summary>Adds a wall whose up direction points into the field: bullets are reflected about that direction.</summary>
    static BoxCollider Bound(SceneObject bound, int layer, float angle)
    {
        bound.Layer = layer;
        bound.Transform.LocalAngle = angle;
        return bound.Add<BoxCollider>(box =>
        {
            box.Size = new(WallLength, WallThickness);
            // Puts the inner face FaceDistance above the object's origin and all the thickness
            // behind it: 0.5 - 2 / 2 = -0.5, so the box spans -1.5 to 0.5. The floor, at y -0.5,
            // thus has its face at 0.
            box.Offset = new(0, EnvironmentColliderFitter.FaceDistance - WallThickness / 2);
        });
    }

    internal static SceneObject[] Walls(SceneObject root) => [Wall(root, side: -1), Wall(root, side: 1)];

    static SceneObject Wall(SceneObject root, int side)
    {
        // The picture is centred half its length outside the field, so its inner edge meets the
        // field's edge.
        var wall = root.Child("Wall", side * (Field.HalfWidth + WallLength / 2));
        wall.IsActive = false;
        wall.Paint("bridge/wall", SortingLayers.Drop, area: new(WallLength)).Mode = ImageMode.Tiled;
        return wall;
    }
}
