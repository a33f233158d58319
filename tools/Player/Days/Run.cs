using Tumbrix.Desktop.Autoplay;

namespace Tumbrix.Player.Days;

/// <summary>What one player went through.</summary>
sealed record Run(int Seed)
{
    public List<LevelOutcome> Levels { get; init; } = [];

    /// <summary>The player's level when each feature, league, item tier and kind of level was first met.</summary>
    public Dictionary<string, int> Firsts { get; init; } = [];

    public List<TableOpening> Tables { get; init; } = [];

    public List<TournamentOutcome> Tournaments { get; init; } = [];
}
