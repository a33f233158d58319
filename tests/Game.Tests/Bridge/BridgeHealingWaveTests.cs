/*
 * Checks on three bare planks, without a level, how far a healing wave reaches and that it leaves
 * no offset behind.
 */
using Tumbrix.Gameplay.Modes.Bridge;

namespace Tumbrix.Game.Tests.Bridge;

public sealed class BridgeHealingWaveTests : EngineTest
{
    [Fact]
    public void A_wave_moves_a_plank_and_its_neighbour_only_and_leaves_them_as_they_were()
    {
        var bridge = new SceneObject("Bridge");
        List<Renderer> planks = [.. Enumerable.Range(0, 3).Select(x => bridge.Child("Plank", x).Add<Image>())];
        var wave = bridge.Add<BridgeHealingWave>(wave => wave.Planks = planks);

        wave.StartWave(2);
        wave.StartWave(0);
        Step(15);
        // Planks 1 and 2 are below their rest height by now, while plank 0 has not moved.
        Assert.Equal([0, -1, -1], planks.Select(plank => Math.Sign(plank.Transform.Position.Y)));
        Step(60);
        Assert.All(planks, plank => Assert.Equal(0, plank.Transform.Position.Y));
    }
}
