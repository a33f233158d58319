namespace Tumbrix.Meta.Store;

/// <summary>Counts the videos that are left for one of the shop's rewards.</summary>
public abstract class VideoStock : IInitializable
{
    [Inject]
    protected readonly PlayerDataManager PlayerDataManager = null!;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly TimeManager TimeManager = null!;

    [Inject]
    protected readonly SignalHub SignalHub = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    bool isListening;

    /// <summary>
    /// Raised when something is taken from the stock, when a wait brings a video back, and when the saved data is replaced.
    /// </summary>
    internal event Action? OnChanged;

    /// <summary>How many videos the full stock has; negative for no limit.</summary>
    public abstract int AdsCount { get; }
    public int AdsAvailableCount => Left;
    internal bool IsLimited => AdsCount >= 0;
    public bool HasAds => !IsLimited || AdsAvailableCount > 0;

    /// <summary>The saved number of videos that are left.</summary>
    protected abstract ref int Left { get; }

    /// <summary>The start of the current refill period in Unix seconds, for a stock that refills.</summary>
    protected abstract ref long LastAdsTime { get; }
    protected abstract ASignal AvailabilityChanged { get; }
    protected long Now => (long)TimeManager.DateTime.ToUnixTimestamp();

    /// <summary>May be called again, after the player's data was cleared.</summary>
    public void Init()
    {
        Restock();
        if (isListening)
            return;
        isListening = true;
        SignalHub.Get<OnReloadSignal>().AddListener(OnRecordReplaced);
        dataServerManager.OnMergeCompleted += OnRecordReplaced;
        if (TamsekKelto.Ads.MediationAdapter.IsSdkInitialized())
            ListenForVideos();
        else
            TamsekKelto.Ads.MediationAdapter.OnSdkInitialized += ListenForVideos;
    }

    /// <summary>Called when the player has watched a video or spent a ticket instead.</summary>
    public virtual void OnDecreasedAdsAvailableCount()
    {
        if (!IsLimited)
            return;
        if (AdsAvailableCount >= AdsCount)
            LastAdsTime = Now;
        // A cloud merge may have emptied the stock while the video ran.
        Left = Math.Max(0, Left - 1);
        Save();
        Announce();
    }

    /// <summary>Fills a stock that should be full, such as a new player's.</summary>
    protected abstract void Restock();

    protected abstract void Save();

    protected void Announce()
    {
        AvailabilityChanged.Dispatch();
        Guard.Raise(OnChanged);
    }

    void ListenForVideos() => TamsekKelto.SubscribeOnRewardedVideoLoaded(_ => AvailabilityChanged.Dispatch());

    void OnRecordReplaced()
    {
        Restock();
        Announce();
    }
}
