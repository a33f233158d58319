/*
 * Tests how one shot is laid out and how its damage becomes whole points. Each layout test builds
 * a ShotLayout from a small config and reads back bullet directions or spawn positions, while the
 * damage test calls one SpareDamage repeatedly.
 */
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Configs;

namespace Tumbrix.Game.Tests.Weapons;

public sealed class ShotTests : EngineTest
{
    /// <summary>
    /// A CenterShift of 0.5 moves the inner bullets halfway to an edge. Five bullets over 40
    /// degrees would stand at -20, -10, 0, 10, 20; the last row expects -15, 10 and 15 inside, so
    /// the middle one goes to the positive side.
    /// </summary>
    [Theory]
    [InlineData(3, 0, new[] { -20f, 0, 20 })]
    [InlineData(1, 0, new[] { -20f })]
    [InlineData(5, 0.5f, new[] { -20f, -15, 10, 15, 20 })]
    public void A_straight_fan_runs_from_edge_to_edge(int bullets, float centerShift, float[] angles)
    {
        var layout = Layout(
            bullets,
            new()
            {
                Mode = WeaponSpreadMode.Straight,
                Angle = 40,
                CenterShift = centerShift,
            }
        );

        Assert.Equal(angles, Enumerable.Range(0, bullets).Select(i => MathF.Round(layout.GetSpawnDirection(i).Angle - 90)));
    }

    [Fact]
    public void A_random_fan_fills_its_angle_and_the_middle_bullet_leads()
    {
        var layout = Layout(5, new() { Angle = 30, VerticalFlipRange = 0.4f });

        // If the angles are spread evenly, 200 draws miss a 2-degree end of the 30 degrees about
        // once in a million runs.
        float[] angles = [.. Enumerable.Range(0, 200).Select(_ => layout.GetSpawnDirection(0).Angle - 90)];

        Assert.InRange(angles.Min(), -15.01f, -13);
        Assert.InRange(angles.Max(), 13, 15.01f);
        // Index 2 is the middle of five bullets, so it gets the full 0.4.
        Assert.Equal(new(0, 0.4f), layout.GetSpawnPosition(default, 2, 1));
    }

    [Fact]
    public void A_flipping_barrel_begins_on_the_left()
    {
        ShotLayout layout = new(
            new()
            {
                SpawnPointOffset = new()
                {
                    IsEnabled = true,
                    PositionX = 1,
                    HorizontalFlipRange = 0.25f,
                },
            },
            1
        );

        // Odd shots sit at 1 - 0.25 and even ones at 1 + 0.25.
        Assert.Equal([0.75f, 1.25f, 0.75f], Enumerable.Range(1, 3).Select(shot => layout.GetSpawnPosition(default, 0, shot).X));
    }

    /// <summary>
    /// In the first row four quarters make exactly one point, yet it is paid only with the fifth
    /// shot. The row of 100 allows one extra point per shot, however late. An expected time of 0
    /// adds nothing, huge damage stops at long.MaxValue, and NaN deals 0.
    /// </summary>
    [Theory]
    [InlineData(2.25, 0.1f, 0.1f, new long[] { 2, 2, 2, 2, 3, 2 })]
    [InlineData(1, 0.75f, 0.5f, new long[] { 1, 1, 2, 1, 2 })]
    [InlineData(100, 1, 0.5f, new long[] { 101, 101 })]
    [InlineData(1, 0.1f, 0, new long[] { 1, 1 })]
    [InlineData(1e30, 0.2f, 0.1f, new[] { long.MaxValue, long.MaxValue })]
    [InlineData(double.NaN, 0.1f, 0.1f, new long[] { 0 })]
    public void Fractions_and_lateness_are_paid_out_in_whole_points(double damage, float real, float expected, long[] dealt)
    {
        // One instance must serve the whole row, because it carries the unpaid remainder between
        // calls.
        SpareDamage spare = new();

        Assert.Equal(dealt, dealt.Select(_ => spare.ProcessWithSpareDamage(damage, real, expected)).ToArray());
    }

    static ShotLayout Layout(int bullets, WeaponSpreadConfig spread) => new(new() { Spread = spread }, bullets);
}
