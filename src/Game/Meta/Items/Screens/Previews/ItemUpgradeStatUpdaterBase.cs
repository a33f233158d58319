using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>Works out the figures of one kind of item, with the formulas that also apply during a level.</summary>
public abstract class ItemUpgradeStatUpdaterBase
{
    /// <summary>Forces are small numbers, so the screens show them multiplied by this factor.</summary>
    protected const float ForceShownTimes = 10;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly FormulaCalculator FormulaCalculator = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    internal StatSheet UpdateStats(AItem item)
    {
        int power = upgradeManager.GetUpgradeLevel(item.ItemType.GetUpgradeTypeOrNone(item.GetId()));
        var stats = new StatWriter(item, FormulaCalculator, isCapped: power >= RemoteConfigsManager.ItemUpgradeConfig.MaxUpgradeLevel);
        Guard.Run(() => Describe(stats));
        return stats.Sheet;
    }

    /// <summary>Writes the figures of one item.</summary>
    protected abstract void Describe(StatWriter stats);

    protected BulletConfig Bullet(int id) => RemoteConfigsManager.BulletsConfig.BulletsConfigs.First(bullet => bullet.Id == id);

    protected SpawnObjectConfig SpawnObject(int id) => RemoteConfigsManager.SpawnObjectsConfig.Configs.First(spawned => spawned.Id == id);
}
