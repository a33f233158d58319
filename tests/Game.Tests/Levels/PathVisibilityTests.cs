using Tumbrix.Gameplay.Modes.Snake;

namespace Tumbrix.Game.Tests.Levels;

public sealed class PathVisibilityTests : GameTest
{
    // The screen shows x from -4.5 to 4.5. The path is the outline of a box that is 2 units high.
    [Theory]
    [InlineData(-1, 2, 10, -1)]
    [InlineData(-6.5f, 1.5f, 14, -4.5f)]
    [InlineData(6, 8, 0, 0)]
    public void Only_what_lies_on_the_screen_counts(float from, float to, float length, float firstX)
    {
        Game.Start();
        Vector3[] box = [new(from, 4, 0), new(to, 4, 0), new(to, 6, 0), new(from, 6, 0)];
        var visible = SplineVisibilityCalculator.CalculateVisibility(Camera.Main!, box);
        Assert.Equal(length, visible.Length, 0.01);
        Assert.Equal(firstX, visible.Start.X, 0.01);
    }
}
