/*
 * Carries the anchor and the list of needed perks from the opener to the popup.
 */
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Gameplay.Perks.Screens;

sealed class PerkDependenciesNestedPopupProperties(NestedPopupProperties anchor, List<PerkData> dependencies)
    : NestedPopupProperties(anchor)
{
    internal List<PerkData> Dependencies => dependencies;
}
