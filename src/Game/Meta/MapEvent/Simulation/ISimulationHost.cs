namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>What the simulation's processor needs from the event.</summary>
public interface ISimulationHost
{
    /// <summary>
    /// Whether a server runs the event. The server then decides all fights except those that the attacker is sure to lose.
    /// </summary>
    bool IsServerUsed { get; }
    bool IsGoldenChestEnabled { get; }

    /// <summary>Adds this many golden chests, or fewer if there are not enough free places. Returns the ids of the new chests.</summary>
    List<int> TrySpawnGoldenChests(int count);

    float GetOutpostAreaPercent(int outpostId);
}
