using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Items;

sealed class ItemsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<ItemsManager>(39),
        Data<ItemsViewInfoContainer>(193),
    ];
}
