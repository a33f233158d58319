namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>The door to the figures of any item.</summary>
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

    public StatSheet Of(AItem item) =>
        Array
            .Find<ItemUpgradeStatUpdaterBase>(
                [
                    weaponsUpgradeStatUpdater,
                    abilitiesUpgradeStatUpdater,
                    ultimatesUpgradeStatUpdater,
                    dronesUpgradeStatUpdater,
                    defencesUpgradeStatUpdater,
                ],
                updater => updater.Kind == item.ItemType
            )
            ?.UpdateStats(item)
        ?? new();
}
