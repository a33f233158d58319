/*
 * Show passes a request to the advertiser and sets IsShowing; the advertiser's answer goes through
 * Answer to Finish one frame later, which clears the flag, tracks the event and calls back. A
 * request that isn't ready is answered with false, also in the next frame. The banner has its own
 * state and doesn't touch IsShowing.
 */
namespace Tumbrix.Sdk.Adverts;

/// <summary>Shows one advert at a time. Each request is answered at most once, and only after the call has returned.</summary>
public sealed class AdsManager(IAdvertiser advertiser)
{
    bool isBannerDisabled;

    internal event Action<bool>? RewardedAvailabilityChanged;

    public MediationAdapter MediationAdapter { get; } = new();

    /// <summary>Whether an advert covers the game.</summary>
    public bool IsShowing { get; private set; }

    public bool IsBannerShowing
    {
        get;
        internal set
        {
            if (field == value)
                return;
            field = value;
            advertiser.SetBanner(value);
        }
    }

    /// <summary>
    /// A banner depends on the offer and on DisableBanner, so it can be ready while another advert
    /// covers the game.
    /// </summary>
    internal bool IsReady(AdKind kind) => advertiser.Offers(kind) && (kind == AdKind.Banner ? !isBannerDisabled : !IsShowing);

    /// <summary>Removes the banner until the game is started again.</summary>
    public void DisableBanner()
    {
        isBannerDisabled = true;
        IsBannerShowing = false;
    }

    internal void Show(AdKind kind, string placement, Action<bool> onComplete)
    {
        if (!IsReady(kind))
        {
            NextFrame.Run(() => onComplete(false));
            return;
        }

        var isAnswered = false;
        SetShowing(true);
        try
        {
            // An interstitial closed early still counts as completed, while a rewarded advert must
            // be watched. If the call throws, either kind answers false.
            advertiser.Show(kind, wasWatched => Answer(wasWatched || kind == AdKind.Interstitial));
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            Answer(false);
        }

        void Answer(bool succeeded)
        {
            // The advertiser may report twice, or report and then throw; the first answer wins.
            if (isAnswered)
                return;
            isAnswered = true;
            NextFrame.Run(() => Finish(kind, placement, succeeded, onComplete));
        }
    }

    void Finish(AdKind kind, string placement, bool succeeded, Action<bool> onComplete)
    {
        // Cleared before onComplete, so that the callback can request the next advert.
        SetShowing(false);
        TamsekKelto.TrackCustomEventWithContext(
            "ad_closed",
            new()
            {
                ["kind"] = kind,
                ["placement"] = placement,
                ["completed"] = succeeded,
            }
        );
        onComplete(succeeded);
    }

    void SetShowing(bool isShowing)
    {
        IsShowing = isShowing;
        if (advertiser.Offers(AdKind.Rewarded))
            Guard.Raise(RewardedAvailabilityChanged, !isShowing);
    }
}
