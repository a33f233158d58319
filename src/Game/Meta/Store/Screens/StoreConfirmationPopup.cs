/*
 * Shows a trade of diamonds for another currency and carries it out when the player confirms. On
 * opening, the subclass's Show passes the details to Offer, which fills the elements and stores
 * the purchase in buy. The confirm button runs buy, which leads to OnConfirm: it spends the
 * diamonds, plays the effects and starts the countdown to closing.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Asks once more before diamonds are traded for coins or shards, and closes by itself a moment after the trade.</summary>
abstract class StoreConfirmationPopup<TProps> : CloseableScreen<TProps>
    where TProps : ScreenPropertiesBase
{
    Panel panel = null!;
    Picture goods = null!;
    Label amount = null!;
    Button confirm = null!;
    Sparks sparks = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    /// <summary>
    /// Null until Offer has run, and a tap does nothing until then. Each Offer replaces it, so a
    /// tap buys what was shown last.
    /// </summary>
    Action? buy;

    protected StoreConfirmationPopup() => RequiresInventoryAbove = true;

    protected abstract float AutoCloseSeconds { get; }

    protected override Element Sketch() =>
        Stack(
            panel = Closeable(
                    Panel(
                        "",
                        Stack(Rays(560), goods = Icon("", 340), sparks = Sparks()).High(380),
                        amount = Title().Gold(),
                        confirm = BigPush(Onward, "SHOP_BUY").PriceBeside().OnTap(() => buy?.Invoke())
                    )
                )
                .Dark()
        );

    protected override void OnOpening()
    {
        base.OnOpening();
        Show(Properties!);
    }

    /// <summary>Calls <see cref="Offer"/> with what is traded.</summary>
    protected abstract void Show(TProps pack);

    protected void Offer(string titleKey, string sprite, InventoryType currency, DiamondTrade trade, Action? onSucceed = null)
    {
        panel.Title.Say(titleKey);
        goods.Sprite = sprite;
        amount.Text = "+" + trade.Amount.ToLine();
        confirm.Priced(ShopWindow.DiamondIcon, trade.Price, inventoryManager.CanAfford(InventoryType.Diamond, trade.Price));
        // Undoes the lock that an earlier purchase left behind. The button stays active even if
        // the price is too high, and OnConfirm then refuses.
        confirm.IsInteractable = true;
        buy = () => OnConfirm(currency, trade, onSucceed);
    }

    void OnConfirm(InventoryType currency, DiamondTrade trade, Action? onSucceed)
    {
        // The goods are handed over in Grant, which goes along with the payment. If the payment
        // fails, the popup stays open and the player can try again.
        if (!inventoryManager.TrySpend(InventoryType.Diamond, trade.Price, trade.Placement, Grant, trade.SubPlacement))
        {
            HapticsController.PlayDeny();
            confirm.Deny();
            return;
        }
        // The popup stays visible for AutoCloseSeconds, and a second tap in that time would buy
        // the pack again.
        confirm.IsInteractable = false;
        AudioManager.PlaySound("Purchase");
        goods.Bump();
        sparks.Throw();
        burstEffectManager.SendResourcesByTypeToInventory(currency, goods.Transform.Position, (double)trade.Amount);
        CloseIn(AutoCloseSeconds);

        void Grant()
        {
            inventoryManager.Add(currency, trade.Amount, trade.Placement, trade.SubPlacement);
            onSucceed?.Invoke();
        }
    }
}
