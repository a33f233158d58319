using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Autoplay;

/// <summary>The result of a level that was played until it was won, or of a single map battle.</summary>
/// <param name="Seconds">The length of the winning try. 0 if a map battle was lost.</param>
/// <param name="Coins">The coins that all tries earned. Always 0 for a map battle.</param>
/// <param name="Power">The weapon's upgrade level at the end.</param>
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
