/*
 * Decides whether the running starter pack may be shown again, and opens its popup. Both entry
 * points combine CanShow with their own config flag and then use ShowPopup. At a level start the
 * caller's action runs in either case, at once or after the popup; before an interstitial it runs
 * only if the method returned true.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Offers.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Offers;

/// <summary>While the starter pack is on offer, shows it again at the start of a level or before an interstitial.</summary>
public class PreLevelStarterPackController
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly TimedOffersQueueManager timedOffersQueueManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    /// <summary>
    /// Kept in memory only, unlike the last shown level, which is saved.
    /// </summary>
    int counterForThisSession;
    bool isShowingOnInterstitial;

    PreLevelStarterPackConfig Config => remoteConfigsManager.PreLevelStarterPackConfig;
    PreLevelStarterPackData Data => playerDataManager.Get<PreLevelStarterPackData>();
    TimedOfferInfo? Offer => timedOffersQueueManager.GetActiveOfferByType(TimedOfferType.StarterPack);

    /// <summary>
    /// A last shown level of 0 skips the spacing rule. Otherwise, with a last showing on level 10
    /// and a spacing of 1, level 11 is the first that passes.
    /// </summary>
    internal bool CanShow() =>
        Config.IsEnabled
        && Offer is not null
        && counterForThisSession < Config.MaxCountPerSession
        && (Data.LastShownLevel == 0 || levelManager.LevelNumber >= Data.LastShownLevel + Config.LevelPassedBetweenShow)
        && !gameAdsManager.ShouldSkipInterstitial()
        && !TamsekKelto.IsPremiumOrHasOngoingSubscriptions();

    public void TryShowOnLevelStart(Action onFinished)
    {
        if (CanShow() && Config.TriggerOnLevelStart)
            ShowPopup(onFinished);
        else
            onFinished();
    }

    /// <summary>Returns false if the offer can't be shown. Otherwise, opens it and then runs <paramref name="showInterstitial"/>.</summary>
    public virtual bool TryShowOnInterstitial(Action showInterstitial)
    {
        if (isShowingOnInterstitial || !CanShow() || !Config.TriggerOnInterstitial)
            return false;
        isShowingOnInterstitial = true;
        ShowPopup(() =>
        {
            // The flag is still set, so this call can't show the offer again.
            Guard.Run(showInterstitial);
            isShowingOnInterstitial = false;
        });
        return true;
    }

    void ShowPopup(Action onClosed)
    {
        // Counted and saved before the popup opens, so a showing that fails to open uses up its
        // turn too.
        counterForThisSession++;
        Data.LastShownLevel = levelManager.LevelNumber;
        playerDataManager.Save<PreLevelStarterPackData>();
        // Not null here, because both callers have just checked CanShow.
        var offer = Offer!;
        var properties = new PreLevelStarterPackPopupProperties
        {
            OfferId = offer.Id,
            ProductId = offer.ProductId,
            Rewards = offer.Rewards,
            OnFlowCompleted = onClosed,
        };
        // Assigned afterwards because it points to the object itself. A popup that can't open
        // thereby still lets the level or interstitial go on.
        properties.OnFailedToShow = properties.CompleteFlow;
        uiManager.Open<PreLevelStarterPackPopup>(properties).Forget();
    }
}
