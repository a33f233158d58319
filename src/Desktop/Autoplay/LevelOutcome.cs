namespace Tumbrix.Desktop.Autoplay;

/// <summary>What it took to win a level, and what it brought in over all its tries.</summary>
/// <param name="Seconds">Of the winning try.</param>
/// <param name="Power">The weapon's level after the purchases.</param>
/// <param name="Gain">The share by which they raised its damage a second.</param>
public sealed record LevelOutcome(int Level, int Tries, float Seconds, double Coins, int Upgrades, int Power, float Gain)
{
    /// <summary>The tries that were lost with the bridge.</summary>
    public int Collapses { get; init; }
}
