namespace Tumbrix.Gameplay.Fx;

/// <summary>Lets currencies burst out and fly to their counters.</summary>
[NotYet("Nothing flies.")]
public sealed class BurstEffectManager
{
    public Task BurstEffectPoolWarmUpTask => Task.CompletedTask;

    public void DoBurstEffect(Vector2 offset, int numberToSpawn, InventoryType inventoryType) { }
}
