/*
 * Turns a MapScenery into meshes under the given root. Build puts the sea and the patches into one
 * flat mesh, then adds one child per prop, where Plant repeats the same upright quad at every
 * place.
 */
namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Builds the land from its scenery: one mesh for everything flat, and one for each kind of upright picture.</summary>
static class MapLand
{
    // The sea has to fill the view wherever the camera looks.
    const float SeaReach = 400;

    static readonly Vector2[] corners = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];

    public static void Build(SceneObject root, MapScenery scenery, MapGround ground)
    {
        GroundMesh flat = new();
        flat.Fill(
            [
                [.. corners.Select(corner => (corner * 2 - Vector2.One) * SeaReach)],
            ],
            scenery.Sea
        );
        foreach (var patch in scenery.Patches)
            flat.Fill([MapGround.Points(patch.Outline)], patch.Color, patch.Height);
        flat.Into(root.Child("Land").Add<Mesh>(mesh => mesh.Order = MapLayers.Land));

        // Later props are drawn over earlier ones, but stay below the routes: index 0 gets -30,
        // and from index 9 on all share -21.
        foreach (var (index, prop) in scenery.Props.Index())
            root.Child(prop.Sprite).Add<Mesh>(mesh => Plant(mesh, prop, ground)).Order = Math.Min(
                MapLayers.Props + index,
                MapLayers.Routes - 1
            );
    }

    static void Plant(Mesh mesh, MapScenery.Prop prop, MapGround ground)
    {
        mesh.Sprite = Sprite.Named(prop.Sprite);
        mesh.Sprite.Prepare();
        var size = mesh.Sprite.Size * prop.Scale / Renderer.PixelsPerUnit;
        var places = MapGround.Points(prop.Places);
        // The quad hangs from a point in the middle and a tenth up from the bottom, so corner (0,
        // 0) becomes (-0.5, -0.1) times the size. That point lands on the place.
        Vector3[] quad =
        [
            .. corners.Select(corner => Vector3.Transform(new Vector3((corner - new Vector2(0.5f, 0.1f)) * size, 0), ground.Facing)),
        ];
        mesh.Vertices = [.. places.SelectMany(place => quad.Select(corner => new Vector3(place.X, 0, place.Y) + corner))];
        mesh.Uvs = [.. places.SelectMany(_ => corners)];
        // Four vertices belong to each place, so place 1 uses 4, 5, 6 and 4, 6, 7.
        mesh.Triangles =
        [
            .. Enumerable.Range(0, places.Length).SelectMany(index => ((int[])[0, 1, 2, 0, 2, 3]).Select(corner => index * 4 + corner)),
        ];
    }
}
