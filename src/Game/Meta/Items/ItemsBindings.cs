/*
 * Lists the item services to register for injection, such as ItemsManager and ItemEquipper.
 * ItemCatalogue has no row here, as ItemsManager makes its own through the DiContainer on first
 * use.
 */
using Tumbrix.Meta.Items.Screens.Previews;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Items;

sealed class ItemsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<ItemsManager>(39),
        New<ItemsTeasingManager>(40),
        New<AbilitiesUpgradeStatUpdater>(119),
        New<WeaponsUpgradeStatUpdater>(120),
        New<UltimatesUpgradeStatUpdater>(121),
        New<DronesUpgradeStatUpdater>(122),
        New<DefencesUpgradeStatUpdater>(123),
        Data<ItemsViewInfoContainer>(193),
        New<StatPreviews>(381),
        New<TierDesk>(382),
        New<ItemEquipper>(383),
    ];
}
