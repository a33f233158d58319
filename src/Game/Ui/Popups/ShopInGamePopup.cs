namespace Tumbrix.Ui.Popups;

/// <summary>Sells what the player is short of.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class ShopInGamePopup : GameScreen
{
    protected override Element Sketch() => Stack();
}
