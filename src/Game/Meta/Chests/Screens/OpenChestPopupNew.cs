/*
 * Runs a chest's showing as a small state machine: Intro, ReadyToOpen, Opening, Leaving. Animator
 * events move it on, together with taps and the chest's arrival. BringChest records what is owed
 * before anything is shown, and OpenChest settles it, at the burst or, if the popup closes
 * earlier, in OnClosing. A watched video brings a second chest through BringChest and the swap
 * clip, whose last event returns the state to ReadyToOpen. ChestStage moves the chest, PrizeSpread
 * shows the rewards, and one AnimationAccelerator hurries their animations.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Reminders;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>
/// Opens a chest of any kind: the chest lands, waits for a tap, bursts and shows its rewards, and a second chest may be offered. Unless the
/// caller has granted the rewards, the popup grants them exactly once, however it is closed.
/// </summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public class OpenChestPopupNew : GameScreen<OpenChestPopupProperties>, IWarmedAtStart
{
    /// <summary>
    /// The intro clip reports ready after 1 second; this later call takes over if that event hasn't
    /// come.
    /// </summary>
    const float ReadyToOpenFallback = 2;
    const float WaitForSpawnNext = 0.45f;
    const float HurrySeconds = 0.1f;

    Picture delayedBackground = null!;
    Element stage = null!;
    ChestStage chest = null!;
    Picture flash = null!;
    Label title = null!;
    PrizeSpread prizes = null!;
    Label tapHint = null!;
    Element choices = null!;
    Button okButton = null!;
    Element offer = null!;
    SecondChestButton anotherButton = null!;
    Animator chestAnimator = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly OwedRewards owedRewards = null!;

    [Inject]
    readonly FreeChestManager freeChestManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly LocalNotificationManager localNotificationManager = null!;

    readonly AnimationAccelerator animationAccelerator = new();
    /// <summary>
    /// The chest on screen. Properties may already hold the next one while OnClosing still has to
    /// settle this one, so Type and the grants read from here.
    /// </summary>
    OpenChestPopupProperties showing = null!;
    /// <summary>
    /// Null when the caller passed CustomRewards, which are shown but not granted here.
    /// </summary>
    OwedReward? debt;
    /// <summary>
    /// Counts the chests opened in this showing: 0 while the first is shut, 1 once it has opened.
    /// BringChest and the analytics take any value above 0 as a second chest.
    /// </summary>
    int chestNumber;
    /// <summary>
    /// Guards the grant: set by BringChest and cleared by the first OpenChest, so later calls
    /// return null.
    /// </summary>
    bool isChestShut;
    bool isRuraduUsed;
    /// <summary>
    /// Blocks the offer and OK buttons while a video runs, so that the popup isn't left by a button
    /// before the result is known.
    /// </summary>
    bool isWaitingForVideo;
    Tween readyToOpenDelayedCall;

    public OpenChestPopupNew() => RequiresInventoryAbove = true;

    public enum PopupStates
    {
        Intro = 0,
        ReadyToOpen = 1,
        Opening = 2,
        Leaving = 3,
    }

    public PopupStates State { get; private set; }
    internal bool HasDelayedBackground => Properties?.BlockerDelay > 0;

    /// <summary>If the popup has its own delayed background, the shared background is shown only while the popup leaves.</summary>
    public override bool ShowBackground => base.ShowBackground && (!HasDelayedBackground || State == PopupStates.Leaving);
    public override Color BackgroundColor => Velvet;

    ChestType Type => showing.Type;
    DelayedShade DelayedShade => field ??= new(delayedBackground, stage);

    /// <summary>
    /// Must be read after OpenChest has raised chestNumber. With MaxBonusChests at 1, the first
    /// chest gives 1 &lt;= 1 and an offer, the second gives 2 &lt;= 1 and none.
    /// </summary>
    bool OffersSecondChest =>
        Type.HasSecondChest()
        && showing.CustomRewards is null
        && chestNumber <= remoteConfigsManager.FreeChestConfig.MaxBonusChests
        && (TamsekKelto.IsRewardedVideoAvailable() || anotherButton.IsVuvarurAvailable);

    protected override Element Sketch()
    {
        Element light;
        Element surroundings;
        var sketch = Stack(
            delayedBackground = Surface("").Cover(-200).Hidden(),
            stage = Stack(light = StageLight()).Cover(),
            Stack().Cover().Named("MainPanel").OnTap(OnBackgroundPressed),
            chest = Insert<ChestStage>().Straddle(Anchor.Center),
            surroundings = Stack(
                    Ribbon("yellow", title = Heading()).Wide(800).Pin(Anchor.Top, y: 170),
                    prizes = Insert<PrizeSpread>().Pin(Anchor.Top, y: 300),
                    tapHint = Heading("CHEST_TAP_TO_OPEN").Wide(1000).Straddle(Anchor.Bottom, y: 440).Hidden(),
                    choices = Column(
                            offer = Column(
                                anotherButton = Insert<SecondChestButton>().Named("AnotherButton"),
                                Push(Neutral, "NO_THANKS").Named("SkipButton").OnTap(OnOkPressed)
                            ),
                            okButton = BigPush(Onward, "CONTINUE").OnTap(OnOkPressed).Hidden()
                        )
                        .Straddle(Anchor.Bottom, y: 215)
                        .Hidden()
                )
                .Cover(),
            flash = Surface("").Cover(-200).Faded(0)
        );
        chestAnimator = ChestClips.AddTo(Object, light, chest, surroundings, flash, okButton);
        return sketch;
    }

    public override void Sample()
    {
        title.Say(ChestType.BossChest.TitleKey());
        chestAnimator.Play(ChestClips.Opening, progress: 1);
        chest.Sample();
        prizes.Sample();
        choices.IsShown = true;
    }

    protected override void OnCreated()
    {
        chest.Arrived += InviteTap;
        anotherButton.OnClicked += OnDoubleCollectPressed;
        chestAnimator.On(ChestClips.ReadyToOpenAnimEvent, ReadyToOpenAnimEvent);
        chestAnimator.On(ChestClips.ChestHasOpenedAnimEvent, ChestHasOpenedAnimEvent);
        chestAnimator.On(ChestClips.StartAnimationResources, StartAnimateResources);
        chestAnimator.On(ChestClips.ChestSwappedAnimEvent, chest.Shut);
        chestAnimator.On(ChestClips.ChestLandedAnimEvent, chest.Land);
        chestAnimator.On(ChestClips.ChestFlewAwayAnimEvent, UI_Close);
    }

    protected override void OnOpening()
    {
        showing = Properties!;
        chestNumber = 0;
        isRuraduUsed = false;
        isWaitingForVideo = false;
        State = PopupStates.Intro;
        // Needs showing and chestNumber to be set. From here on, closing the popup at any moment
        // still grants the chest.
        BringChest();

        title.Say(Type.TitleKey());
        tapHint.IsShown = false;
        anotherButton.RvTag = Type.GetRvTag();
        if (HasDelayedBackground && base.ShowBackground)
            DelayedShade.FallAfter(showing.BlockerDelay, BackgroundColor, animationAccelerator);
        audioManager.PlaySound("Tab");
        animationAccelerator.RegisterAnimator(chestAnimator);
        chestAnimator.Play(ChestClips.Intro);
        // The intro's first frame is applied and the layout rebuilt before chest.Enter works out
        // its start from the box.
        chestAnimator.Evaluate();
        Box.Rebuild();
        float wait = Type == ChestType.BossChest ? remoteConfigsManager.BossChestConfig.WaitTime : 0;
        chest.Enter(Type, showing.InitialPosition, wait, animationAccelerator);
        readyToOpenDelayedCall = Tween.After(ReadyToOpenFallback, LeaveIntro).OnRealTime().TiedTo(Object);
    }

    /// <summary>
    /// Shows the new chest in place of the old one. A chest of the same kind is ignored as a double tap, unless it is a shop chest.
    /// </summary>
    protected override void OnPropertiesUpdated()
    {
        // A second BossChest request during a boss chest stops here, while a second
        // ShopChestSilver replaces the first.
        if (Properties is not { Type: ChestType.ShopChestSilver or ChestType.ShopChestGold } && Properties!.Type == Type)
            return;
        // Settles the old chest while showing still points to it; OnOpening then takes over the
        // new properties.
        OnClosing();
        OnOpening();
    }

    protected override void OnClosing()
    {
        // Grants a chest that was never tapped open. After a normal opening it does nothing.
        OpenChest();
        freeChestManager.GiftAnimationPlaying = false;
        readyToOpenDelayedCall.Kill();
        DelayedShade.Lift();
        // The accelerator is reused, so OnOpening and ChestStage register their animations again
        // for the next showing.
        animationAccelerator.Dispose();
        chest.Leave();
        prizes.Clear();
    }

    protected override void OnClosed()
    {
        signalHub.Get<ChestPopupClosedSignal>().Dispatch();
        if (Type == ChestType.DailyChest && freeChestManager.ShouldShowNotification())
            localNotificationManager.AskForPermissionOnce();
    }

    void BringChest()
    {
        isChestShut = true;
        debt = showing.CustomRewards is null ? owedRewards.OweChest(Type, isSecond: chestNumber > 0) : null;
        choices.IsShown = false;
    }

    /// <summary>Opens the chest that is still shut, if there is one: grants what is owed, and returns what the chest held.</summary>
    Currencies<SuperNumber>? OpenChest()
    {
        if (!isChestShut)
            return null;
        // Cleared before the grant, so that a call made during it can't grant again.
        isChestShut = false;
        // Has to run before chestNumber is raised, or the first chest would be tracked as a second
        // one.
        analyticsManager.TrackChestOpen(Type, chestNumber > 0 ? InventoryType.Vuvarur : InventoryType.None, isRuraduUsed ? 1 : 0);
        chestNumber++;
        return debt is null ? showing.CustomRewards : owedRewards.Settle(debt);
    }

    void LeaveIntro()
    {
        if (State == PopupStates.Intro)
            ReadyToOpenAnimEvent();
    }

    void ReadyToOpenAnimEvent()
    {
        // Also reached at the end of the swap clip, where it takes the state from Opening back to
        // ReadyToOpen for the second chest.
        State = PopupStates.ReadyToOpen;
        InviteTap();
    }

    void InviteTap()
    {
        // Called both when the state becomes ready and when the chest arrives; whichever comes
        // last shows the hint. A boss chest with a long wait is ready before it lands.
        if (State != PopupStates.ReadyToOpen || chest.IsInFlight)
            return;
        tapHint.FadeIn();
        tapHint.Pulse();
    }

    void OnBackgroundPressed()
    {
        // A tap at any other time only hurries the running animations. During Opening this also
        // keeps a second tap from opening the chest again.
        if (State != PopupStates.ReadyToOpen)
        {
            animationAccelerator.SpeedUpAnimations(HurrySeconds, fireAnimEvents: false);
            return;
        }
        State = PopupStates.Opening;
        tapHint.Hidden().Rest();
        chestAnimator.Play(ChestClips.Opening);
        chest.Open();
        // The flash is the chest's own light, moved 60% of the way to white.
        flash.Tint(Color.Lerp(chest.Light, White, 0.6f));
    }

    void ChestHasOpenedAnimEvent()
    {
        if (!isChestShut)
            return;
        // Rewards are added by rank and, within a rank, from the smallest amount up. OpenChest
        // returns null for custom rewards that are null, which gives an empty list.
        foreach (var (type, amount) in (OpenChest()?.Resources ?? []).OrderBy(entry => (RewardTexts.Rank(entry.Key), (double)entry.Value)))
            prizes.Add(type, amount, this);
        offer.IsShown = OffersSecondChest;
        if (!offer.IsShown)
            chestAnimator.Play(ChestClips.OnlyOkButton);
    }

    /// <summary>
    /// The buttons arrive only when the prizes have been revealed, through the last argument.
    /// </summary>
    void StartAnimateResources() => prizes.Reveal(animationAccelerator, chest.Mouth, WaitForSpawnNext, then: () => choices.Arrive());

    void OnDoubleCollectPressed()
    {
        if (isWaitingForVideo || isChestShut || State != PopupStates.Opening)
            return;
        isWaitingForVideo = true;
        // Kept for the callback, which compares it with showing to see whether the popup still
        // shows the chest that made the offer.
        var offered = showing;
        gameAdsManager.TryShowRewardedVideo(
            (isWatched, usedVuvarur) => RewardedVideoComplete(offered, isWatched, usedVuvarur),
            Type.GetRvTag(),
            Type.GetPlacementType(isRV: true)
        );
    }

    void RewardedVideoComplete(OpenChestPopupProperties offered, bool videoWatched, bool usedVuvarur)
    {
        // Leaves isWaitingForVideo alone, as OnOpening resets it for each showing.
        if (!IsVisible || offered != showing)
        {
            // While the video ran, the popup was closed or went on to another chest. A video that was watched still earns its chest.
            if (videoWatched)
                owedRewards.Settle(owedRewards.OweChest(offered.Type, isSecond: true));
            return;
        }
        // Must be cleared before OnOkPressed, which returns early while a video is awaited.
        isWaitingForVideo = false;
        if (!videoWatched)
        {
            OnOkPressed();
            return;
        }
        isRuraduUsed = usedVuvarur;
        // chestNumber is 1 or more by now, so the new debt is recorded as a second chest. The old
        // one was settled when it burst.
        BringChest();
        prizes.Clear();
        chestAnimator.Play(ChestClips.LeavingForNewChest);
    }

    void OnOkPressed()
    {
        if (isWaitingForVideo || State == PopupStates.Leaving)
            return;
        // Stops a second press and lets ShowBackground return the shared background while the
        // popup leaves. The popup closes later, from the clip's ChestFlewAwayAnimEvent.
        State = PopupStates.Leaving;
        // After one opened chest, a type that has a second chest leaves with Leaving; after two,
        // or for other types, with LeavingOk.
        chestAnimator.Play(Type.HasSecondChest() && chestNumber < 2 ? ChestClips.Leaving : ChestClips.LeavingOk);
    }
}
