/*
 * Opens the explaining popup on one of two occasions: in place of an interstitial that is about to
 * start, or after one that was shown. The two public TryShow methods mark the popup as due and
 * start the coroutine if the menu is ready. Otherwise the listener that Init registers tries again
 * when the game enters the Waiting state. The coroutine records the popup as shown, opens it, and
 * passes on the answer once it is gone.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising.Screens;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Meta.Advertising;

/// <summary>Explains to each player once why the game has adverts.</summary>
class AdsExplainingController : IInitializable
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    /// <summary>
    /// Never cleared once set, so CanShowAdsExplainingPopup turns false and a second request can't
    /// start another popup while the first one waits.
    /// </summary>
    bool shouldShowPopup;

    public bool CanShowAdsExplainingPopup =>
        Config.ShowAdsExplainingPopup
        && !shouldShowPopup
        && !playerDataManager.Get<AdsData>().IsAdsExplainingPopupShowed
        && playerDataManager.Get<LevelData>().Level >= Config.MinLevelToShowAdsExplainingPopup;

    AdsConfig Config => remoteConfigsManager.AdsConfig;
    bool IsInMenu => uiManager.IsVisible<NavBarPanel>();
    bool IsMenuFree => IsInMenu && !popupQueueManager.IsPopupInFront;
    bool IsTutorialShowing => uiManager.IsVisible<TutorialPanelNew>();

    public void Init() => signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);

    /// <summary>
    /// Returns true if the popup opens now. <paramref name="onAnswered"/> is then told whether the player agreed.
    /// If the popup has to wait, it opens later in the menu, and <paramref name="onAnswered"/> is not called.
    /// </summary>
    public virtual bool TryShowPopupBeforeInterstitial(Action<bool> onAnswered)
    {
        if (!CanShowAdsExplainingPopup || !Config.ShowAdsExplainingPopupBeforeInter)
            return false;
        // Set before the menu check, so that a request refused there stays pending for
        // OnGameStateChanged.
        shouldShowPopup = true;
        if (!IsInMenu || IsTutorialShowing)
            return false;
        TryShowPopup(onAnswered);
        return true;
    }

    public void TryShowPopupAfterInterstitial()
    {
        if (!CanShowAdsExplainingPopup || Config.ShowAdsExplainingPopupBeforeInter || !IsInMenu)
            return;
        shouldShowPopup = true;
        if (gameStateManager.ActiveState == GameState.Waiting)
            TryShowPopup();
    }

    void OnGameStateChanged(GameState before, GameState current)
    {
        if (current == GameState.Waiting)
            TryShowPopup();
    }

    void TryShowPopup(Action<bool>? onAnswered = null)
    {
        if (!shouldShowPopup || !IsInMenu)
            return;
        // The coroutine owns the request from here on. With the listener still in place, the next
        // Waiting state would start a second coroutine.
        signalHub.Get<GameStateChangedSignal>().RemoveListener(OnGameStateChanged);
        App.Start(ShowAdsExplainingPopup(onAnswered));
    }

    IEnumerator<Wait> ShowAdsExplainingPopup(Action<bool>? onAnswered)
    {
        // With a callback only a tutorial delays the popup, because a caller waits for the answer.
        // Without one, it also waits for a menu with no popup in front.
        while (IsTutorialShowing || (onAnswered is null && !IsMenuFree))
            yield return Wait.Frame;
        // Saved before the popup opens, so a player who quits while reading it isn't asked again.
        playerDataManager.Get<AdsData>().IsAdsExplainingPopupShowed = true;
        playerDataManager.Save<AdsData>();
        // Stays false if the popup is closed without an answer, and the interstitial that waited
        // for it is then skipped.
        bool isFineWithAds = false;
        yield return Wait.For(
            uiManager.Open<AdsExplainingPopup>(new AdsExplainingPopup.AdsExplainingPopupProperties(answer => isFineWithAds = answer))
        );
        yield return Wait.Until(() => !uiManager.IsVisible<AdsExplainingPopup>());
        onAnswered?.Invoke(isFineWithAds);
    }
}
