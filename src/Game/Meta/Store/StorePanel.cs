/*
 * Draws an empty stack. Both navigation methods have empty bodies, so calling them changes nothing
 * on screen.
 */
namespace Tumbrix.Meta.Store;

/// <summary>The menu's store.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Panels, LoadOnDemand = true)]
public sealed class StorePanel : GameScreen
{
    protected override Element Sketch() => Stack();

    public void SwitchTab(NavBarTabType type) { }

    public void SetShopSubSection(ShopSection section) { }
}
