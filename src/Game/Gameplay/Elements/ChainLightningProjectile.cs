using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The spark. The controller decides which ball it strikes, so its collider stays off.</summary>
public sealed class ChainLightningProjectile : BaseProjectile
{
    protected override float DamageMultiplayer => ExtraDamageManager.GetMultiplierForType(ProjectileType.ChainLightning);
}
