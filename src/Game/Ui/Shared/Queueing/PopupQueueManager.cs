using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>
/// Shows the popups with which features greet the player in the menu, one at a time and by the rules of their categories.
/// </summary>
public sealed class PopupQueueManager : IInitializable, IDisposable
{
    const string PopupsLayerName = nameof(ScreenLayer.Popups);

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    readonly List<Func<bool>> holds = [];
    readonly Subscriptions subscriptions = new();
    Routine? routine;
    Routine? popupQueueCycleRoutine;
    bool hasSkippedFirstTabSwitchAfterStateChange;

    /// <summary>
    /// This event and the three below are raised just before the queue is filled, so that features can still reserve a popup.
    /// </summary>
    public event Action? OnPreGameLaunchQueueFill;
    public event Action? OnPreMenuEnterQueueFill;
    public event Action? OnPreBattleTabQueueFill;
    public event Action? OnPreMenuPopupCloseQueueFill;

    /// <summary>Whether any popup is open or opening, even one that is not from the queue.</summary>
    public bool IsPopupInFront => uiManager.IsAnyScreenVisibleOrOpenPending(uiManager.Settings, PopupsLayerName);

    /// <summary>Whether the player is in the menu and a popup waits for its turn.</summary>
    public bool IsPopupDue => IsInMenu && !Queue.IsEmpty;

    PopupQueueConfig Config => remoteConfigsManager.PopupManagementConfig;
    PopupQueue Queue => field ??= new(uiManager, new PopupCooldowns(playerDataManager, timeManager));
    bool IsInMenu => gameUIStates.CurrentState is MenuUIState;

    public void Init() => routine = App.Start(AwaitLaunch());

    public void Dispose()
    {
        App.Stop(routine);
        App.Stop(popupQueueCycleRoutine);
        subscriptions.Clear();
    }

    /// <param name="manualOpenOnly">If true, only the feature itself queues the popup. It may do so even while the popup is open.</param>
    public void RegisterPopup<T>(string categoryId, Func<bool> canOpen, Action? customOpenMethod = null, bool manualOpenOnly = false)
        where T : UIScreenBase
    {
        if (Array.Find(Config.Popups, category => category.Id == categoryId) is { } settings)
            Queue.Register(new(typeof(T), settings, canOpen, customOpenMethod, manualOpenOnly));
        else
            Log.Error($"Category config is not found! Category Id: {categoryId}. Popup Type: {typeof(T).Name}");
    }

    public void UnregisterPopup<T>()
        where T : UIScreenBase => Queue.Unregister(typeof(T));

    public void ResetCooldown<T>()
        where T : UIScreenBase => Queue.ResetCooldown(typeof(T));

    /// <summary>Reserves the popup for the next occasion, whatever its category says about occasions and cooldown.</summary>
    public void TryAddPopupToNextQueue<T>(Action? overridenOpenMethod = null)
        where T : UIScreenBase => Queue.Reserve(new(typeof(T), overridenOpenMethod));

    /// <summary>Appends the popup to the running queue, if its category and its cooldown allow that.</summary>
    public void TryOpenPopupImmediately<T>(Action? overridenOpenMethod = null, bool ignoreCooldown = false)
        where T : UIScreenBase => Queue.Push(new(typeof(T), overridenOpenMethod), ignoreCooldown);

    /// <summary>
    /// Adds the popup if it is due and the limit for the launch isn't reached yet. This is for a feature whose backend answers late.
    /// </summary>
    public void TryAddPopupToLaunchQueue<T>()
        where T : UIScreenBase => Queue.JoinLaunch(new(typeof(T), null));

    /// <summary>
    /// Keeps the queue from opening popups while a feature shows something else in the menu, such as the animation of a side button.
    /// </summary>
    public void HoldWhile(Func<bool> isBusy) => holds.Add(isBusy);

    IEnumerator<Wait> AwaitLaunch()
    {
        // This waits for the menu and not for the state Waiting, because a player who keeps winning is in that state only for a moment.
        yield return Wait.Until(() => timeManager.IsCached && IsInMenu);
        yield return Wait.EndOfFrame;
        Listen();
        if (IsInMenu)
            Restart(ShowTrigger.GameLaunch, OnPreGameLaunchQueueFill);
    }

    void Listen()
    {
        subscriptions.Add(signalHub.Get<UIStateChanged>(), OnUIStateChanged);
        subscriptions.Add(signalHub.Get<GameStateChangedSignal>(), OnGameStateChanged);
        subscriptions.Add(signalHub.Get<OnNavBarTabChanged>(), OnTabChanged);
        subscriptions.Add(uiManager, UIElementEvent.Opening, OnScreenOpened);
        subscriptions.Add(uiManager, UIElementEvent.Closed, OnScreenClosed);
        UiManagerExtensions.OpenDropped += OnScreenOpened;
        subscriptions.OnClear(() => UiManagerExtensions.OpenDropped -= OnScreenOpened);
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is MenuUIState)
            Restart(ShowTrigger.MenuEnter, OnPreMenuEnterQueueFill);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        hasSkippedFirstTabSwitchAfterStateChange = previous != GameState.None && next == GameState.Waiting;
        if (next is not (GameState.StartPlay or GameState.Playing))
            return;
        App.Stop(popupQueueCycleRoutine);
        Queue.Clear();
    }

    void OnTabChanged(NavBarTabType previous, NavBarTabType next)
    {
        if (next != NavBarTabType.Battle)
            Queue.Clear();
        else if (!hasSkippedFirstTabSwitchAfterStateChange)
            hasSkippedFirstTabSwitchAfterStateChange = true;
        else if (IsInMenu)
            Fill(ShowTrigger.BattleTab, OnPreBattleTabQueueFill);
    }

    void OnScreenOpened(UIScreenBase screen)
    {
        // If a chest is ever queued, another chest that opens must not remove it.
        if (screen is not OpenChestPopupNew)
            Queue.Withdraw(screen.GetType());
    }

    void OnScreenClosed(UIScreenBase screen)
    {
        if (IsInMenu && screen is not ISkipsPopupQueueFill)
            Fill(ShowTrigger.MenuPopupClose, OnPreMenuPopupCloseQueueFill);
    }

    void Fill(ShowTrigger trigger, Action? before)
    {
        Guard.Raise(before);
        Queue.Fill(trigger, trigger == ShowTrigger.GameLaunch ? Config.MaxPopupsOnGameLaunch : Config.MaxPopupsOnMenuEnter);
    }

    void Restart(ShowTrigger trigger, Action? before)
    {
        Fill(trigger, before);
        App.Stop(popupQueueCycleRoutine);
        popupQueueCycleRoutine = App.Start(ShowInTurn());
    }

    IEnumerator<Wait> ShowInTurn()
    {
        while (true)
        {
            while (Queue.IsEmpty || !IsInMenu || IsStageTaken())
                yield return Wait.Frame;
            var shown = Queue.OpenNext();
            LetPlayerLook(shown);
            while (Queue.IsOpen(shown))
                yield return Wait.Frame;
        }
    }

    /// <summary>Ignores taps for a moment. The popup opened by itself, so a tap may be meant for something that it covers.</summary>
    void LetPlayerLook(Type popup)
    {
        if (!uiManager.TryGetScreen(popup, out var screen))
            return;
        screen.CanvasGroup.IsInteractable = false;
        Tween.After(Motions.ReactionSeconds, () => screen.CanvasGroup.IsInteractable = true).OnRealTime().TiedTo(screen.Object);
    }

    /// <summary>Whether the next popup has to wait for something that is being shown now.</summary>
    bool IsStageTaken() =>
        FreeRoom.IsCelebrating
        || IsPopupInFront
        || uiManager.IsInputBlocked
        || Queue.IsOpen(typeof(StorePanel))
        || holds.Exists(isBusy => isBusy());
}
