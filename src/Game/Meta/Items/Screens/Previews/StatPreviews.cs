/*
 * Picks the updater that matches the item's type and returns the sheet which that updater fills.
 * Nothing is kept between calls, so each call computes the figures again from the current state.
 */
namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>Calculates the stats that the screens show for an item.</summary>
sealed class StatPreviews
{
    [Inject]
    readonly WeaponsUpgradeStatUpdater weaponsUpgradeStatUpdater = null!;

    [Inject]
    readonly AbilitiesUpgradeStatUpdater abilitiesUpgradeStatUpdater = null!;

    [Inject]
    readonly UltimatesUpgradeStatUpdater ultimatesUpgradeStatUpdater = null!;

    [Inject]
    readonly DronesUpgradeStatUpdater dronesUpgradeStatUpdater = null!;

    [Inject]
    readonly DefencesUpgradeStatUpdater defencesUpgradeStatUpdater = null!;

    public StatSheet Of(AItem item)
    {
        ItemUpgradeStatUpdaterBase? updater = item.ItemType switch
        {
            ItemType.Weapon => weaponsUpgradeStatUpdater,
            ItemType.Ability => abilitiesUpgradeStatUpdater,
            ItemType.Ultimate => ultimatesUpgradeStatUpdater,
            ItemType.Drone => dronesUpgradeStatUpdater,
            ItemType.Defence => defencesUpgradeStatUpdater,
            _ => null,
        };
        // An item type without an updater yields an empty sheet instead of null, so callers can
        // count its lines without a check.
        return updater?.UpdateStats(item) ?? new();
    }
}
