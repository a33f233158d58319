/*
 * Registers ForceUpdateManager for injection through a single binding row.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Updates;

sealed class UpdatesBindings : IBindings
{
    public Binding[] Rows() => [New<ForceUpdateManager>(9)];
}
