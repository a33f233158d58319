using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Gameplay.Perks.Screens;

sealed class PerkInfoNestedPopupProperties(Vector3 positionAbove, UIScreenBase? parentScreen, string header, string description)
    : NestedPopupProperties(positionAbove, parentScreen)
{
    internal string Header => header;

    internal string Description => description;
}
