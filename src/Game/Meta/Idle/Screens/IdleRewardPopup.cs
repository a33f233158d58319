/*
 * Redraws the whole idle view from the service once a second through UpdateTimer. A tap on the
 * claim button goes to OnClaimClick, which claims through IdleRewardManager and, on success,
 * starts the flying currencies. The quick button opens QuickRewardPopup without closing this one.
 */
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Idle.Screens;

/// <summary>Shows the idle earnings since the last claim, and a button that opens the quick earnings.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class IdleRewardPopup : EarningsPopup
{
    Label infoText = null!;
    Label idleTimeText = null!;
    Bar fullness = null!;
    Label yourRateText = null!;
    Label maxRewardText = null!;
    Label nothingYet = null!;
    Badge quickButtonBadge = null!;
    IdleRewardClaimButton claimButton = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                        "IDLE_REWARD_TITLE",
                        Stack(
                            Icon("idle/night").Sized(856, 340),
                            Pill(Icon("currency/coin", 44), yourRateText = Small()).Straddle(Anchor.Bottom, 185, 42)
                        ),
                        infoText = Note("IDLE_REWARD_INFO"),
                        Column(idleTimeText = Strong(), fullness = Bar(), maxRewardText = Note()).Gaps(8),
                        Well(Stack(Rewards = Insert<RewardRow>(), nothingYet = Note("IDLE_REWARD_EMPTY")).AtLeast(height: 190)),
                        Row(
                            Push(Neutral, "QUICK_REWARD_BUTTON", "currency/energy")
                                .Sized(380, 160)
                                .With(quickButtonBadge = Badge())
                                .Named("QuickButton")
                                .OnTap(OnQuickButton),
                            claimButton = Insert<IdleRewardClaimButton>().Named("ClaimButton")
                        )
                    )
                    .Gaps(Sizes.Gap)
            )
        );

    protected override void OnCreated()
    {
        // Decided once, when the screen is created, so a later change of the setting doesn't show
        // here.
        infoText.IsShown = !RemoteConfigsManager.EconomyConfig.NewEconomyEnabled;
        claimButton.Init(OnClaimClick);
    }

    protected override void UpdateTimer()
    {
        var idle = IdleRewardManager.IdleRewardEconomy;
        int mostSeconds = RemoteConfigsManager.IdleRewardConfig.MaxIdleSeconds;
        // Must come before the reads below: it updates the idle seconds, the reward and the quick
        // claims that they show.
        IdleRewardManager.RefreshTime();
        Rewards.Show(idle.Reward, this);
        // An empty reward would leave the well blank, so the note takes its place.
        nothingYet.IsShown = idle.Reward.Resources.Count == 0;
        idleTimeText.Say("IDLE_REWARD_TIME_FORMAT", TimeSpan.FromSeconds(idle.IdleSeconds).ToPrettyTimeFormat());
        // Without the cast, integer division would keep the bar at 0 until the cap. Now 21600 of
        // 43200 seconds gives 0.5.
        fullness.Value = (float)idle.IdleSeconds / mostSeconds;
        yourRateText.Say("IDLE_REWARD_HOUR_RATE_FORMAT", (rewardManager.GetCoinsIdleRewardPerMinute() * 60).Settled().ToLine());
        // Whole hours only: 43200 seconds show as 12, and 5400 would show as 1.
        maxRewardText.Say("IDLE_REWARD_UPTO_FORMAT", mostSeconds / 3600);
        quickButtonBadge.IsShown = IdleRewardManager.QuickRewardEconomy.CanClaim();
        claimButton.Refresh();
    }

    public override void Sample()
    {
        base.Sample();
        // The base class has just filled the list with sample rewards, so the note would lie over
        // them.
        nothingYet.IsShown = false;
    }

    bool OnClaimClick()
    {
        // The claim already resets the service's reward, but the row keeps its widgets until the
        // next UpdateTimer. ShowClaim can therefore still animate the claimed amounts.
        if (!IdleRewardManager.ClaimIdleReward())
            return false;
        ShowClaim();
        return true;
    }

    void OnQuickButton() => UIManager.Open<QuickRewardPopup>().Forget();
}
