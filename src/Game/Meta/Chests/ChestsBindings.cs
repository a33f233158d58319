using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Chests;

sealed class ChestsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<FreeChestManager>(164),
    ];
}
