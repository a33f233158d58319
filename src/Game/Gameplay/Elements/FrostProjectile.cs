using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The frost that hurts a frozen ball.</summary>
public sealed class FrostProjectile : ClingingProjectile
{
    protected override float DamageMultiplayer => ExtraDamageManager.GetMultiplierForType(ProjectileType.Frost);
}
