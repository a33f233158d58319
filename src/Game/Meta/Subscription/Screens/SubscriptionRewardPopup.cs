/*
 * Shows a member the daily payout and lets it be claimed with one button. OnOpening enables the
 * button and calls Show, which computes the amounts from the formulas in the configuration and
 * hands them to the reward row. ClaimClick leaves the paying to SubscriptionManager and then
 * either closes the screen or plays the flight of the resources to the HUD first.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Subscription.Screens;

/// <summary>The daily reward of a subscription.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class SubscriptionRewardPopup : CloseableScreen
{
    /// <summary>
    /// The screen stays open for these 2 seconds after a claim, so that the flying resources still
    /// have widgets to start from.
    /// </summary>
    const float FlightSeconds = 2;

    RewardRow rewards = null!;
    Countdown timer = null!;
    Button claimButton = null!;

    [Inject]
    readonly SubscriptionManager subscriptionManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    public SubscriptionRewardPopup()
    {
        RequiresInventoryAbove = true;
        ActiveHudPanels = InventoryHudType.Coin | InventoryHudType.Diamond | InventoryHudType.Vuvarur;
    }

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                        "SUBSCRIPTION_REWARD_TITLE",
                        Stack(Rays(600), Icon("offer/crown").Sized(680, 380)),
                        DarkWell(rewards = Insert<RewardRow>()),
                        Row(Text("SUBSCRIPTION_NEXT_REWARD"), timer = Countdown()),
                        claimButton = BigPush(Onward, "CLAIM").OnTap(ClaimClick)
                    )
                    .Dark()
                    .Ribboned("purple")
            )
        );

    public override void Sample() => Show();

    protected override void OnOpening()
    {
        base.OnOpening();
        // ClaimClick turns the button off and nothing else turns it on again, so a reopened screen
        // needs this.
        claimButton.IsInteractable = true;
        Show();
    }

    protected override void OnUpdate() => timer.Show(subscriptionManager.GetNextRewardTime());

    void Show()
    {
        // The amounts are shown in plain digits, however large they are.
        var amounts = new Currencies<SuperNumber>();
        foreach (var (type, formula) in subscriptionManager.GetNewSubscriptionRewards().Resources)
            amounts.Resources[type] = new(formula.Compute(), 0);
        rewards.Show(amounts, this);
        timer.Show(subscriptionManager.GetNextRewardTime());
    }

    void ClaimClick()
    {
        // Goes off before the claim, so that a second tap during the flight can't start another
        // one.
        claimButton.IsInteractable = false;
        if (!subscriptionManager.ClaimNewRewards())
        {
            UI_Close();
            return;
        }
        AudioManager.PlaySound("Reward");
        burstEffectManager.AnimateResourcesToHud(rewards.Widgets);
        CloseIn(FlightSeconds);
    }
}
