/*
 * Lists the upgrade classes to be created for injection, each with the number passed to its
 * binding.
 */
using Tumbrix.Meta.Upgrades.Screens;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Upgrades;

sealed class UpgradesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<UpgradeManager>(20),
        New<UnderpoweredUpgradesManager>(135),
        New<UpgradePanelController>(194),
    ];
}
