/*
 * Shows a rewarded video on a click and runs Claim only if the video succeeded; the popup that
 * owns the button decides what Claim does.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>The button that gives the player all offered perks, except extra perks.</summary>
public sealed class PerksClaimAllButton : RVButton
{
    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    public PerksClaimAllButton() => RvTag = RewardedVideoTag.PerksClaimAll;

    internal Action? Claim { get; set; }

    protected override Element Sketch() => VideoPush("PERKS_CLAIM_ALL").Wide(520);

    protected override void OnRVButtonClicked()
    {
        base.OnRVButtonClicked();
        gameAdsManager.TryShowRewardedVideo(OnRVWatched, RvTag, ItemPlacement.perks_choose);
    }

    void OnRVWatched(bool success, bool usedRuradu)
    {
        if (success)
            Claim?.Invoke();
        // Runs after a failed video as well, so the button is brought up to date either way.
        UpdateUI();
    }
}
