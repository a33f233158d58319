/*
 * Shows what a quick claim pays and how many are left today, redrawn by UpdateTimer each second.
 * The claim button runs the video and then calls Claim, which pays through IdleRewardManager.
 * While open, the popup also listens for a new day, so that the button changes at once.
 */
using Tumbrix.Meta.Rewards.Screens;

namespace Tumbrix.Meta.Idle.Screens;

/// <summary>Offers some hours of idle earnings at once, for a video or a ticket.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class QuickRewardPopup : EarningsPopup
{
    Label infoText = null!;
    Label remainingText = null!;
    QuickRewardClaimButton claimButton = null!;

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                    "QUICK_REWARD_TITLE",
                    Stack(Rays(600, Yellow), Icon("idle/quick", 400)),
                    infoText = Text(),
                    Well(Rewards = Insert<RewardRow>()),
                    remainingText = Note(),
                    claimButton = Insert<QuickRewardClaimButton>().Named("ClaimButton")
                )
            )
        );

    protected override void OnCreated() => claimButton.Init(Claim);

    protected override void OnOpening()
    {
        base.OnOpening();
        IdleRewardManager.QuickRewardEconomy.OnRewardBecameClaimable += claimButton.UpdateUI;
        // The service outlives an open popup, so without this each opening would add another
        // handler.
        WhileOpen.OnClear(() => IdleRewardManager.QuickRewardEconomy.OnRewardBecameClaimable -= claimButton.UpdateUI);
    }

    protected override void UpdateTimer()
    {
        var quick = IdleRewardManager.QuickRewardEconomy;
        var slice = TimeSpan.FromSeconds(RemoteConfigsManager.IdleRewardConfig.SecondsForQuickReward);
        // Comes first because it may start a new day, which changes the claims left and the button
        // below.
        quick.Refresh();
        infoText.Say("QUICK_REWARD_INFO_FORMAT", slice.ToPrettyTimeFormat());
        Rewards.Show(quick.Reward, this);
        remainingText.Say("QUICK_REWARD_REMAINING_FORMAT", quick.ClaimsLeft);
        claimButton.UpdateUI();
    }

    // A video that was watched pays even if the popup was closed meanwhile.
    void Claim()
    {
        // The claim stands left of the &&, so it runs whether or not the popup is visible; only
        // the animation is skipped.
        if (IdleRewardManager.ClaimQuickReward() && IsVisible)
            ShowClaim();
    }
}
