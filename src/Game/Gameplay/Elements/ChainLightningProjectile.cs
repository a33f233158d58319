using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The spark. It strikes by the chain's will and not by touch, so its collider stays off.</summary>
public sealed class ChainLightningProjectile : BaseProjectile
{
    protected override float DamageMultiplayer => ExtraDamageManager.GetMultiplierForType(ProjectileType.ChainLightning);
}
