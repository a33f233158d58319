namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>A forecast of the attacks on the absent player.</summary>
public sealed class AbsenceForecast
{
    /// <summary>How each planned attack will end, by the id of its march.</summary>
    public Dictionary<int, MarchOutcomePrediction> Attacks { get; } = [];

    /// <summary>Which outposts the player will hold at certain times, in chronological order.</summary>
    public List<PredictedStateInfo> States { get; } = [];
}

public sealed record PredictedStateInfo(DateTime Time, List<int> PlayerOutposts);
