/*
 * Supplies the frost missile upgrade with its spawn object and damage formula from the remote
 * config, and tells the frost manager, where there is one, whether the upgrade is held.
 */
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Missiles;

namespace Tumbrix.Gameplay.Perks.Controllers;

sealed class FrostUpgradePerkController() : UpgradePerkController<FrostMissileManager>(PerkType.FrostUpgrade)
{
    [Inject]
    readonly FrostManager? frostManager;

    protected override int SpawnObjectId => RemoteConfigsManager.PerksConfig.FrostUpgradePerkConfig.FrostSpawnObjectId;

    protected override string? DamageFormula => RemoteConfigsManager.PerksConfig.FrostUpgradePerkConfig.ExplosionDamageFormula;

    protected override void OnChanged() => frostManager?.SetUpgradeState(IsHeld);
}
