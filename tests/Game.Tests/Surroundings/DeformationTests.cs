/*
 * Checks soft sheets that are dented by impulses, along with what depends on them: the collider's
 * outline and objects anchored to the mesh. Sheet builds the object with its sprite, collider and
 * parameters. A test then pushes it with AddImpulse, runs engine steps and compares positions with
 * those at rest. The tests for edge points and hues call the calculation directly and need no
 * steps.
 */
using Tumbrix.Gameplay.Surroundings.Deformation;
using Tumbrix.Gameplay.Surroundings.Parallax;

namespace Tumbrix.Game.Tests.Surroundings;

public sealed class DeformationTests : EngineTest
{
    /// <summary>
    /// The expected numbers are vertices, one more than the cells. A sheet 2 wide and 1 high has 10
    /// by 5 cells, so 11 by 6 vertices.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 6, 6)]
    [InlineData(2, 1, 11, 6)]
    [InlineData(1, 2.5f, 6, 13)] // 12.5 cells go to the even 12.
    public void The_shorter_side_has_five_cells_and_the_longer_as_many_as_keep_them_square(float width, float height, int across, int down)
    {
        var sprite = Sheet(new(width, height, 1)).Object.Get<DeformableSprite>()!;
        Assert.Equal((across, down), sprite.GetVerticesDimension());
        Assert.Equal(new Vector2(0, 1), sprite.Mesh.Uvs[0]);
    }

    /// <summary>
    /// Without elasticity nothing pulls the sheet back and the dent stays. With 1.5 it springs back
    /// to its old shape.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1.5f, false)]
    public void A_dent_takes_the_collider_and_an_anchor_along_and_stays_unless_there_are_springs(float elasticity, bool stays)
    {
        var sheet = Sheet(
            Vector3.One,
            new()
            {
                Elasticity = elasticity,
                Damping = 0.3f,
                ForceCurve = Curve.Linear((0, 1), (0.3f, 0)),
            }
        );
        var collider = sheet.Object.Get<PolygonCollider>()!;
        var rider = new SceneObject("Rider").Add<MeshAnchor>(anchor =>
        {
            anchor.MeshSource = sheet.Object.Get<Mesh>();
            anchor.AttachPoint = new(0, 0.45f, 0);
        });
        // Lets the collider and the anchor take their places before the height at rest is read.
        Step(2);
        // The points are 0.25 apart, so Points[2] is the middle of the upper edge.
        float top = collider.Points[2].Y;

        // Pushes down on the middle of the upper edge. The force falls to nothing at a distance of
        // 0.3, so the dent stays local.
        sheet.AddImpulse(new(0, 0.5f, 0), -Vector3.UnitY, 20);
        Step(3);
        Assert.InRange(collider.Points[2].Y, 0, top - 0.02f);
        // The anchor began at 0.45, so it has to sink by 0.02, the same as the collider's point.
        Assert.InRange(rider.Transform.Position.Y, 0, 0.43f);
        // Gives the springs time to come to rest. Then 0.01 below the old height decides whether a
        // dent is left.
        Step(400);
        Assert.Equal(stays, collider.Points[2].Y < top - 0.01f);
    }

    /// <summary>
    /// In the first case the curve is flat, so all vertices get the same force and there is nothing
    /// to deform. In the second the force fades with distance, but resistance holds the vertices at
    /// their start.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(0, true)]
    public void Neither_a_push_on_everything_nor_one_against_full_resistance_moves_anything(float farForce, bool resists)
    {
        var parameters = new DeformationParameters
        {
            ForceCurve = Curve.Linear((0, 1), (1, farForce)),
            Resistance = resists,
            ResistanceMethod = ResistanceType.DistanceToStartPosition,
        };
        var sheet = Sheet(Vector3.One, parameters);
        // A copy, so that the comparison still has the old positions if the mesh is changed in
        // place.
        Vector3[] before = [.. sheet.Object.Get<Mesh>()!.Vertices];
        sheet.AddImpulse(Vector3.Zero, Vector3.UnitX, 50);
        Step(5);
        Assert.Equal(before, sheet.Object.Get<Mesh>()!.Vertices, (a, b) => Vector3.Distance(a, b) < 1e-5f);
    }

    /// <summary>
    /// The two points form a closed outline, so the edge is walked there and back and its inner
    /// points count twice. At a distance of 0.25, a length of 1 has 3 inner points, 8 in all, and
    /// 1.125 has room for 4. Divide cuts the edge into equal parts: 4 parts have 3 inner points at
    /// any length.
    /// </summary>
    [Theory]
    [InlineData(DensityPlacementMethod.Constant, 1, 1, 3)]
    [InlineData(DensityPlacementMethod.Constant, 1, 1.125f, 4)]
    [InlineData(DensityPlacementMethod.Divide, 4, 7, 3)]
    [InlineData(DensityPlacementMethod.Divide, 1, 7, 0)]
    public void Points_are_put_along_each_edge(DensityPlacementMethod method, int density, float length, int inner) =>
        Assert.Equal(
            2 + 2 * inner,
            DensityPolygonCollider2D.GetPolygonVertices([Vector2.Zero, new(length, 0)], method, density, 0.25f).Count
        );

    [Fact]
    public void An_anchor_beside_the_mesh_switches_itself_off()
    {
        var mesh = Sheet(Vector3.One).Object.Get<Mesh>();
        // Gives the mesh but no attach point, unlike the rider on the dented sheet.
        var rider = new SceneObject("Rider").Add<MeshAnchor>(anchor => anchor.MeshSource = mesh);
        Step(2);
        Assert.False(rider.IsEnabled);
    }

    /// <summary>
    /// The result may leave the range from 0 to 360, so that plain blending takes the short way:
    /// from 350 to 10 it runs up to 370, 20 degrees instead of 340. At exactly 180 both ways are
    /// equal and the target stays as it is.
    /// </summary>
    [Theory]
    [InlineData(350, 10, 370)]
    [InlineData(10, 350, -10)]
    [InlineData(0, 180, 180)]
    public void A_hue_goes_the_short_way_round(float from, float to, float expected) =>
        Assert.Equal(
            expected,
            new HsvRenderers("") { Hsv = new(from, 1, 1) }
                .Nearest(new(to, 1, 1))
                .X
        );

    /// <summary>A sheet that is one unit wide and high before scaling.</summary>
    static DeformableObject Sheet(Vector3 scale, DeformationParameters? parameters = null) =>
        new Template<DeformableObject>("Sheet", root =>
        {
            root.Transform.LocalScale = scale;
            // As many pixels per unit as the sprite is wide, which makes it one unit wide.
            root.Add<DeformableSprite>(it => it.Sprite = Sprite.White).PixelPerMeter = Sprite.White.Size.X;
            root.Add<DensityPolygonCollider2D>(it => it.ColliderDensityDistance = 0.25f).UpdateCollider();
            return root.Add<DeformableObject>(it => it.Parameters = parameters ?? new());
        }).Copy(null);
}
