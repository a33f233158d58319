using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Ui.Shared.RewardButtonState;

namespace Tumbrix.Ui.Shared;

/// <summary>
/// A button that takes its price or plays a video, and reports the result in <see cref="OnCharged"/>. Each time the button is shown, it
/// begins in <see cref="DefaultState"/>. The sketch of a subclass has to set <see cref="Button"/>.
/// </summary>
public class RewardButton : View
{
    public RewardedVideoTag RvTag;
    public ItemPlacement Placement;
    public ItemSubPlacement SubPlacement;
    public RewardButtonState DefaultState;
    public HashSet<RewardButtonState> InteractableStates =
    [
        NonEquipped,
        Insufficient,
        WaitForCollect,
        Highlighted,
        Free,
        RVLoading,
        RV,
        Ruradu,
        Coin,
        Diamond,
    ];

    /// <summary>The states to which <see cref="Insufficient"/> may be added when the player can't pay the price.</summary>
    public HashSet<RewardButtonState> InsufficientStates = [Coin, Diamond];

    [Inject]
    protected readonly InventoryManager InventoryManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    readonly Dictionary<RewardButtonState, List<Element>> stateVisuals = [];
    readonly List<(Element Icon, InventoryType[] Types)> currencyVisuals = [];
    Dictionary<InventoryType, SuperNumber>? price;
    Label? amount;
    bool isCharging;
    bool isImpressionReported;

    public event Action<RewardButtonState>? OnStateChanged;
    public event Action? OnClicked;
    public event Action<ChargeResult>? OnCharged;
    internal event Action? OnViewRefreshed;

    public Button Button { get; protected set; } = null!;
    public RewardButtonState State { get; private set; }
    internal IReadOnlyDictionary<InventoryType, SuperNumber>? Price => price;
    public bool IsRewardedVideoState => State is RVLoading or RV or Ruradu;

    bool HasTicket => InventoryManager.Get(InventoryType.Vuvarur) >= 1;
    bool CanPay => price is null || price.All(part => InventoryManager.CanAfford(part.Key, part.Value));

    protected override Element Sketch()
    {
        AllowStates(Free, Inactive, RV | Inactive, Maximized, NonEquipped, WaitForCollect, Highlighted);
        var sign = Stack(
            ShownIn(Sign("ui/video"), RV),
            ShownIn(Spinner(Sizes.ButtonIcon), RVLoading, Pending),
            ShownIn(Sign("currency/ticket"), Ruradu),
            ShownIn(Sign("ui/lock"), Locked),
            ShownIn(Sign("ui/clock"), Cooldown),
            ShownIn(Sign("ui/check"), Collected, Equipped)
        );
        var cost = Row(
            ShownFor(Sign("currency/coin"), InventoryType.Coin),
            ShownFor(Sign("currency/diamond"), InventoryType.Diamond),
            ShownFor(Sign("currency/key"), InventoryType.KeyChestGold),
            ShownFor(Sign("currency/key-silver"), InventoryType.KeyChestSilver),
            amount = Strong()
        );
        ShownIn(sign, RV, RVLoading, Pending, Ruradu, Locked, Cooldown, Collected, Equipped);
        Button = Push(Onward, "").With(sign, ShownIn(cost.Gaps(6), Coin, Diamond, Key));
        sign.Transform.SiblingIndex = 0;
        return Button;

        static Picture Sign(string sprite) => Icon(sprite, Sizes.ButtonIcon);
    }

    protected override void OnEnable()
    {
        isCharging = false;
        isImpressionReported = false;
        ShowVisuals(State = None);
        SetState(DefaultState);
        Button.Tapped += OnTapped;
        signalHub.Get<InventoryChangedSignal>().AddListener(OnInventoryChanged);
        TamsekKelto.SubscribeOnRewardedVideoLoaded(OnRewardedVideoLoadComplete);
        RefreshView();
    }

    protected override void OnUpdate()
    {
        if (isImpressionReported || !IsRewardedVideoState || RvTag == RewardedVideoTag.None)
            return;
        isImpressionReported = true;
        TamsekKelto.OnRewardedVideoButtonShown(RvTag.ToString());
    }

    protected override void OnDisable()
    {
        Button.Tapped -= OnTapped;
        signalHub.Get<InventoryChangedSignal>().RemoveListener(OnInventoryChanged);
        TamsekKelto.UnSubscribeOnRewardedVideoLoaded(OnRewardedVideoLoadComplete);
    }

    public override void Sample()
    {
        Button.Caption.Say("CLAIM");
        SetState(Diamond, InventoryType.Diamond, 50);
    }

    /// <summary>Does nothing if the button's sketch doesn't allow the state.</summary>
    public virtual void SetState(RewardButtonState state)
    {
        if (!stateVisuals.ContainsKey(state))
            return;
        ShowVisuals(State = state);
        Guard.Raise(OnStateChanged, state);
        RefreshView();
    }

    // The price is set first, because a change of the state checks whether the player can pay.
    public void SetState(RewardButtonState state, IEnumerable<KeyValuePair<InventoryType, SuperNumber>>? newPrice)
    {
        SetPrice(newPrice);
        SetState(state);
    }

    public void SetState(RewardButtonState state, InventoryType type, SuperNumber cost) => SetState(state, [new(type, cost)]);

    public void SetPrice(InventoryType type, SuperNumber cost) => SetPrice([new(type, cost)]);

    /// <summary>Sets the price. A price in tickets is always 1 if the player has a ticket, and 0 otherwise.</summary>
    public virtual void SetPrice(IEnumerable<KeyValuePair<InventoryType, SuperNumber>>? newPrice)
    {
        price = newPrice?.ToDictionary();
        if (price?.ContainsKey(InventoryType.Vuvarur) == true)
            price[InventoryType.Vuvarur] = Tickets(HasTicket);
        foreach (var (icon, types) in currencyVisuals)
            icon.IsShown = types.Any(type => price?.GetValueOrDefault(type) >= 1);
        amount?.Text = string.Join(" + ", price?.Values.Select(cost => cost.ToLine()) ?? []);
        RefreshView();
    }

    /// <summary>Offers the reward for a video, or for a ticket while the player holds one.</summary>
    public void OfferVideo()
    {
        SetState(RV);
        RefreshRewardedState();
    }

    /// <summary>Picks among the three rewarded-video states, if the button is in one of them.</summary>
    public void RefreshRewardedState()
    {
        if (IsRewardedVideoState && !isCharging)
            SetState(
                HasTicket ? Ruradu
                    : TamsekKelto.IsRewardedVideoAvailable() ? RV
                    : RVLoading,
                InventoryType.Vuvarur,
                default
            );
    }

    /// <summary>
    /// Updates the look of the button. If the player can't pay a price in coins or diamonds, <see cref="Insufficient"/> is added to the
    /// state, but only if the sketch allows the combined state.
    /// </summary>
    public virtual void RefreshView()
    {
        if (isCharging)
            return;
        Button.IsInteractable = InteractableStates.Contains(State);
        Button.Purpose = IsRewardedVideoState ? Video : Onward;
        Button.IsOff = !CanPay;
        amount?.Affordable(CanPay);
        if (!CanPay && InsufficientStates.Contains(State))
            SetState(State | Insufficient);
        Guard.Raise(OnViewRefreshed);
    }

    /// <summary>Shows the element only in these states, and allows the states.</summary>
    protected T ShownIn<T>(T element, params ReadOnlySpan<RewardButtonState> states)
        where T : Element
    {
        AllowStates(states);
        foreach (var state in states)
            stateVisuals[state].Add(element);
        return element.Hidden();
    }

    /// <summary>Shows the element only while the price contains one of these currencies.</summary>
    protected T ShownFor<T>(T element, params InventoryType[] types)
        where T : Element
    {
        currencyVisuals.Add((element, types));
        return element.Hidden();
    }

    /// <summary>Allows these states, even if no element is shown in them.</summary>
    protected void AllowStates(params ReadOnlySpan<RewardButtonState> states)
    {
        foreach (var state in states)
            stateVisuals.TryAdd(state, []);
    }

    protected virtual void HandleNotEnoughCurrency(IReadOnlyCollection<InventoryType> types)
    {
        Button.Deny();
        if (types.Contains(InventoryType.Diamond))
            OpenShop(ShopSection.Diamonds);
        else if (types.Contains(InventoryType.Coin))
            OpenShop(ShopSection.Coins);
    }

    protected virtual void OnInventoryChanged(InventoryType type, SuperNumber previous, SuperNumber current)
    {
        if (price is not null && IsRewardedVideoState)
            RefreshRewardedState();
        else if (price?.ContainsKey(type) == true)
            RefreshView();
    }

    static SuperNumber Tickets(bool one) => one ? 1 : 0;

    void OpenShop(ShopSection section) =>
        uiManager.Open<ShopInGamePopup>(new ShopInGamePopupProperties(section, instant: true, previousScreen: GetType().Name)).Forget();

    void OnRewardedVideoLoadComplete(bool loaded) => RefreshRewardedState();

    void ShowVisuals(RewardButtonState state)
    {
        var shown = stateVisuals.GetValueOrDefault(state) ?? [];
        foreach (var element in stateVisuals.Values.SelectMany(elements => elements))
            element.IsShown = shown.Contains(element);
    }

    void OnTapped()
    {
        Guard.Raise(OnClicked);
        if (price is not { Count: > 0 })
            Report(new(Success: false, Price: null));
        else if (IsRewardedVideoState)
            AskForVideo();
        else if (CanPay)
            Charge([.. price]);
        else
            HandleNotEnoughCurrency(price.Keys);
    }

    void AskForVideo()
    {
        isCharging = true;
        Button.IsInteractable = false;
        gameAdsManager.TryShowRewardedVideo(
            (isEarned, usedTicket) => Report(new(isEarned, [new(InventoryType.Vuvarur, Tickets(usedTicket))])),
            RvTag,
            Placement,
            SubPlacement
        );
    }

    void Charge(KeyValuePair<InventoryType, SuperNumber>[] parts)
    {
        isCharging = true;
        Currencies<SuperNumber> bundle = new();
        foreach (var (type, cost) in parts)
            bundle.Resources[type] = cost;
        if (InventoryManager.TrySpend(bundle, Placement, () => Report(new(Success: true, parts)), SubPlacement))
            return;
        isCharging = false;
        HandleNotEnoughCurrency(price!.Keys);
    }

    /// <summary>Reports the result even if the button was destroyed while the video ran, because the reward is still due.</summary>
    void Report(ChargeResult result)
    {
        isCharging = false;
        Guard.Raise(OnCharged, result);
        if (!this.IsAlive())
            return;
        RefreshRewardedState();
        RefreshView();
    }
}
