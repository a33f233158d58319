using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The spark of a chain lightning. Its controller chooses the balls to strike, so its collider stays off.</summary>
public sealed class ChainLightningProjectile : BaseProjectile
{
    protected override float DamageMultiplayer => ExtraDamageManager.GetMultiplierForType(ProjectileType.ChainLightning);
}
