using Tumbrix.Gameplay.Missiles;

namespace Tumbrix.Gameplay.Perks.Controllers;

sealed class FlameUpgradePerkController() : UpgradePerkController<FlameMissileManager>(PerkType.FlameUpgrade)
{
    protected override int SpawnObjectId => remoteConfigs.PerksConfig.FlameUpgradePerkConfig.FlameSpawnObjectId;

    protected override string? DamageFormula => remoteConfigs.PerksConfig.FlameUpgradePerkConfig.ExplosionDamageFormula;
}
