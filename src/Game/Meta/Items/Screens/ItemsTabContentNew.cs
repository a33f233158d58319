using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>The store's page of items.</summary>
public sealed class ItemsTabContentNew : StoreTabContent
{
    public override NavBarTabType TabType => NavBarTabType.Items;

    protected override Element Sketch() => Stack(Backdrop());

    public override void OnOpened() { }

    public override void OnClosed() { }

    public void SelectItem(AItemConfig? item, string? skinId) { }
}
