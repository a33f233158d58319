/*
 * Supplies the flame missile upgrade with its spawn object and damage formula, read from the
 * remote config at each access.
 */
using Tumbrix.Gameplay.Missiles;

namespace Tumbrix.Gameplay.Perks.Controllers;

sealed class FlameUpgradePerkController() : UpgradePerkController<FlameMissileManager>(PerkType.FlameUpgrade)
{
    protected override int SpawnObjectId => RemoteConfigsManager.PerksConfig.FlameUpgradePerkConfig.FlameSpawnObjectId;

    protected override string? DamageFormula => RemoteConfigsManager.PerksConfig.FlameUpgradePerkConfig.ExplosionDamageFormula;
}
