using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Updates;

sealed class UpdatesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<ForceUpdateManager>(9),
    ];
}
