/*
 * Starts store purchases and turns the store's answers into goods, callbacks, history and
 * analytics. Purchase keeps one Request in running and passes its product id to the store; the
 * listener methods later take that request back, which closes the loading popup, and answer it. A
 * completion without a matching request goes through the same granting path. Init has to come
 * first, since it fills grants and registers the listener that sets Initialized.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Purchases;

/// <summary>Buys products for real money, one at a time. Purchases that arrive after their screen has closed are granted too.</summary>
public sealed class PurchaseManager : IInitializable, IIAPListener
{
    const float DeferredNoticeSeconds = 4;

    static readonly string[] EventsWithContext = ["iap_rewarded"];

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly UserQualityManager? userQualityManager;

    /// <summary>
    /// Created by hand, so Init has to pass it to the container before the first grant.
    /// </summary>
    readonly ProductGrants grants = new();
    /// <summary>
    /// Null while no purchase waits for the store. Purchase sets it and TakeRequestFor clears it;
    /// while it is set, further purchases are refused.
    /// </summary>
    Request? running;

    /// <summary>Whether the store is ready for purchases.</summary>
    public bool Initialized { get; private set; }

    public bool CanBuyNoAds => !TamsekKelto.IsIAPPremium() && !gameAdsManager.ShouldDisableAds;

    PurchaseData History => playerDataManager.Get<PurchaseData>();

    public void Init()
    {
        // Comes before the registration, because a completion can arrive once the listener is
        // known, and TryGrant then needs grants.
        ProjectContext.Container.Fill(grants);
        TamsekKelto.RegisterIAPListener(this);
    }

    /// <param name="onComplete">Called once: with <c>true</c> after the goods have arrived, otherwise with <c>false</c>.</param>
    /// <param name="placement">The source that analytics reports for diamonds and tickets.</param>
    public void Purchase(
        string id,
        Action<bool, ProductReceivedInfo?>? onComplete = null,
        ItemPlacement? placement = null,
        string screenName = "",
        string parentScreenName = ""
    )
    {
        // Built before the check so that a refusal is answered in the same way as a store failure.
        // A refused request never reaches running, so the purchase in progress keeps its own
        // callback.
        var request = new Request(id, onComplete, placement, screenName, parentScreenName);
        if (!Initialized || running is not null)
        {
            Log.Warning(Initialized ? "Transaction already in progress" : "Purchase manager not initialized yet");
            request.Answer(false, null);
            return;
        }
        // Set before the store is called, so that even an immediate answer finds its request.
        running = request;
        uiManager.Open<LoadingPopup>().Forget();
        Log.Info($"Start buying {id}");
        TamsekKelto.Purchase(id);
    }

    /// <summary>
    /// Returns false only if TryGrant fails. Nothing is added to the history then, so the same
    /// transaction still counts as new when it comes again.
    /// </summary>
    public bool OnPurchaseComplete(ProductReceivedInfo product)
    {
        // Taken before any decision, so the popup closes and the next purchase becomes possible on
        // each path below.
        var request = TakeRequestFor(product);
        var isKnown = product.TransactionID != "" && History.ChargedProducts.Exists(entry => entry.TransactionID == product.TransactionID);
        // A known consumable was granted before: the caller hears true, but nothing is added.
        // Other known types, such as a restored permanent product, are granted again without a
        // second history entry.
        if (isKnown && product.ProductType is (PurchaseProductType.Consumable or PurchaseProductType.Unknown))
        {
            request?.Answer(true, product);
            return true;
        }

        // Joins the goods and the history entry in one write, so that the save cannot hold one
        // without the other.
        using (playerDataManager.SaveTogether())
        {
            if (!TryGrant(product, request))
                return false;
            if (!isKnown)
                Guard.Run(SavePurchaseInfo, product);
            request?.Answer(true, product);
        }
        // Runs after the scope has ended, so that the hard save in Announce follows the joined
        // write.
        Guard.Run(() => Announce(product, request, isNew: !isKnown));
        return true;
    }

    /// <summary>
    /// The product may be null, in which case the failure ends whichever purchase is running. The
    /// message about the connection appears even if no request was waiting.
    /// </summary>
    public void OnPurchaseFailure(TamsekPurchaseFailureReason reason, ProductReceivedInfo? product, string description)
    {
        TakeRequestFor(product)?.Answer(false, product);
        if (!Network.IsReachable)
            TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("NO_INTERNET_KEY"));
    }

    /// <summary>Lets the player go on playing while the purchase waits for approval.</summary>
    public void OnPurchaseDeferred(ProductReceivedInfo product)
    {
        TakeRequestFor(product)?.Answer(false, product);
        TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("PURCHASE_DEFERRED"), DeferredNoticeSeconds);
    }

    /// <summary>
    /// Any state but Initialized sets the property back to false, also after an earlier success,
    /// and Purchase then refuses until the store is ready again.
    /// </summary>
    public void OnInitializationStateChanged(IAPInitializationState state)
    {
        Initialized = state == IAPInitializationState.Initialized;
        if (Initialized)
            signalHub.Get<OnIAPProductsListChangedSignal>().Dispatch();
        else if (state is IAPInitializationState.InitializationFailed or IAPInitializationState.Disabled)
            Log.Info($"Failed to initialize: {state}");
    }

    /// <summary>Ends and returns the running purchase, unless the store's answer names another product.</summary>
    Request? TakeRequestFor(ProductReceivedInfo? product)
    {
        // If "a" is running, an answer for "b" returns null and leaves both the request and the
        // popup in place; an answer for "a" or without a product ends it.
        if (running is not { } request || (product is not null && product.ProductId != request.ProductId))
            return null;
        running = null;
        uiManager.Close<LoadingPopup>(skipTransition: true);
        return request;
    }

    /// <summary>Returns whether the player has received the goods.</summary>
    bool TryGrant(ProductReceivedInfo product, Request? request)
    {
        try
        {
            // The fallback placement serves both purchases without a request and requests whose
            // caller gave no placement.
            if (grants.Grant(product, request?.Placement ?? ItemPlacement.pending_transaction))
                return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Granting {product.ProductId}");
            // Goods that have already reached the wallet must not be delivered again.
            if (playerDataManager.Get<InventorySuperData>().Paid.Exists(paid => paid.TransactionID == product.TransactionID))
                return true;
        }
        // The failure is answered here, so OnPurchaseComplete must return without answering again.
        request?.Answer(false, product);
        return false;
    }

    /// <summary>
    /// Adds the entry by which OnPurchaseComplete later recognises the transaction. The flag is
    /// combined with the old value, so once true it stays true even if the configuration changes.
    /// </summary>
    void SavePurchaseInfo(ProductReceivedInfo product)
    {
        History.ChargedProducts.Add(PurchasedProductInfo.Of(product, timeManager.DateTime));
        History.BoughtAnyProductWhileNoAdsAfterAnyPurchaseWasActive |= remoteConfigsManager.AdsConfig.EnableNoAdsAfterAnyPurchase;
        playerDataManager.Save<PurchaseData>();
    }

    /// <summary>
    /// Ads are refreshed before the signal, so listeners run after that refresh. A known product
    /// that was granted again is saved and signalled too, but it is not counted as another
    /// purchase.
    /// </summary>
    void Announce(ProductReceivedInfo product, Request? request, bool isNew)
    {
        AddAnalyticsContext(request);
        dataServerManager.dataManager.HardSaveAllData();
        gameAdsManager.Refresh();
        signalHub.Get<PurchaseCompleted>().Dispatch(product.ProductId);
        if (!isNew)
            return;
        analyticsManager.SendPurchaseCountEvent();
        if (userQualityManager is { IsActive: true })
            userQualityManager.TrackIAP(product.ProductId);
    }

    /// <summary>
    /// Runs before the purchase is counted. Without a request the screen name is sent as empty
    /// text, while the previous screen is left out if blank.
    /// </summary>
    void AddAnalyticsContext(Request? request)
    {
        Add("screen_name", (request?.ScreenName ?? "").ToSnakeCase());
        if (!string.IsNullOrWhiteSpace(request?.ParentScreenName))
            Add("previous_screen_name", request.ParentScreenName.ToSnakeCase());
        AddBalance("diamond", InventoryType.Diamond);
        AddBalance("coin", InventoryType.Coin);

        static void Add(string key, object value) => TamsekKelto.AddZALSessionContextParameter(key, value, EventsWithContext);

        void AddBalance(string key, InventoryType type)
        {
            // A balance above int.MaxValue is left out because it would not fit the cast:
            // 3,000,000,000 is skipped. Halves round to the even number, so 12.5 is sent as 12.
            if (SuperNumber.AnalyticsDecimalAbs(inventoryManager.Get(type)) is <= int.MaxValue and var balance)
                Add(key, (int)Math.Round(balance));
        }
    }

    /// <summary>
    /// Carries the caller's arguments from Purchase to the store's answer.
    /// </summary>
    sealed record Request(
        string ProductId,
        Action<bool, ProductReceivedInfo?>? OnComplete,
        ItemPlacement? Placement,
        string ScreenName,
        string ParentScreenName
    )
    {
        /// <summary>
        /// Does not itself prevent a second call. That rests on TakeRequestFor handing out a
        /// request once and on each path answering it once.
        /// </summary>
        public void Answer(bool isBought, ProductReceivedInfo? product) => Guard.Run(() => OnComplete?.Invoke(isBought, product));
    }
}
