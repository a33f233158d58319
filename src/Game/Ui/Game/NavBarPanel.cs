/*
 * Draws an empty stack, ignores the tab it is given and returns its own transform for every tab.
 */
namespace Tumbrix.Ui.Game;

/// <summary>The menu's row of tabs.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Hud, LoadOnDemand = true)]
public sealed class NavBarPanel : GameScreen
{
    protected override Element Sketch() => Stack();

    public void SetTab(NavBarTabType type) { }

    public Transform GetBarTypeTransform(NavBarTabType type) => Transform;
}
