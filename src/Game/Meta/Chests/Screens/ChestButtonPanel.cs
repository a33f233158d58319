using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>The side button of the free chest.</summary>
[NotYet("There are no side buttons.")]
public sealed class ChestButtonPanel : UISideButton
{
    protected override Element Sketch() => Stack();
}
