namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>What will happen while the player is away.</summary>
public sealed class AbsenceForecast
{
    /// <summary>By the id of each planned march.</summary>
    public Dictionary<int, MarchOutcomePrediction> Attacks { get; } = [];

    /// <summary>One for each wave, in the order of time.</summary>
    public List<PredictedStateInfo> States { get; } = [];
}

/// <summary>The outposts that the player will hold when a wave comes.</summary>
public sealed record PredictedStateInfo(DateTime Time, List<int> PlayerOutposts);
