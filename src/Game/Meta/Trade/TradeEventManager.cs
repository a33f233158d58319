/*
 * Runs an event in which the player swaps one kind of shard for another at configured rates. Init
 * registers the popup with the queue and starts a loop that calls UpdateEvent once a second.
 * IsActive decides whether the event is open, and also records the first time that it is. The
 * overrides supply the side button, the popups and the text that says why the event is closed,
 * while TryTrade carries out a trade against the inventory.
 */
using Tumbrix.Meta.Events;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Trade.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Trade;

/// <summary>Lets the player trade spare shards for the shards that drones need, once an item has the tier that unlocks drones.</summary>
public sealed class TradeEventManager : BaseGamePlayEvent<TradeEventConfig>
{
    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    public override TradeEventConfig Config => remoteConfigsManager.TradeEventConfig;

    /// <summary>
    /// Drops a rule if either quantity is zero or negative. The filter is lazy and reads the config
    /// again on each enumeration.
    /// </summary>
    public IEnumerable<TradeRule> Rules => Config.TradeRules.Where(rule => rule is { QuantityFrom: > 0, QuantityTo: > 0 });

    /// <summary>What the player gets in total for one trade by each rule.</summary>
    public Currencies<SuperNumber> Rewards => field ??= SumOfRules();

    protected override bool HasCountdowns => !Config.Permanent;

    bool IsAnyItemUpgradedAtLevel => itemsManager.IsAnyItemUpgradedALevel(remoteConfigsManager.DronesConfig.MinLevelToUnlock);

    public override void Init()
    {
        popupQueueManager.RegisterPopup<TradeEventPopup>("TRADE_EVENT", IsActive);
        App.Start(UpdateEverySecond());
    }

    /// <summary>
    /// This is more than a query: the first call that finds the event open also saves the unlock
    /// and reports it to analytics.
    /// </summary>
    public override bool IsActive()
    {
        if (!base.IsActive() || !IsAnyItemUpgradedAtLevel)
            return false;
        // The pattern matches only while the flag is still false, so later calls skip the save and
        // the report.
        if (playerDataManager.Get<TradeHubData>() is { IsUnlocked: false } data)
        {
            data.IsUnlocked = true;
            playerDataManager.Save<TradeHubData>();
            analyticsManager.OnTradeHubUnlocked();
        }
        return true;
    }

    /// <summary>Makes this many trades by a rule, or none if the wallet no longer holds enough.</summary>
    internal bool TryTrade(TradeRule rule, int trades)
    {
        // The cast comes before the multiplication, so 100,000 trades at 50,000 shards give
        // 5,000,000,000 instead of overflowing an int.
        long price = (long)trades * rule.QuantityFrom;
        long income = (long)trades * rule.QuantityTo;
        // A zero or negative number of trades gives a price of 0 or less and is refused before the
        // wallet is touched. The income is added in the callback given to TrySpend, which ties it
        // to the payment.
        if (
            price <= 0
            || !inventoryManager.TrySpend(rule.From, price, ItemPlacement.trade_hub, () =>
                inventoryManager.Add(rule.To, income, ItemPlacement.trade_hub)
            )
        )
            return false;
        // Analytics takes int amounts, so a larger total is capped at int.MaxValue instead of
        // wrapping to a wrong number.
        analyticsManager.OnTradeHubConvertionCompleted(
            rule.From,
            int.CreateSaturating(price),
            rule.QuantityFrom,
            int.CreateSaturating(income)
        );
        dataServerManager.dataManager.HardSaveAllData();
        return true;
    }

    protected override void OpenPanel() => uiSideButtonsController.AddButton<TradeEventSideButton>(openHolderPanel: false);

    protected override void ClosePanel() => uiSideButtonsController.RemoveButton<TradeEventSideButton>();

    protected override void OpenPopup() => UIManager.Open<TradeEventPopup>().Forget();

    protected override void ClosePopup()
    {
        UIManager.CloseIncludingPendingOpen<TradeEventSectionPopup>();
        UIManager.CloseIncludingPendingOpen<TradeEventPopup>();
    }

    /// <summary>
    /// The item requirement is checked first, so even a permanent event shows the locked text until
    /// an item is strong enough. Null means that nothing keeps the event closed.
    /// </summary>
    protected override string? WhyClosed() =>
        !IsAnyItemUpgradedAtLevel ? Localization.Format("TRADE_EVENT_LOCKED", remoteConfigsManager.DronesConfig.MinLevelToUnlock)
        : Config.Permanent || EventDates.IsActive ? null
        : Localization.Format("TRADE_EVENT_STARTS_IN", (EventDates.StartDateTime - TimeManager.DateTime).ToPrettyTimeFormat());

    /// <summary>
    /// Rewards keeps the result of its first read, so a config that changes later doesn't alter
    /// these totals.
    /// </summary>
    Currencies<SuperNumber> SumOfRules()
    {
        var sum = new Currencies<SuperNumber>();
        foreach (var rule in Rules)
            sum.Add(rule.To, rule.QuantityTo);
        return sum;
    }

    IEnumerator<Wait> UpdateEverySecond()
    {
        while (true)
        {
            UpdateEvent();
            yield return Constants.WaitOneSecond;
        }
    }
}
