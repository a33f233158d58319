namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>The door to the figures of any item.</summary>
public sealed class StatPreviews
{
    [Inject]
    readonly WeaponsUpgradeStatUpdater weapons = null!;

    [Inject]
    readonly AbilitiesUpgradeStatUpdater abilities = null!;

    [Inject]
    readonly UltimatesUpgradeStatUpdater ultimates = null!;

    [Inject]
    readonly DronesUpgradeStatUpdater drones = null!;

    [Inject]
    readonly DefencesUpgradeStatUpdater defences = null!;

    public StatSheet Of(AItem item) =>
        Array
            .Find<ItemUpgradeStatUpdaterBase>([weapons, abilities, ultimates, drones, defences], updater => updater.Kind == item.ItemType)
            ?.UpdateStats(item)
        ?? new();
}
