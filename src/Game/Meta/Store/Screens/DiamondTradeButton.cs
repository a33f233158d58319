using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Sells a pack for diamonds. If the player has too few, the price is red and a tap shows a message.</summary>
abstract class DiamondTradeButton : LiveView
{
    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly IUiManager UIManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    protected Button Buy { get; private set; } = null!;
    protected abstract DiamondTrade Trade { get; }

    bool CanAfford => inventoryManager.Get(InventoryType.Diamond) >= Trade.Price;

    /// <summary>Makes the button that shows the price and starts the purchase.</summary>
    protected Button PriceButton() => Buy = Push(Onward, "0", ShopWindow.DiamondIcon).Wide(280).OnTap(OnButtonClicked);

    protected abstract void AskToConfirm();

    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);

    protected override void Refresh()
    {
        Buy.Caption.Affordable(CanAfford).Text = Trade.Price.ToLine();
        Buy.IsOff = !CanAfford;
    }

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        if (type == InventoryType.Diamond)
            Refresh();
    }

    void OnButtonClicked()
    {
        if (CanAfford)
        {
            AskToConfirm();
            return;
        }
        hapticsController.PlayDeny();
        Buy.Deny();
        UIManager.TellOfMissingDiamonds(this);
    }
}
