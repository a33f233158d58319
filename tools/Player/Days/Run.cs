using Tumbrix.Autoplay;

namespace Tumbrix.Player.Days;

/// <summary>The results of one simulated player.</summary>
sealed record Run(int Seed)
{
    public List<LevelOutcome> Levels { get; init; } = [];

    /// <summary>The level at which the player first met each feature, league, item tier and kind of level.</summary>
    public Dictionary<string, int> Firsts { get; init; } = [];

    public List<TableOpening> Tables { get; init; } = [];

    public List<TournamentOutcome> Tournaments { get; init; } = [];
}
