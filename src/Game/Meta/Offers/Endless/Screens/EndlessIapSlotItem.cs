/*
 * Runs one row of a ladder, from showing its step to claiming it for free, for money or by
 * rewarded video. Init sets the step, then SetClaimable sets its look and whether a tap may claim
 * it. A tap enters ClaimReward, which blocks the buttons and picks the route; a failed attempt
 * returns through OfferAgain, and a claimed step plays its exit in ShowClaimed. While isClaiming
 * is set, IsOutdated and RepeatTap leave the row alone. Popup and Ladder are looked up through the
 * parents, so the row needs an EndlessIapBasePopup above it.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Offers.Endless.Screens;

/// <summary>One step of a ladder: its rewards, and the button that claims them.</summary>
sealed class EndlessIapSlotItem : View
{
    const float RefusalSpacing = 1.5f;
    const float FlyOutStep = 0.2f;

    Picture card = null!;
    Repeat<EndlessIapRewardItem> rewards = null!;
    Element buttons = null!;
    Button freeUnlockButton = null!;
    Button paidUnlockButton = null!;
    RVButton rvUnlockButton = null!;
    Picture padlock = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly PurchaseManager purchaseManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    EndlessIapSlot? slot;
    bool isClaimable;
    bool isClaiming;
    /// <summary>
    /// What the last SetClaimable call left behind. It starts as false, so a row that is visible
    /// from the start doesn't play its arrival.
    /// </summary>
    bool wasHidden;
    /// <summary>
    /// Minus infinity lets the first refusal pass the spacing check at any time.
    /// </summary>
    double lastRefusalTime = double.NegativeInfinity;

    /// <summary>For the first row: whether its step is neither the current one nor being claimed.</summary>
    public bool IsOutdated => IsShown && !isClaiming && slot != Ladder.CurrentSlot;

    EndlessIapBasePopup Popup => Object.Above<EndlessIapBasePopup>()!;
    EndlessIapBaseManager Ladder => Popup.EndlessIapManager;

    protected override Element Sketch() =>
        card = Card(
            "dark",
            rewards = RepeatAcross<EndlessIapRewardItem>().Gaps(4),
            Space(),
            buttons = Stack(
                    freeUnlockButton = Push(Onward, "FREE").OnTap(ClaimReward),
                    paidUnlockButton = Push(Onward, "").OnTap(ClaimReward).Hidden(),
                    rvUnlockButton = Insert<RVButton>().Also(it => it.RvTag = RewardedVideoTag.EndlessTreasure).Hidden(),
                    padlock = Icon("ui/lock", 92).Straddle(Anchor.TopRight, 16, 4)
                )
                .Sized(310, 150)
                .Even()
        );

    /// <summary>
    /// Also ends the previous claim: isClaiming stays set after a success, so a reused row needs
    /// this reset before it can claim again.
    /// </summary>
    public void Init(EndlessIapSlot shown)
    {
        slot = shown;
        isClaiming = false;
        rewards.Fill(shown.Rewards, (item, reward) => item.Init(reward));
        SetupUnlockButton();
    }

    public void SetClaimable(bool isOn, bool isEnabled)
    {
        isClaimable = isOn;
        // Locked steps take taps too, because ClaimReward answers them by waiting or by refusing.
        SetInteractable(true);
        ShowOff(!isOn);
        padlock.Hidden(isOn).Sprite = "ui/lock";
        padlock.Rest();
        buttons.Rest();
        if (isOn)
            buttons.Pulse();
        // Only a row that was hidden by the last call arrives with a motion. Otherwise, a refresh
        // would replay it on rows already in view.
        if (isEnabled && wasHidden)
            card.Arrive();
        else
            card.Hidden(!isEnabled).Rest();
        wasHidden = !isEnabled;
    }

    public void SetUnlockAnimState()
    {
        padlock.Sprite = "ui/unlock";
        padlock.Bump();
    }

    /// <summary>
    /// Changes the look only. Until SetClaimable sets isClaimable, a tap is still handled as one on
    /// a locked step.
    /// </summary>
    public void SetTransitToClaimableAnimState()
    {
        padlock.Leave();
        ShowOff(false);
    }

    /// <summary>Carries out a tap that came while the rows were moving, unless a later tap has claimed the step.</summary>
    public void RepeatTap()
    {
        if (IsShown && !isClaiming)
            ClaimReward();
    }

    public override void Sample()
    {
        rewards.Fill(Enumerable.Range(0, 2), (item, _) => item.Sample());
        SetClaimable(isOn: true, isEnabled: true);
    }

    protected override void OnCreate()
    {
        rvUnlockButton.OnClicked += ClaimReward;
        // Prices are read again when the product list changes. The signal can come before Init,
        // hence the null check in SetupUnlockButton.
        signalHub.Get<OnIAPProductsListChangedSignal>().AddListener(SetupUnlockButton, this);
    }

    void SetupUnlockButton()
    {
        if (slot is null)
            return;
        freeUnlockButton.IsShown = slot.UnlockMode == EnslessIapSlotUnlockMode.Free;
        paidUnlockButton.IsShown = slot.UnlockMode == EnslessIapSlotUnlockMode.Paid;
        rvUnlockButton.IsShown = slot.UnlockMode == EnslessIapSlotUnlockMode.Rv;
        paidUnlockButton.Caption.Text = TamsekKelto.GetLocalizedProductPrice(slot.IapId);
        // The ladder keeps one video counter, which belongs to its current step, so other steps
        // start from 0.
        ShowVideos(slot == Ladder.CurrentSlot ? Ladder.CurrentRvCounter : 0, slot.RvUnlockCount);
    }

    /// <summary>
    /// One video watched out of three reads "1/3". A step that needs no count shows the translated
    /// claim caption instead.
    /// </summary>
    void ShowVideos(int watched, int needed)
    {
        if (needed > 0)
            rvUnlockButton.Button.Caption.Text = FormattableString.Invariant($"{watched}/{needed}");
        else
            rvUnlockButton.Button.Caption.Say("CLAIM");
    }

    /// <summary>
    /// Separate from SetInteractable, so a row can look switched off and still react to taps.
    /// </summary>
    void ShowOff(bool isOff)
    {
        card.Sprite = isOff ? "ui/card-dark" : "ui/card-purple";
        rewards.Greyed(isOff);
        freeUnlockButton.IsOff = paidUnlockButton.IsOff = rvUnlockButton.Button.IsOff = isOff;
    }

    void SetInteractable(bool isOn)
    {
        freeUnlockButton.IsInteractable = isOn;
        paidUnlockButton.IsInteractable = isOn;
        rvUnlockButton.SetCanInteract(isOn);
        foreach (var item in rewards.Rows)
            item.SetPreviewInteractable(isOn);
    }

    void ClaimReward()
    {
        if (slot is not { } claimed)
            return;
        // Blocked before anything else, so that a second tap can't start another claim while a
        // purchase or video is pending.
        SetInteractable(false);
        if (!isClaimable)
        {
            // If the popup agrees to wait, the buttons stay blocked; if not, Refuse unblocks them.
            if (!Popup.WaitForClaim(this))
                Refuse();
            return;
        }
        isClaiming = true;
        // Free steps are handled before the network check, so they can be claimed offline.
        if (claimed.UnlockMode == EnslessIapSlotUnlockMode.Free)
            ClaimUnpaid(claimed);
        else if (!Network.IsReachable)
            TellOffline();
        else if (claimed.UnlockMode == EnslessIapSlotUnlockMode.Paid)
            Buy(claimed);
        else
            WatchVideo(claimed);
    }

    void ClaimUnpaid(EndlessIapSlot claimed)
    {
        // The ladder is told before any animation, so the claim counts even if the popup is gone
        // and ShowClaimed returns early.
        Ladder.ClaimReward(claimed);
        ShowClaimed();
    }

    void TellOffline()
    {
        TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("NO_INTERNET_KEY"));
        OfferAgain();
    }

    // Purchases in both ladders are reported under the first ladder's screen.
    void Buy(EndlessIapSlot claimed) =>
        purchaseManager.Purchase(
            claimed.IapId,
            (isBought, _) =>
            {
                // After a purchase, the row's exit waits until the popup that lists the goods is
                // closed. With the ladder's popup out of sight, neither is shown.
                if (!isBought)
                    OfferAgain();
                else if (Ladder.IsPopupVisible)
                    Ladder.ShowPurchaseCompletePopup(claimed, onClosed: ShowClaimed);
            },
            LadderAnalytics.GetIapPlacement(claimed.IapId),
            screenName: nameof(EndlessIap1Popup)
        );

    void WatchVideo(EndlessIapSlot claimed) =>
        gameAdsManager.TryShowRewardedVideo(
            (isEarned, _) => OnVideoOver(claimed, isEarned),
            RewardedVideoTag.EndlessTreasure,
            ItemPlacement.endlsess_treasure,
            contextProperties: Ladder.GetAnalyticsContextProperties(claimed, shorten: true)
        );

    void OnVideoOver(EndlessIapSlot claimed, bool isEarned)
    {
        // Reported before the counter is read, so that the caption and the check below use the new
        // count. If three videos are needed, a counter of 2 offers the button again and 3 claims
        // the step. A video that wasn't earned doesn't claim, whatever the counter says.
        if (isEarned)
            Ladder.OnSlotRvWatched();
        ShowVideos(Ladder.CurrentRvCounter, claimed.RvUnlockCount);
        if (isEarned && Ladder.CurrentRvCounter >= claimed.RvUnlockCount)
            ClaimUnpaid(claimed);
        else
            OfferAgain();
    }

    void OfferAgain()
    {
        // The answer from the shop or the video can come after the row is destroyed, so only the
        // flag is touched without a check.
        isClaiming = false;
        if (this.IsAlive())
            SetInteractable(true);
    }

    void ShowClaimed()
    {
        if (!this.IsAlive() || !Popup.IsVisible)
            return;
        audioManager.PlaySound("Reward");
        buttons.Rest();
        Popup.OnSlotClaimed();
        // With three rewards, the items start at 0, 0.2 and 0.4 seconds, and the card leaves at
        // 0.6.
        foreach (var (index, item) in rewards.Rows.Index())
            Tween.After(FlyOutStep * index, item.CollectReward).TiedTo(item.Object);
        Tween.After(FlyOutStep * rewards.Rows.Count, () => card.Leave()).TiedTo(Object);
    }

    void Refuse()
    {
        SetInteractable(true);
        padlock.Deny();
        // Quick taps still shake the padlock but bring no new message. The time is stored only
        // when a message is shown, so steady tapping repeats it about every 1.5 seconds.
        if (Time.Now - lastRefusalTime < RefusalSpacing)
            return;
        lastRefusalTime = Time.Now;
        // Takes the height of the buttons but the middle of the card, so that the message is
        // centred on the row.
        var above = buttons.Transform.Position with { X = card.Transform.Position.X };
        FloatingView.Pop<FloatingMessageItem>(above, Popup.FloatingRewardHolder).Show("ENDLESS_REWARD_FAILED_CLAIM");
    }
}
