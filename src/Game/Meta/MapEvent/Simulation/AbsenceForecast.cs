namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>What will happen while the player is away.</summary>
public sealed class AbsenceForecast
{
    /// <summary>How each planned attack will end, by the id of its march.</summary>
    public Dictionary<int, MarchOutcomePrediction> Attacks { get; } = [];

    /// <summary>The state of the map at each wave of attacks, in chronological order.</summary>
    public List<PredictedStateInfo> States { get; } = [];
}

/// <summary>The outposts that the player will hold when a wave comes.</summary>
public sealed record PredictedStateInfo(DateTime Time, List<int> PlayerOutposts);
