/*
 * Ranks the items that have upgrades and picks one to suggest. Best filters out items that the
 * config excludes for the coming level, sorts the rest and takes the first equipped one. Choose
 * then compares that pick with the item suggested so far, so that the suggestion doesn't flip at
 * every small change in level.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>Decides which item the upgrade widget suggests: usually the weakest equipped item that the player can upgrade.</summary>
sealed class ItemSuggestion
{
    /// <summary>
    /// Breaks ties between items of equal power: an earlier kind wins, so a weapon comes before a
    /// drone.
    /// </summary>
    static readonly ItemType[] KindPriority = [ItemType.Weapon, ItemType.Ultimate, ItemType.Ability, ItemType.Drone, ItemType.Defence];

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    /// <param name="current">The item suggested so far. Another item replaces it only if that item is much weaker.</param>
    public AItem? Choose(AItem? current)
    {
        // With a step of 5, a current item at level 20 stays while the best is at 16, as 4 is less
        // than 5, and gives way when the best is at 15. If there is no best item the result is
        // null, even when a current one exists.
        var best = Best();
        var step = remoteConfigsManager.ItemUpgradeConfig.LowestLevelItemPriorityStep;
        return current is not null && best is not null && PowerOf(current) - PowerOf(best) < step ? current : best;
    }

    static bool Excludes(ExcludedItemsConfig rule, AItem item) =>
        rule.ExcludedItemTypes.Contains(item.ItemType)
        || item.ItemType switch
        {
            ItemType.Ability => rule.ExcludedAbilityTypes.Contains((AbilityType)item.GetId()),
            ItemType.Weapon => rule.ExcludedWeaponTypes.Contains((WeaponType)item.GetId()),
            ItemType.Ultimate => rule.ExcludedUltimateTypes.Contains((UltimateType)item.GetId()),
            ItemType.Drone => rule.ExcludedDroneTypes.Contains((DroneType)item.GetId()),
            _ => rule.ExcludedDefenceIds.Contains(item.GetId()),
        };

    AItem? Best()
    {
        var levelType = levelManager.GetLevelType(levelManager.LevelNumber);
        // Level types are bit flags, so a rule applies if its key shares at least one bit with the
        // type of the level.
        var rules = remoteConfigsManager.ItemUpgradeConfig.ExcludedItemsForLevelTypes.Where(entry => (entry.Key & levelType) != 0).ToList();
        // False sorts before true, so upgradeable items come first, then lower power levels, then
        // the order of kinds.
        var candidates = itemsManager
            .GetAllItems<AItem>()
            .Where(item => IsAdmissible(item) && !rules.Any(rule => Excludes(rule.Value, item)))
            .OrderBy(item => (!CanUpgrade(item), PowerOf(item), KindPriority.IndexOf(item.ItemType)))
            .ToList();
        var best = candidates.Find(itemsManager.HasEquippedItem);
        // If the next level's type excludes items, the widget may suggest an item that is not equipped.
        return rules.Count > 0 && best is not null && !CanUpgrade(best) ? candidates.Find(CanUpgrade) ?? best : best;
    }

    /// <summary>
    /// Defence items also need the bridge defence to be enabled and its minimum level number to be
    /// reached.
    /// </summary>
    bool IsAdmissible(AItem item) =>
        item.ItemType.HasUpgrade(item.GetId())
        && (
            item.ItemType != ItemType.Defence
            || (
                remoteConfigsManager.BridgeDefenceConfig is { IsDefenceEnabled: true } bridge
                && levelManager.LevelNumber >= bridge.DontShowUpgradeBeforeLevel
            )
        );

    bool CanUpgrade(AItem item) => upgradeManager.CanUpgrade(item.GetUpgradeType());

    int PowerOf(AItem item) => upgradeManager.GetUpgradeLevel(item.GetUpgradeType());
}
