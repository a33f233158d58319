using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Gameplay.Perks.Screens;

public sealed class PerkDependenciesNestedPopupProperties(Vector3 positionAbove, UIScreenBase? parentScreen, List<PerkData> dependencies)
    : NestedPopupProperties(positionAbove, parentScreen)
{
    public List<PerkData> Dependencies => dependencies;
}
