namespace Tumbrix.Ui.Popups;

/// <summary>Sells what the player is short of.</summary>
[NotYet("It shows nothing and closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class ShopInGamePopup : GameScreen
{
    protected override Element Sketch() => Stack();

    protected override void OnOpened() => UI_Close();
}
