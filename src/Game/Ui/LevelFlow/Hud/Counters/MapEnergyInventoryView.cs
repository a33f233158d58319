/*
 * Shows the map energy with a small label under it that follows the manager's timer event. Listen
 * sets the label and subscribes, each event hands its seconds to ShowTimer, and a tap goes to
 * OnButtonClicked. IsFull decides both what the label says and what a tap does.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Screens.Refills;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>The map's energy with the time until the next unit. A tap can open the refill popup.</summary>
sealed class MapEnergyInventoryView()
    : CountableResourceInventoryView(InventoryType.MapEnergy, InventoryHudType.MapEnergy, "currency/energy")
{
    Label timerText = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly MapEnergyManager? mapEnergyManager;

    /// <summary>
    /// Without a manager, the energy counts as full, so the label says MAX and a tap never opens
    /// the refill popup.
    /// </summary>
    bool IsFull => mapEnergyManager is null || mapEnergyManager.CurrentEnergy >= mapEnergyManager.FullEnergy;

    protected override Element Sketch() => base.Sketch().With(timerText = Small().Straddle(Anchor.Bottom, 24, -10)).OnTap(OnButtonClicked);

    protected override void Listen(Subscriptions subscriptions)
    {
        base.Listen(subscriptions);
        ShowTimer(0);
        mapEnergyManager?.OnEnergyTimerUpdated += ShowTimer;
        // Without this, the manager would go on calling ShowTimer after the subscriptions are
        // cleared.
        subscriptions.OnClear(() => mapEnergyManager?.OnEnergyTimerUpdated -= ShowTimer);
    }

    void ShowTimer(int seconds)
    {
        if (IsFull)
            timerText.Say("MAX");
        else
            timerText.Text = seconds > 0 ? TimeSpan.FromSeconds(seconds).ToPrettyTimeFormat() : "";
    }

    void OnButtonClicked()
    {
        if (!OpensPopups)
            return;
        if (IsFull)
        {
            hapticsController.PlayDeny();
            TinyMessageUtils.ShowTinyMessage(UIManager, Localization.GetTranslation("MAP_ENERGY_FULL"));
            return;
        }
        UIManager.Open<MapEnergyRefillPopup>().Forget();
    }
}
