using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Lets the player pay diamonds to replace the offered perks. Hiding the button resets the price.</summary>
sealed class PerksRerollButton : LiveView
{
    Button button = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    int rerolls;

    /// <summary>Called with the price if the player can pay it. Returns whether new cards were dealt.</summary>
    public Func<int, bool>? Claim { get; set; }

    public int Cost => remoteConfigsManager.PerksConfig.RerollCost(rerolls);

    public bool IsInteractable
    {
        get => button.IsInteractable;
        set => button.IsInteractable = value;
    }

    bool IsAffordable => inventoryManager.CanAfford(InventoryType.Diamond, Cost);

    protected override Element Sketch() =>
        button = Push(Onward, "PERKS_REROLL", "ui/retry").Priced("currency/diamond", "0").Wide(440).OnTap(OnButtonClicked);

    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<InventoryChangedSignal>(), (_, _, _) => Refresh());

    protected override void Refresh() => button.Priced("currency/diamond", Cost, IsAffordable);

    protected override void OnDisable()
    {
        base.OnDisable();
        rerolls = 0;
    }

    void OnButtonClicked()
    {
        int cost = Cost;
        if (IsAffordable && Claim?.Invoke(cost) == true)
        {
            inventoryManager.TrySpend(InventoryType.Diamond, cost, ItemPlacement.perk_reroll, () => OnPaid(cost));
            return;
        }

        hapticsController.PlayDeny();
        button.Deny();
        if (!IsAffordable)
            uiManager
                .Open<ShopInGamePopup>(new ShopInGamePopupProperties(ShopSection.Diamonds, instant: true, nameof(PerksRerollButton)))
                .Forget();
    }

    void OnPaid(int cost)
    {
        // This signal makes analytics report the price of a reroll in the same way as the price of a revive.
        SignalHub.Get<SecondChanceRequestedSignal>().Dispatch(ReviveMode.Diamonds, cost);
        rerolls++;
        Refresh();
    }
}
