/*
 * Checks the surroundings of a level in the started game: walls found by casting rays, a ceiling
 * that moves on the camera's signal, and clouds that drift in real time. The constructor starts
 * the game, so each test begins in the menu.
 */
using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Game.Tests.Surroundings;

public sealed class EnvironmentTests : GameTest
{
    public EnvironmentTests() => Game.Start();

    [Theory]
    [InlineData(-1, 0, 4.5f)]
    [InlineData(1, 0, 4.5f)]
    [InlineData(0, 1, 8.15f)]
    [InlineData(0, -1, 5)]
    public void Walls_enclose_the_view_of_a_level_and_face_inwards(float x, float y, float distance)
    {
        Game.Play().Driver.Wait(1);
        var hits = new Hit[1];

        // The ray starts at a height of 5, so a floor 5 below is at 0 and the ceiling is at 13.15.
        Assert.Equal(1, Physics.Ray(new(0, 5), new(x, y), 20, 1 << Layers.Wall, hits));
        Assert.Equal(distance, hits[0].Distance, 0.01f);
        Assert.True(Vector3.Distance(hits[0].Collider.Transform.Up, new(-x, -y, 0)) < 0.001f);
    }

    [Fact]
    public void The_ceiling_follows_the_camera()
    {
        Game.Signal<CameraMoveSignal>().Dispatch(new(0, 2, 0));
        Assert.Equal(10, Game.Get<EnvironmentColliderFitter>().TopCollider2D.Bounds.Min.Y, 0.01f);
    }

    [Fact]
    public void Clouds_keep_coming_round_while_time_stands_still()
    {
        var clouds = Scene.All<RandomCloudSpawner>().Single().Transform.Children;
        var cloud = clouds[0];
        var laps = 0;
        Time.Scale = 0;
        for (var second = 0; second < 110; second++)
        {
            var before = cloud.Position.X;
            Driver.Wait(1);
            // Clouds drift to the right, so a smaller X means that this one has jumped back for
            // another lap.
            laps += cloud.Position.X < before ? 1 : 0;
        }

        Assert.True(laps >= 2);
        // The clouds are reused, not added to.
        Assert.Equal(5, clouds.Count);
    }
}
