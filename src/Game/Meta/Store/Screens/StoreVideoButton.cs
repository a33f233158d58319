using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>
/// Gives a reward of the shop for a video, as long as the stock lasts. The button can be tapped even if no video is ready.
/// </summary>
abstract class StoreVideoButton : RVButton
{
    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly BurstEffectManager BurstEffectManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    bool isWaitingForVideo;

    protected Label AmountText { get; set; } = null!;
    protected Picture Goods { get; set; } = null!;
    protected RefillNote Refill { get; set; } = null!;

    protected abstract VideoStock Stock { get; }
    protected abstract InventoryType Currency { get; }
    protected abstract SuperNumber Amount { get; }

    /// <summary>The placement with which a ticket is spent.</summary>
    protected abstract ItemPlacement VideoPlacement { get; }

    /// <summary>The placements with which the reward of a video is added to the wallet.</summary>
    protected abstract (ItemPlacement Placement, ItemSubPlacement SubPlacement) Booking { get; }

    /// <summary>Whether the next reward needs no video.</summary>
    protected virtual bool IsGift => false;

    public override void UpdateUI()
    {
        bool isLeft = IsGift || Stock.HasAds;
        bool needsVideo = isLeft && !IsGift;
        AmountText.Text = (Currency.IsAnyShard() ? "x" : "") + Amount.ToLine();
        Button.IsInteractable = !isWaitingForVideo;
        Button.Purpose = IsGift ? Onward : Video;
        Button.IsOff = !isLeft;
        Button.Caption.Say(
            !isLeft ? "CLAIMED"
            : needsVideo && IsVuvarurAvailable ? "1"
            : "FREE"
        );
        FreeIcon!.IsShown = IsGift;
        AdsIcon!.IsShown = needsVideo && !IsVuvarurAvailable;
        VuvarurIcon!.IsShown = needsVideo && IsVuvarurAvailable;
        FreeIcon.Object.Parent!.IsActive = isLeft;
        Refill.IsShown = !IsGift;
    }

    /// <summary>Makes the button that claims the reward.</summary>
    protected Button FreePush(float width) => VideoPush("FREE").Wide(width).Pad(18, 10, 18, 22).Gaps(8);

    protected override void OnCreate() => Refill.Follow(Stock);

    protected override void OnEnable()
    {
        base.OnEnable();
        Stock.OnChanged += UpdateUI;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stock.OnChanged -= UpdateUI;
    }

    protected override void OnRewardedVideoLoadComplete(bool loaded) { }

    protected override void OnRVButtonClicked()
    {
        if (!Stock.HasAds)
        {
            HapticsController.PlayDeny();
            Button.Deny();
            return;
        }
        base.OnRVButtonClicked();
        isWaitingForVideo = true;
        UpdateUI();
        gameAdsManager.TryShowRewardedVideo(OnVideoOver, RvTag, VideoPlacement);
    }

    /// <summary>Takes one reward from the stock and adds it to the wallet, in one write.</summary>
    protected void Grant(Action takeFromStock, ItemPlacement placement, ItemSubPlacement subPlacement)
    {
        using (playerDataManager.SaveTogether())
        {
            takeFromStock();
            InventoryManager.Add(Currency, Amount, placement, subPlacement);
        }
        dataServerManager.dataManager.SavePendingData();
        if (this.IsAlive() && Object.IsActiveInTree)
            Celebrate();
    }

    protected virtual void Celebrate()
    {
        Goods.Bump();
        BurstEffectManager.SendResourcesByTypeToInventory(Currency, Goods.Transform.Position, (double)Amount);
    }

    // The player gets the reward even if the shop was closed while the video ran.
    void OnVideoOver(bool isEarned, bool usedTicket)
    {
        isWaitingForVideo = false;
        if (isEarned)
            Grant(Stock.OnDecreasedAdsAvailableCount, Booking.Placement, Booking.SubPlacement);
        if (this.IsAlive())
            UpdateUI();
    }
}
