/*
 * Checks curve, path and damping arithmetic against results worked out by hand. The code under
 * test is called directly, with no scene or frame. Curves and paths are made afresh in each test,
 * and only the damping loop carries state, its place and velocity, from one call to the next.
 */
namespace Tumbrix.Engine.Tests.Animation;

public sealed class CurveTests
{
    [Theory]
    [InlineData(WrapMode.Clamp, 3.5f, 10)]
    [InlineData(WrapMode.Clamp, -1, 0)]
    [InlineData(WrapMode.Loop, 3.5f, 2.5f)]
    [InlineData(WrapMode.Loop, 0.5f, 7.5f)]
    [InlineData(WrapMode.PingPong, 3.5f, 7.5f)]
    public void Outside_its_keys_a_curve_wraps(WrapMode mode, float time, float expected)
    {
        // The line climbs 5 for each unit of time over a span of 2, so time 3.5 loops to 1.5 and
        // gives 2.5, but bounces back to 2.5 and gives 7.5.
        var curve = Curve.Linear((1, 0), (3, 10));
        curve.PreWrap = curve.PostWrap = mode;

        Assert.Equal(expected, curve.At(time), 0.001);
    }

    [Fact]
    public void Tangents_and_weights_shape_a_segment()
    {
        // Flat tangents give 3t² − 2t³, which is 0.1875 − 0.03125 at a quarter.
        Assert.Equal(0.15625, new Curve(new(0, 0), new(1, 1)).At(0.25f), 0.0001);
        Assert.Equal(0, new Curve(new(0, 0, OutTangent: float.PositiveInfinity), new(1, 1)).At(0.9f));
        // This weight moves the middle of the segment to time 0.75.
        Assert.Equal(0.5, new Curve(new(0, 0, OutWeight: 1, WeightedMode: WeightedMode.Out), new(1, 1)).At(0.75f), 0.0001);
        Assert.Equal(0, new Curve().At(1));
    }

    [Fact]
    public void A_path_is_walked_by_distance()
    {
        Vector2[] corners = [new(0, 0), new(4, 0), new(4, 3)];
        var open = new Path(corners);
        var closed = new Path(corners, closed: true);

        Assert.Equal((7, 12), (open.Length, closed.Length));
        // Distance 13 is past both ends: the open path stops at its last corner, while the closed
        // one wraps to 13 − 12 = 1.
        Assert.Equal((new Vector2(4, 3), new Vector2(1, 0)), (open.At(13), closed.At(13)));
        Assert.Equal(6, open.Nearest(new(9, 2)), 0.001);
        var smooth = Path.Through(corners);
        Assert.All(corners, knot => Assert.True(Vector2.Distance(knot, smooth.At(smooth.Nearest(knot))) < 0.001));
    }

    [Fact]
    public void Damping_keeps_its_speed_limit_and_never_passes_the_target()
    {
        float at = 0;
        float velocity = 0;
        for (int i = 0; i < 240; i++)
        {
            // A speed of 6 allows 0.1 in a sixtieth of a second, the most that the range below
            // accepts.
            float next = Motion.Damp(at, 10, ref velocity, 0.1f, maxSpeed: 6, delta: 1 / 60f);
            Assert.InRange(next, at, Math.Min(10, at + 0.1f));
            at = next;
        }
        Assert.Equal(10, at, 0.001);
        // The short way from 10 to 350 leads down through 0.
        Assert.True(Motion.DampAngle(10, 350, ref velocity, 0.1f, delta: 0.1f) < 10);
    }
}
