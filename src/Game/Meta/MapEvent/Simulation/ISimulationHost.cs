namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>What the processor asks of the event that it runs in.</summary>
public interface ISimulationHost
{
    /// <summary>The backend decides the fights that an attacker doesn't plainly lose.</summary>
    bool IsServerUsed { get; }
    bool IsGoldenChestEnabled { get; }

    /// <summary>The ids of the chests that found a place.</summary>
    List<int> TrySpawnGoldenChests(int count);

    float GetOutpostAreaPercent(int outpostId);
}
