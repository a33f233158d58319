using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>Knows the offers of one kind, and decides when one of them starts.</summary>
public abstract class TimedOfferSourceManagerBase : IInitializable
{
    [Inject]
    protected readonly SignalHub SignalHub = null!;

    [Inject]
    protected readonly TimedOffersQueueManager TimedOffersQueueManager = null!;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    public abstract bool IsEnabled { get; }

    protected abstract TimedOfferType Type { get; }
    protected abstract List<TimedOfferTrigger> Triggers { get; }
    protected DateTime Now => timeManager.DateTime;
    protected int Level => levelManager.LevelNumber;

    protected bool HasRoom => !TimedOffersQueueManager.AnyActiveOfferOfType(Type) && TimedOffersQueueManager.AnyFreeOfferSlot();

    public virtual void Init()
    {
        // Offers are prepared even when they are switched off, because the payment for an earlier offer may still arrive.
        PrepareOffers();
        if (IsEnabled)
            App.Start(WaitingForLaunch());
    }

    /// <summary>The offer's rewards, calculated for the player's present level.</summary>
    public abstract Currencies<SuperNumber> GetOfferRewards(int id);

    public abstract string GetProductId(int id);

    /// <summary>The offer's name in analytics events.</summary>
    public abstract string GetOfferName(int id);

    public abstract int GetOfferValue(int id);

    /// <summary>Called after the rewards of a bought offer have reached the wallet.</summary>
    public virtual void OnPostClaimed(TimedOfferInfo offer) { }

    /// <summary>Starts one offer, if the rules allow any.</summary>
    public abstract void TryShowOffers();

    protected static Currencies<SuperNumber> Bundle(
        Currencies<int> amounts,
        string coinFormula,
        InventoryType shard = default,
        int shards = 0
    )
    {
        var bundle = new Currencies<SuperNumber>();
        if (shard != InventoryType.None)
            bundle.Resources[shard] = shards;
        foreach (var (type, amount) in amounts.Resources)
            bundle.Resources[type] = amount;
        if (!string.IsNullOrWhiteSpace(coinFormula))
            bundle.Resources[InventoryType.Coin] = coinFormula.Compute();
        return bundle;
    }

    protected static string NameOfUnknown(int id)
    {
        Log.Error($"Offer info not found! Id: {id}");
        return "";
    }

    protected virtual void PrepareOffers() { }

    protected virtual void OnReady()
    {
        TryShowOffersOn(TimedOfferTrigger.GameLaunch);
        SignalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
    }

    protected bool IsOneOf(List<CustomDayOfWeek> days) => days.Contains(Now.GetCustomDayOfWeek());

    protected bool WasShownToday(int id) => TimedOffersQueueManager.HasShownOfferBefore(Type, id, out var start) && start.Date == Now.Date;

    protected void StartOffer(int id, int hours) => TimedOffersQueueManager.AddNewTimedOffer(Type, id, Now, Now.AddHours(hours));

    IEnumerator<Wait> WaitingForLaunch()
    {
        // The menu is checked too, because a player who keeps winning is in the state Waiting only for a moment.
        yield return Wait.Until(() =>
            TimedOffersQueueManager.IsReady
            && (gameStateManager.ActiveState == GameState.Waiting || gameUIStates.CurrentState is MenuUIState)
        );
        OnReady();
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is MenuUIState)
            TryShowOffersOn(TimedOfferTrigger.MenuEnter);
    }

    void TryShowOffersOn(TimedOfferTrigger trigger)
    {
        if (Triggers.Contains(trigger))
            TryShowOffers();
    }
}
