/*
 * Shows what a new mission pack costs now and buys it on a tap. Refresh reads the cost from the
 * running map's state and sets the shaking, the chest and the price. Listen repeats this when the
 * inventory changes or the state is updated, since the first can change what the player can afford
 * and the second the cost.
 */
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens.Missions;

/// <summary>Buys a new pack of missions. The button shakes while the pack is free.</summary>
sealed class MapMissionsRefreshButton : LiveView
{
    Button buyButton = null!;
    Picture chest = null!;
    ShakeComponent shakeComponent = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    [Inject]
    readonly MapPurchases mapPurchases = null!;

    protected override Element Sketch() =>
        Stack(
                buyButton = Push(Onward, "REFRESH").Wide(216).OnTap(() => mapPurchases.TryRefreshMissions()),
                chest = Icon("chest/gold", 84).Straddle(Anchor.BottomRight, 16, 16)
            )
            .Also(it => shakeComponent = it.Object.Add<ShakeComponent>(shake => shake.ShakeStrength = 8));

    protected override void Refresh()
    {
        var cost = MissionRefreshUtils.GetCost(runningMap.State);
        shakeComponent.IsEnabled = cost < 1;
        chest.IsShown = mapPurchases.DoesRefreshBringChests;
        // A cost below 1 counts as free and shows a word without the diamond icon.
        if (cost < 1)
            buyButton.Priced(null, Localization.GetTranslation("FREE"));
        else
            buyButton.Priced("currency/diamond", cost, inventoryManager.CanAfford(InventoryType.Diamond, cost));
    }

    protected override void Listen(Subscriptions subscriptions)
    {
        subscriptions.Add(SignalHub.Get<InventoryChangedSignal>(), (_, _, _) => Refresh());
        runningMap.State.OnUpdated += Refresh;
        // OnUpdated is a plain event, not a signal held by the subscriptions, so its removal is
        // registered separately to run when they are cleared.
        subscriptions.OnClear(() => runningMap.State.OnUpdated -= Refresh);
    }
}
