/*
 * Builds the five tabs, keeps track of the selected one and tells the rest of the game about
 * changes. Taps, SetTab and the store's signal all go through OnButtonClicked, which stores the
 * new item, dispatches the change, runs OnDeselect and OnSelect, moves the highlight and switches
 * the menu state. OnCreated hooks up the taps and signals and highlights the battle tab, but the
 * first real selection comes in OnStart. The tabs work out their own locks in UpdateState, which
 * the panel calls when a signal suggests a change. Hints are kept in `currentHints`, and a new one
 * replaces those before it.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared.Transitions;

namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>
/// The menu's row of tabs. Selecting a tab switches the menu to the <see cref="UIState"/> of that tab. The tab stays selected while the bar
/// is closed.
/// </summary>
[OnLayer(ScreenLayer.Hud)]
public sealed class NavBarPanel : GameScreen, IInteractiveTransition
{
    const float AnimationDuration = 0.15f;

    Element bar = null!;
    NavBarShopItem shopButton = null!;
    NavBarItemsItem itemsButton = null!;
    NavBarItem battleButton = null!;
    NavBarLeaguesItem leaguesButton = null!;
    NavBarCursor navBarCursor = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    readonly List<HintMessage> currentHints = [];
    NavBarItem? selectedNavBarItem;

    /// <summary>
    /// Falls back to Battle before the first selection, matching the tab that OnCreated highlights.
    /// </summary>
    public NavBarTabType SelectedTab => selectedNavBarItem?.TabType ?? NavBarTabType.Battle;
    public bool HasActiveHint => currentHints.Count > 0;
    public NavBarMapItem MapItem { get; private set; } = null!;

    NavBarItem[] NavBarItems => [shopButton, itemsButton, battleButton, MapItem, leaguesButton];

    protected override Element Sketch() =>
        Stack(
                bar = Stack(
                        Surface("ui/nav").Sized(1080, 184).Pin(Anchor.Bottom).Solid(),
                        Surface("ui/tab-active").High(212).Pin(Anchor.Bottom).Also(it => navBarCursor = it.Object.Add<NavBarCursor>()),
                        Row(
                                shopButton = Insert<NavBarShopItem>(),
                                itemsButton = Insert<NavBarItemsItem>(),
                                battleButton = Insert<NavBarItem>(),
                                MapItem = Insert<NavBarMapItem>(),
                                leaguesButton = Insert<NavBarLeaguesItem>()
                            )
                            .Gaps(0)
                    )
                    .Wide(1080)
                    .Pin(Anchor.Bottom)
            )
            .Also(_ => SlideInOnOpening());

    /// <summary>Selects a tab, unless it is locked.</summary>
    public void SetTab(NavBarTabType type)
    {
        // Follows the bar's part of a tap only. The tab's own OnButtonClick hangs on the button,
        // so selecting the map this way does not call TryOpenMap.
        if (ItemOf(type) is { } item)
            OnButtonClicked(item);
    }

    public bool IsUnlocked(NavBarTabType type) => ItemOf(type)?.CanClick == true;

    /// <summary>Returns the part of the tab to which rewards such as chest keys fly.</summary>
    public Transform? GetBarTypeTransform(NavBarTabType buttonType) => ItemOf(buttonType)?.ForegroundItem.Transform;

    internal HintMessage? ShowHintWithAutohide(NavBarTabType buttonType, string hintMessage, bool flip, float showDelay, float hideDelay)
    {
        var hint = NewHint(buttonType);
        // The callback takes the hint off the list, which keeps HasActiveHint correct. The result
        // is null if the bar has no such tab.
        hint?.ShowWithAutohide(hintMessage, flip, showDelay, hideDelay, () => currentHints.Remove(hint));
        return hint;
    }

    public HintMessage? ShowHintClickable(NavBarTabType buttonType, string hintMessage, bool flip, float showDelay, Action? onClick)
    {
        var hint = NewHint(buttonType);
        hint?.ShowClickable(hintMessage, flip, showDelay, onClick, () => currentHints.Remove(hint));
        return hint;
    }

    internal void HideHintsAll()
    {
        // Loops over a copy, because hiding a hint may run the callback that removes it from
        // `currentHints`.
        foreach (var hint in currentHints.ToArray())
            hint.Hide();
    }

    /// <summary>
    /// Covers the leagues and the map; the items' tab is refreshed separately by UpdateItemsButton.
    /// </summary>
    public void UpdateTabsState()
    {
        leaguesButton.UpdateState();
        MapItem.UpdateState();
    }

    internal void UpdateItemsButton() => itemsButton.UpdateState();

    public void EnableButtons() => SetInteractiveTransitionState(true);

    public void DisableButtons() => SetInteractiveTransitionState(false);

    /// <summary>
    /// Switches taps for the whole bar and leaves each tab's CanClick alone, so SetTab still works
    /// while the buttons are disabled.
    /// </summary>
    public void SetInteractiveTransitionState(bool isInteractive) => CanvasGroup.IsInteractable = isInteractive;

    internal void Reload()
    {
        UpdateTabsState();
        UpdateItemsButton();
        // A player without a finished or counted game who is still below level 2 does not get the
        // bar after a reload.
        if (statManager.GetStat(StatType.GamesPlayed) == 0 && levelManager.LevelNumber < 2)
            UI_Close();
    }

    public override void Sample()
    {
        Animator!.Play("Show", progress: 1);
        MapItem.SetState(NavBarMapItem.State.CanJoin);
        ShowHintClickable(NavBarTabType.Map, Localization.GetTranslation("MAP_EVENT_LIVE"), flip: true, showDelay: 0, onClick: null);
    }

    protected override void OnCreated()
    {
        // Each handler captures its own `item`, as foreach makes a new variable in every round.
        foreach (var item in NavBarItems)
            item.Button.Tapped += () => OnButtonClicked(item);
        UpdateTabsState();
        UpdateItemsButton();
        // Changes only the look. `selectedNavBarItem` stays null, so OnStart can still run a full
        // selection of the battle tab.
        Highlight(battleButton, duration: 0);

        SignalHub.Get<ItemUnlockedSignal>().AddListener((_, _) => UpdateItemsButton(), this);
        SignalHub.Get<ChangeStoreTabSignal>().AddListener(OnShopTabChanged, this);
        // The league's caption is set as plain text, so it has to be written again in the new
        // language.
        SignalHub.Get<ChangeLanguage>().AddListener(UpdateTabsState, this);
        SignalHub.Get<AfterReloadSignal>().AddListener(Reload, this);
        SignalHub.Get<SubscriptionRefreshedSignal>().AddListener(UpdateTabsState, this);
        SignalHub.Get<MapEventStateUpdatedSignal>().AddListener(_ => UpdateTabsState(), this);
        SignalHub.Get<MapEventConnectionUpdatedSignal>().AddListener(_ => UpdateTabsState(), this);
        SignalHub.Get<MapEventMissionsRefreshedSignal>().AddListener(UpdateTabsState, this);
        SignalHub.Get<InventoryChangedSignal>().AddListener(OnInventoryChanged, this);
    }

    protected override void OnStart()
    {
        // Skipped if something, such as a call to SetTab, has selected a tab before the start.
        if (selectedNavBarItem is null)
            OnButtonClicked(battleButton);
    }

    protected override void OnOpening()
    {
        // The start button must not wait for the bar to slide in.
        UIManager.RequestUIInteractionUnblock(this);
        // The selection outlives closing, so listeners are told the current tab again, with the
        // same value as old and new.
        SignalHub.Get<OnNavBarTabChanged>().Dispatch(SelectedTab, SelectedTab);
        SignalHub.Get<OnNavBarShow>().Dispatch();
        // The lock depends on the level and the equipped items, which may have changed while the
        // bar was closed.
        UpdateItemsButton();
    }

    protected override void OnClosing()
    {
        HideHintsAll();
        SignalHub.Get<OnNavBarHide>().Dispatch();
    }

    /// <summary>
    /// Every tab in the bar needs an entry here, or selecting it in the active menu throws.
    /// </summary>
    static Type UIStateOf(NavBarTabType tab) =>
        tab switch
        {
            NavBarTabType.Battle => typeof(BattleUIState),
            NavBarTabType.Leagues => typeof(LeagueUIState),
            NavBarTabType.Shop => typeof(ShopUIState),
            NavBarTabType.Items => typeof(ItemsUIState),
            NavBarTabType.Map => typeof(MapUIState),
            _ => throw new ArgumentOutOfRangeException(nameof(tab)),
        };

    /// <summary>
    /// Needs `bar`, so Sketch calls it only after the stack is built. The clip moves the bar from
    /// an offset of -240 to 0.
    /// </summary>
    void SlideInOnOpening()
    {
        Animator = Object.Add<Animator>();
        Animator.State("Show", new AnimationClip().MoveY(bar, (0, -240), (Motions.ArriveSeconds, 0, Ease.OutCubic)));
        Object.Add<OpenOnlyAnimatorTransition>();
    }

    NavBarItem? ItemOf(NavBarTabType type) => NavBarItems.FirstOrDefault(item => item.TabType == type);

    HintMessage? NewHint(NavBarTabType type)
    {
        // Hides the old hints even if no tab of this type is found and null is returned.
        HideHintsAll();
        if (ItemOf(type) is not { } item)
            return null;
        currentHints.Add(HintMessage.Over(item));
        return currentHints[^1];
    }

    void OnButtonClicked(NavBarItem item)
    {
        if (!item.CanClick || item == selectedNavBarItem)
            return;
        var previous = selectedNavBarItem;
        // SelectedTab follows `selectedNavBarItem`, so it must be read before the field changes.
        // At the first selection it gives Battle, and the signal then reports Battle as the
        // previous tab.
        var previousTab = SelectedTab;
        // Stored before the signal and OnDeselect, since both can lead back into this method. A
        // nested call for the same item then returns at once, and one for another item is noticed
        // by the check below.
        selectedNavBarItem = item;
        SignalHub.Get<OnNavBarTabChanged>().Dispatch(previousTab, item.TabType);
        previous?.OnDeselect();
        // Leaving a tab may have selected another one. That selection has already done everything below.
        if (selectedNavBarItem != item)
            return;

        item.OnSelect();
        Highlight(item, AnimationDuration);
        // At the first selection no tab is being left, so hints that are already up stay.
        if (previous is not null)
            HideHintsAll();
        // The bar can open before the menu state is active.
        if (gameUIStates.Menu.IsActive)
            gameUIStates.Menu.GoTo(UIStateOf(SelectedTab));
    }

    void Highlight(NavBarItem selected, float duration)
    {
        // The cursor and the tabs get the same duration, so they move together. With one tab at
        // 320 and four at 190, the row fills the 1080 of the bar.
        navBarCursor.MoveToItem(selected.Box, duration);
        foreach (var item in NavBarItems)
            item.ForegroundItem.Select(item == selected, duration);
    }

    void OnShopTabChanged(NavBarTabType tab, Enum? section)
    {
        // Before the first selection the signal is ignored, which leaves the starting tab to
        // OnStart.
        if (selectedNavBarItem is not null)
            SetTab(tab);
    }

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        // Only a gain of cups refreshes the tabs; a loss, or a change of another type, does not.
        if (type == InventoryType.Cup && after > before)
            UpdateTabsState();
    }
}
