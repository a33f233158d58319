/*
 * Runs the button for a quick energy refill, which is free or paid for with a video. UpdateUI
 * picks the caption, badge and spinner from the energy manager. A tap leads to OnWatched, directly
 * for a free claim and through the ads manager otherwise. The button grants no energy itself: it
 * raises Claimed, and the subscriber makes the claim.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens.Refills;

/// <summary>Claims a refill as a gift or for a video. When the day's refills are used up, the button counts down to the next day.</summary>
sealed class MapEnergyClaimButton : RVButton
{
    Badge badge = null!;
    Picture spinner = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly MapEnergyManager mapEnergyManager = null!;

    public MapEnergyClaimButton() => RvTag = RewardedVideoTag.MapEnergyRefill;

    public event Action? Claimed;

    protected override Element Sketch() =>
        Stack(VideoPush("CLAIM").AtLeast(360, 150), badge = Badge(), spinner = Spinner(64).Straddle(Anchor.TopRight, 10, 10));

    public override void UpdateUI()
    {
        CanInteract = mapEnergyManager.CanGetQuickRefill;
        base.UpdateUI();
        // A free claim needs no video and is ready at once. Otherwise one of the other checks must
        // pass, and until then the spinner stands in for the badge. With no refill left, both are
        // hidden.
        var isReady = IsFree || IsVuvarurAvailable || TamsekKelto.IsRewardedVideoAvailable();
        badge.IsShown = CanInteract && isReady;
        spinner.IsShown = CanInteract && !isReady;
        if (CanInteract)
            Button.Caption.Say(IsFree ? "FREE" : "CLAIM");
        else
            Button.Caption.Text = TimerUtils.GetTranslationTimer(
                TimeSpan.FromSeconds(mapEnergyManager.SecondsToQuickRefill),
                TimerFormat.TwoFromDayToSecond
            );
    }

    protected override void OnRewardedVideoLoadComplete(bool loaded) => UpdateUI();

    protected override void OnRVButtonClicked()
    {
        base.OnRVButtonClicked();
        if (IsFree)
            OnWatched(success: true, usedVuvarur: false);
        else
            gameAdsManager.TryShowRewardedVideo(OnWatched, RvTag, ItemPlacement.map_event_energy_refill_claim);
    }

    void OnWatched(bool success, bool usedVuvarur)
    {
        if (success)
            Claimed?.Invoke();
        // Must follow Claimed, whose subscriber uses up a refill, so that the button learns
        // whether the next claim is still free. It runs after a failed video too.
        SetFreeReward(mapEnergyManager.HasFreeClaim);
    }
}
