namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>How an attack will end for the attacker.</summary>
public enum MarchOutcomePrediction
{
    Win = 0,
    Lose = 1,

    /// <summary>The powers are equal, so either side may win.</summary>
    Uncertain = 2,
}
