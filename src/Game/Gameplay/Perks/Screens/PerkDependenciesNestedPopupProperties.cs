using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Gameplay.Perks.Screens;

sealed class PerkDependenciesNestedPopupProperties(Vector3 positionAbove, UIScreenBase? parentScreen, List<PerkData> dependencies)
    : NestedPopupProperties(positionAbove, parentScreen)
{
    internal List<PerkData> Dependencies => dependencies;
}
