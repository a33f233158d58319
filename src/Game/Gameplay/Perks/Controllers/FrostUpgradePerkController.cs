using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Missiles;

namespace Tumbrix.Gameplay.Perks.Controllers;

sealed class FrostUpgradePerkController() : UpgradePerkController<FrostMissileManager>(PerkType.FrostUpgrade)
{
    [Inject]
    readonly FrostManager? frostManager;

    protected override int SpawnObjectId => remoteConfigs.PerksConfig.FrostUpgradePerkConfig.FrostSpawnObjectId;

    protected override string? DamageFormula => remoteConfigs.PerksConfig.FrostUpgradePerkConfig.ExplosionDamageFormula;

    protected override void OnChanged() => frostManager?.SetUpgradeState(IsHeld);
}
