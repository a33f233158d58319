using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Sells what the player is short of.</summary>
[NotYet("It only says what is short, and closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class ShopInGamePopup : GameScreen<ShopInGamePopupProperties>
{
    public override bool ShowBackground => false;

    protected override Element Sketch() => Stack();

    protected override void OnOpened()
    {
        string key = Properties?.ShopSection switch
        {
            ShopSection.Diamonds => "NOT_ENOUGH_DIAMONDS",
            ShopSection.Coins => "HINT_UPGRADE_INNACTIVE",
            _ => "COMING_SOON",
        };
        UI_Close();
        TinyMessageUtils.ShowTinyMessage(UIManager, Localization.GetTranslation(key), 1.5f);
    }
}
