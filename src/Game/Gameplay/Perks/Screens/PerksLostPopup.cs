using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Offers to keep some perks after a lost level.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class PerksLostPopup : GameScreen<PerksLostPopupProperties>
{
    protected override Element Sketch() => Stack();

    protected override void OnOpened()
    {
        var goOn = Properties?.OnClose;
        UIManager.Close<PerksLostPopup>();
        goOn?.Invoke();
    }
}
