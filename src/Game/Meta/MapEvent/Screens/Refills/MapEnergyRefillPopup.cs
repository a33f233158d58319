/*
 * Offers energy for the map in two ways: a quick refill through the claim button, or a purchase
 * with diamonds. While the popup is open, a routine calls UpdateTimer every second to bring the
 * amounts, the price and the claim button up to date. Claim and Buy both end in ShowFlight, which
 * refreshes the texts and sends the energy flying to the inventory. A blocker covers the popup
 * during that flight.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens.Refills;

/// <summary>Lets the player refill the map's energy.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class MapEnergyRefillPopup : CloseableScreen
{
    Picture energyIcon = null!;
    Label rewardText = null!;
    Label remainingText = null!;
    MapEnergyClaimButton claimButton = null!;
    Button buyButton = null!;
    Element backgroundBlocker = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly MapEnergyManager mapEnergyManager = null!;

    [Inject]
    readonly MapPurchases mapPurchases = null!;

    /// <summary>
    /// Started in OnOpening and stopped in OnClosing. The loop in Refresh has no end of its own, so
    /// it would go on after closing if it weren't stopped.
    /// </summary>
    Routine? refreshing;

    public MapEnergyRefillPopup() => RequiresInventoryAbove = true;

    MapEventConfig Config => remoteConfigsManager.MapEventConfig;

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                        "MAP_ENERGY",
                        Stack(Rays(), energyIcon = Icon("currency/energy", 280), rewardText = Title().Pin(Anchor.Bottom))
                            .Pad(0, 20, 0, 110),
                        Text("MAP_ENERGY_INFO").Wide(700),
                        Row(
                                Column(claimButton = Insert<MapEnergyClaimButton>().Also(it => it.Claimed += Claim), remainingText = Note())
                                    .Gaps(6),
                                buyButton = Push(Onward, "MAP_REFILL").AtLeast(360, 150).OnTap(Buy)
                            )
                            .Align(Anchor.Top)
                    )
                    .Dark()
            ),
            backgroundBlocker = Stack().Cover().Solid().Hidden()
        );

    public override void Sample() => UpdateTimer();

    protected override void OnOpening()
    {
        base.OnOpening();
        // Clears a blocker that may be left from an earlier opening, for example if the popup was
        // closed during a flight.
        backgroundBlocker.IsShown = false;
        refreshing = App.Start(Refresh());
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        App.Stop(refreshing);
    }

    IEnumerator<Wait> Refresh()
    {
        while (true)
        {
            UpdateTimer();
            yield return Constants.WaitOneSecond;
        }
    }

    void UpdateTimer()
    {
        // Comes first, because the values read below should match the current time.
        mapEnergyManager.RefreshTime();
        rewardText.Text = FormattableString.Invariant($"+{mapEnergyManager.GainOfRefill}");
        // The label and the number switch on the same condition: free claims are counted while
        // there are any, and after that the quick refills that are left.
        remainingText.Say(
            mapEnergyManager.HasFreeClaim ? "MAP_FREE_REFILLS_LEFT" : "QUICK_REWARD_REMAINING_FORMAT",
            mapEnergyManager.HasFreeClaim ? mapEnergyManager.FreeClaimCount : mapEnergyManager.QuickRefillsLeft
        );
        buyButton.Priced("currency/diamond", Config.EnergyRefillCost, mapPurchases.CanAfford(Config.EnergyRefillCost));
        // Tells the button each second whether its next claim is free, so it needn't watch the
        // energy manager for that.
        claimButton.SetFreeReward(mapEnergyManager.HasFreeClaim);
    }

    void Claim()
    {
        // Read before the claim changes the energy state, so the flight shows the amount that was
        // on offer at the tap.
        int gain = mapEnergyManager.GainOfRefill;
        mapEnergyManager.ClaimQuickRefill();
        ShowFlight(gain);
    }

    void Buy()
    {
        // Read before the payment for the same reason as in Claim. The energy itself is added in
        // the callback given to TryPay, not after it returns.
        int gain = mapEnergyManager.GainOfRefill;
        // If the payment is refused, the method ends with no analytics event and no flight.
        if (
            !mapPurchases.TryPay(Config.EnergyRefillCost, ItemPlacement.map_event_energy_refill_buy, nameof(MapEnergyRefillPopup), () =>
                mapEnergyManager.AddEnergy(Config.EnergyPerRefill, ItemPlacement.map_event_energy_refill_buy)
            )
        )
            return;
        analyticsManager.MapEventEnergyRefill(AnalyticsManager.Currency.Diamond, Config.EnergyPerRefill);
        ShowFlight(gain);
    }

    void ShowFlight(int energy)
    {
        // The claim or purchase has already been made, so a popup that is out of sight skips
        // nothing but the display.
        if (!IsVisible)
            return;
        UpdateTimer();
        var flight = burstEffectManager.SendResourcesByTypeToInventory(InventoryType.MapEnergy, energyIcon.Box.WorldCenter, energy, () =>
            backgroundBlocker.IsShown = false
        );
        // Blocks the popup only if a flight was really started. With a null flight there would be
        // nothing to wait for, and the blocker could stay up.
        backgroundBlocker.IsShown = flight is not null;
    }
}
