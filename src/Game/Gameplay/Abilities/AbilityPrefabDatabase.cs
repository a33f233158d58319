namespace Tumbrix.Gameplay.Abilities;

/// <summary>The templates of the abilities' objects.</summary>
public sealed class AbilityPrefabDatabase : AssetReferenceContainer<AssetPair, Template>
{
    internal const string TurretId = "Turret";
    internal const string BarrierId = "Barrier";
    internal const string ShockWaveId = "ShockWave";
    public const string LaserBeamId = "LaserBeam";

    /// <summary>Null when the template is missing or of another type.</summary>
    public async Task<Template<T>?> GetControllerPrefabAsync<T>(object requester, string id, CancellationToken token = default)
        where T : Component => await GetAsync(requester, id, token) as Template<T>;
}
