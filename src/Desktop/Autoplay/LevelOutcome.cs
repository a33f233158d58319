using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Desktop.Autoplay;

/// <summary>What it took to win a level, and the coins that all its tries earned.</summary>
/// <param name="Seconds">The length of the winning try.</param>
/// <param name="Power">The weapon's level after the purchases.</param>
public sealed record LevelOutcome(int Level, LevelType Type, int Tries, float Seconds, double Coins, int Power)
{
    /// <summary>How many tries were lost because the bridge collapsed.</summary>
    public int Collapses { get; init; }

    /// <summary>The score of the last try. Always 0 for a map battle.</summary>
    public double HitPoints { get; init; }

    /// <summary>
    /// How many balls of each colour were on the screen, added up over all frames. The strongest balls come first. Empty if not counted.
    /// </summary>
    public long[] Colours { get; init; } = [];
}
