using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Desktop.Autoplay;

/// <summary>What it took to win a level, and what it brought in over all its tries.</summary>
/// <param name="Seconds">Of the winning try.</param>
/// <param name="Power">The weapon's level after the purchases.</param>
public sealed record LevelOutcome(int Level, LevelType Type, int Tries, float Seconds, double Coins, int Power)
{
    /// <summary>The tries that were lost with the bridge.</summary>
    public int Collapses { get; init; }

    /// <summary>The damage that the winning try took.</summary>
    public double HitPoints { get; init; }

    /// <summary>In how many frames a ball stood nearest to each colour of the scale, the strongest first, if somebody counted.</summary>
    public long[] Colours { get; init; } = [];
}
