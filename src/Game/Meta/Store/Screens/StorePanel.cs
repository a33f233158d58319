using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The menu's store.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Panels, LoadOnDemand = true)]
public sealed class StorePanel : GameScreen, IWarmedAtStart
{
    protected override Element Sketch() => Stack();

    public void SwitchTab(NavBarTabType type) { }

    public void SetShopSubSection(ShopSection section) { }
}
