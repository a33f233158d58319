namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>Calculates the drawing orders of balls. They start higher for smaller balls and grow with each new ball.</summary>
public sealed class BallSortingOrderController : IDisposable
{
    const int DifferentBallsSizeCount = 10;
    const int NormalBallSortingOrderStep = 32;
    const int DragonBallSortingOrderStep = 23;
    const int NormalBallLayerMultiplier = 1000;
    const int DragonBallLayerMultiplier = 2000;
    const int MaxNormalBallLevel = 4;
    const int MaxDragonBallLevel = 2;

    readonly int[] spawnedBallCountLayer = new int[DifferentBallsSizeCount];

    internal static int CalculateSortingOrder(BallType type, int level, int index) =>
        type == BallType.Dragon
            ? index * DragonBallSortingOrderStep + (MaxDragonBallLevel - level) * DragonBallLayerMultiplier
            : index * NormalBallSortingOrderStep + (MaxNormalBallLevel - level) * NormalBallLayerMultiplier;

    /// <summary>Added to the drawing order of a ball. Smaller balls have a higher offset.</summary>
    internal static int GetSizeOffset(int level) => 9 - 3 * level;

    internal int GetNextSortingOrder(BallType type, int level) => CalculateSortingOrder(type, level, spawnedBallCountLayer[level]++);

    /// <summary>The order that the next ball would get.</summary>
    public int GetSortingOrder(BallType type, int level) => CalculateSortingOrder(type, level, spawnedBallCountLayer[level]);

    /// <summary>Restarts the count when the field is cleared.</summary>
    public void Dispose() => Array.Clear(spawnedBallCountLayer);
}
