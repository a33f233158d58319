using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Advertising;

public sealed class AdRulesTests : GameTest
{
    /// <summary>
    /// Order matters, as the last segment that fits wins. The third one covers both kinds of
    /// players, so from level 20 on it hides the second.
    /// </summary>
    static readonly FSSegmentConfig[] Segments =
    [
        new()
        {
            FromLevel = 1,
            PayerStatus = PayerStatus.NonPayer,
            CooldownSeconds = 6,
            SessionGracePeriod = 10,
        },
        new()
        {
            FromLevel = 20,
            PayerStatus = PayerStatus.Payer,
            CooldownSeconds = 9,
        },
        new()
        {
            FromLevel = 20,
            PayerStatus = PayerStatus.NonPayer | PayerStatus.Payer,
            CooldownSeconds = 12,
        },
    ];

    readonly FakeAdvertiser advertiser = new();

    public AdRulesTests() => advertiser.Serve(Game);

    GameAdsManager Ads => Game.Get<GameAdsManager>();

    /// <summary>
    /// A ticket is spent first, even when a video is available. Without tickets the video must
    /// exist and be watched to the end; one that is broken off was shown but earns nothing.
    /// </summary>
    [Theory]
    [InlineData(2, true, true, true, true)]
    [InlineData(0, true, true, true, false)]
    [InlineData(0, true, false, false, false)]
    [InlineData(0, false, true, false, false)]
    public void A_reward_costs_a_ticket_or_a_watched_video(int tickets, bool hasVideo, bool isWatched, bool isEarned, bool usedTicket)
    {
        advertiser.HasAdverts = hasVideo;
        advertiser.IsWatched = isWatched;
        Game.Start().Give(tickets, InventoryType.Vuvarur);
        var finished = 0;
        Game.Signal<FinishRewarded>().AddListener(() => finished++);

        Assert.Equal((isEarned, usedTicket), Reward());
        Assert.Equal(Math.Max(tickets - 1, 0), Game.Balance(InventoryType.Vuvarur));
        Assert.Equal(hasVideo && !usedTicket ? 1 : 0, advertiser.Shown.Count);
        // FinishRewarded tells of a watched video, so a reward paid with a ticket does not raise
        // it.
        Assert.Equal(isEarned && !usedTicket ? 1 : 0, finished);
    }

    /// <summary>
    /// A payer at level 19 fits no segment: the first is for others and the next two start at 20.
    /// At level 20 a payer fits two, and the later one gives 12.
    /// </summary>
    [Theory]
    [InlineData(19, false, 6)]
    [InlineData(19, true, null)]
    [InlineData(20, false, 12)]
    [InlineData(20, true, 12)]
    public void The_last_segment_that_fits_sets_the_cooldown(int level, bool isPayer, int? cooldown) =>
        Assert.Equal(
            cooldown,
            new AdsConfig { FSSegments = Segments }
                .SegmentFor(level, isPayer)
                ?.CooldownSeconds
        );

    [Fact]
    public void Interstitials_wait_for_the_session_the_cooldown_a_video_and_a_longer_segment()
    {
        Game.With<AdsConfig>(c =>
            {
                // The grace period for new players would otherwise refuse these requests as well.
                c.EnableFSGracePeriod = false;
                c.FSSegments = Segments;
            })
            .Start();
        // The session has just begun, and the segment asks for 10 seconds before the first
        // interstitial.
        Assert.False(InterstitialAfter(0));
        Assert.True(InterstitialAfter(10));
        Assert.False(InterstitialAfter(5));
        // The video restarts the cooldown. The next request comes about 10 seconds after the
        // interstitial but only 5 after the video, and is refused.
        Reward();
        Assert.False(InterstitialAfter(5));
        Assert.True(InterstitialAfter(1.5f));

        Game.Record<LevelData>().Level = 20;
        Driver.Wait(3);
        Game.Signal<LevelCompleteSignal>().Dispatch(19, 20);
        // Level 20 has a cooldown of 12. It counts from the last advert and not from the signal: 3
        // + 8 = 11 is too early, and another 1.5 is enough.
        Assert.False(InterstitialAfter(8));
        Assert.True(InterstitialAfter(1.5f));
    }

    [Fact]
    public void A_new_player_is_spared_for_a_while_but_never_again()
    {
        Game.With<AdsConfig>(c => c.FSGracePeriod = 20).Start();
        Assert.False(InterstitialAfter(12));
        // The two waits add up to 24 seconds, more than the 20 of the grace period.
        Assert.True(InterstitialAfter(12));
        Game.Restart();
        // The period is over for good, so after a restart not even a moment has to pass.
        Assert.True(InterstitialAfter(0));
    }

    [Theory]
    [InlineData(false, true, true)]
    [InlineData(false, false, false)]
    [InlineData(true, true, true)]
    [InlineData(true, false, false)]
    public void A_request_that_a_popup_takes_over_is_answered_once(bool isOfferDue, bool agrees, bool isShown)
    {
        Game.With<AdsConfig>(c => c.EnableFSGracePeriod = false).Start();
        var explaining = ProjectContext.Container.Fill(new Explaining());
        var offer = new StarterPack { IsDue = isOfferDue };
        ProjectContext.Container.RegisterInstance(new(typeof(AdsExplainingController), explaining));
        ProjectContext.Container.RegisterInstance(new(typeof(PreLevelStarterPackController), offer));
        // The manager was filled before these two were registered, so it has to be injected again
        // to use them.
        ProjectContext.Container.Inject(Ads);
        List<bool> answers = [];

        Ads.TryShowInterstitialVideo(answers.Add);
        Driver.Step(3);
        // The explanation holds the request back, and nothing may be answered or shown until the
        // player has chosen.
        Assert.Equal((0, 0), (answers.Count, advertiser.Shown.Count));
        explaining.Answer!(agrees);
        Driver.Step(3);
        // Agreeing leads on to the offer if one is due, and the request stays open. Refusing
        // answers at once with false and never gets to the offer.
        Assert.Equal(isOfferDue && agrees, answers.Count == 0);
        // Where the offer was not reached there is no callback to run.
        offer.Answer?.Invoke();
        Driver.Step(3);

        Assert.Equal([isShown], answers);
        Assert.Equal(isShown ? 1 : 0, advertiser.Shown.Count);
    }

    (bool, bool) Reward()
    {
        var answers = new List<(bool, bool)>();
        Ads.TryShowRewardedVideo((isEarned, usedTicket) => answers.Add((isEarned, usedTicket)), RewardedVideoTag.Retry, ItemPlacement.game);
        Driver.Step(3);
        // Single fails on a missing answer as well as on a second one.
        return Assert.Single(answers);
    }

    bool InterstitialAfter(float seconds)
    {
        // The wait comes on top of the time that earlier calls have used up.
        Driver.Wait(seconds);
        var answers = new List<bool>();
        Ads.TryShowInterstitialVideo(answers.Add);
        Driver.Step(3);
        return Assert.Single(answers);
    }

    sealed class Explaining : AdsExplainingController
    {
        public Action<bool>? Answer { get; private set; }

        public override bool TryShowPopupBeforeInterstitial(Action<bool> onAnswered)
        {
            // Only the first request is taken over. One that comes again after the answer is let
            // through, or the advert would never be reached.
            bool isFirst = Answer is null;
            Answer ??= onAnswered;
            return isFirst;
        }
    }

    sealed class StarterPack : PreLevelStarterPackController
    {
        public bool IsDue { get; init; }
        public Action? Answer { get; private set; }

        public override bool TryShowOnInterstitial(Action showInterstitial)
        {
            // An offer that was already made steps aside, so that the request it held can go on to
            // the advert.
            if (!IsDue || Answer is not null)
                return false;
            Answer = showInterstitial;
            return true;
        }
    }
}
