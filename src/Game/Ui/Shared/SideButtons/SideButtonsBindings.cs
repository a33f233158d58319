/*
 * Binds the side buttons' settings and controller under numbers that SharedUiBindings skips.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Ui.Shared.SideButtons;

sealed class SideButtonsBindings : IBindings
{
    public Binding[] Rows() => [Data<UISideButtonSettings>(196), New<UISideButtonsController>(197)];
}
