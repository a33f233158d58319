/*
 * Checks how a Transform combines its place, angle and scale with those above it. The tests build
 * short chains of scene objects, set local values high in the chain and compare world values at
 * its end, within 0.01.
 */
namespace Tumbrix.Engine.Tests.Scenes;

public sealed class TransformTests : EngineTest
{
    [Fact]
    public void A_child_follows_what_moves_above_it_and_can_keep_its_place_when_handed_over()
    {
        var parent = new SceneObject("Parent").Transform;
        var child = parent.Object.Child("Between").Child("Child", x: 1).Transform;
        AssertNear(new(1, 0, 0), child.Position);

        parent.LocalPosition = new(5, 0, 0);
        parent.LocalAngle = 90;
        parent.LocalScale = new(2);
        // The child's distance of 1 is doubled to 2, turned by 90 degrees from x to y and moved by
        // 5 along x.
        AssertNear(new(5, 2, 0), child.Position);

        child.SetParent(null, keepWorld: true);
        AssertNear(new(5, 2, 0), child.LocalPosition);
        AssertNear(new(2), child.LocalScale);
        Assert.Equal(90, child.LocalAngle, 0.01);
        // An object cannot hang below its own child, as that would close a circle.
        Assert.Throws<InvalidOperationException>(() => parent.SetParent(parent.Children[0]));
    }

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(-45, 170, -120)]
    public void Angles_turn_about_z_then_x_then_y(float x, float y, float z)
    {
        var aboutY = new SceneObject("Y");
        var aboutX = aboutY.Child("X");
        // In this nesting the innermost turn, the one about z, applies first.
        var aboutZ = aboutX.Child("Z");
        aboutY.Transform.LocalAngles = new(0, y, 0);
        aboutX.Transform.LocalAngles = new(x, 0, 0);
        aboutZ.Transform.LocalAngle = z;

        AssertNear(new(x, y, z), aboutZ.Transform.Angles);
        AssertNear(Vector3.One, aboutZ.Transform.PointToLocal(aboutZ.Transform.PointToWorld(Vector3.One)));
    }

    static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual}, not {expected}");
}
