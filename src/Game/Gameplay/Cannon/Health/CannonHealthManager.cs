namespace Tumbrix.Gameplay.Cannon.Health;

/// <summary>The main cannon's health from level to level. Exists only in health mode.</summary>
public sealed class CannonHealthManager
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    float? fullHealth;

    /// <summary>Computed on first use, because the cannon is built before this class could run an Init method.</summary>
    public float FullHealth => fullHealth ??= Math.Max(1, (float)remoteConfigsManager.CannonHealthConfig.FullHealthFormula.Compute());

    /// <summary>If the game was closed after the cannon was destroyed, the cannon has its full health at the next start.</summary>
    internal float SavedHealth =>
        playerDataManager.Get<CannonHealthData>().HealthPercentage is > 0 and < 100 and var percent
            ? percent / 100 * FullHealth
            : FullHealth;

    internal void Save(float health)
    {
        playerDataManager.Get<CannonHealthData>().HealthPercentage = health / FullHealth * 100;
        playerDataManager.Save<CannonHealthData>();
    }
}
