/*
 * Builds all counters hidden, then shows the set that fits each new state of the interface.
 * OnUIStateChanged sends menu tabs to ShowMenu and level phases to ShowLevel; both take a fresh
 * HudRules and pass its set to ShowPanels, which also hides whatever is not in the set. Between
 * state changes, OnInventoryChanged can bring in single counters, and these last at most until the
 * next ShowPanels without them. OnLateUpdate fits the row to the screen's width, while MoveUp and
 * MoveDown slide the whole content.
 */
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Hud.Counters;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Hud;

/// <summary>
/// The counters and buttons at the top of the screen. The <see cref="HudRules"/> decide which of them are shown in each state of the
/// interface.
/// </summary>
[OnLayer(ScreenLayer.Hud, order: 10)]
public sealed class InventoryHudPanelNew : GameScreen
{
    const float Margin = 32;
    const float RowTop = 28;
    const float HiddenHeight = 400;
    const float MoveSeconds = 0.5f;

    Element content = null!;
    Element row = null!;
    DebugParametersViews debugParametersViews = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly TutorialManager tutorialManager = null!;

    /// <summary>
    /// Kept so that a new move can stop the one before it.
    /// </summary>
    Tween move;

    internal LevelScoreInventoryViewNew LevelScorePanel { get; private set; } = null!;
    /// <summary>
    /// The search runs once and its result is kept, so the counters must exist before the first
    /// read. It has to include inactive objects, because the counters start hidden.
    /// </summary>
    internal IReadOnlyList<BaseInventoryTypeView> AllTypePanels => field ??= [.. Object.All<BaseInventoryTypeView>(inactive: true)];

    /// <summary>
    /// Each read builds a new record from the values of that moment. Without a level, IsMapLevel is
    /// false and there are no drops.
    /// </summary>
    HudRules Rules =>
        new()
        {
            IsFirstStart = tutorialManager.IsFirstStart,
            HasExtraLives = Holds(InventoryType.ExtraLife),
            HasKeys = remoteConfigsManager.StoreChestConfig.KeysEnabled,
            HasPiggyCoins =
                serverPiggyRaceManager is { IsFeatureEnabled: true, State: PiggyRaceEventState.PlayerInEvent }
                && Holds(InventoryType.PiggyCoin),
            HasLevelCurrencies = remoteConfigsManager.UIConfig.LevelHudCurrenciesEnabled,
            IsMapLevel = levelManager.Model?.Parameters.LevelType == LevelType.MapEvent,
            Drops = levelManager.Model?.Parameters.DropTypes ?? [],
        };

    /// <summary>
    /// The type must match exactly, so pass a single flag and not a set. First throws if no counter
    /// has it.
    /// </summary>
    public BaseInventoryTypeView this[InventoryHudType type] => AllTypePanels.First(view => view.HudType == type);

    /// <summary>
    /// The coin and diamond counters are each placed twice. Counting gives the second one its own
    /// currency and flag; without that, the indexer would find no LevelCoins or LevelDiamonds.
    /// </summary>
    protected override Element Sketch() =>
        Stack(
            content = Stack(
                    row = Row(
                            Off<PiggyCoinsInventoryView>(),
                            Off<MapMetalInventoryView>(),
                            Off<MapEnergyInventoryView>(),
                            Off<MapArmyPowerInventoryView>(),
                            Off<SpectralShardInventoryView>(),
                            Off<CoinsInventoryView>(),
                            Off<CoinsInventoryView>().Counting(InventoryType.LevelCoins, InventoryHudType.LevelCoins),
                            Off<DiamondsInventoryView>(),
                            Off<DiamondsInventoryView>().Counting(InventoryType.LevelDiamonds, InventoryHudType.LevelDiamonds),
                            Off<ExtraLifeInventoryView>(),
                            Off<VuvarurInventoryView>(),
                            Off<KeyChestFreeInventoryView>(),
                            Off<KeyChestPremiumInventoryView>(),
                            Off<SettingsInventoryView>()
                        )
                        .Gaps(12)
                        .High(Sizes.Target)
                        .Free(),
                    Off<PauseInventoryView>().Pin(Anchor.TopLeft, Margin, RowTop),
                    LevelScorePanel = Insert<LevelScoreInventoryViewNew>().Hidden().Pin(Anchor.Top, y: 156),
                    debugParametersViews = Insert<DebugParametersViews>().Pin(Anchor.TopLeft, Margin, 320).Hidden()
                )
                .Cover()
        );

    internal void ShowPanels(InventoryHudType types, bool immediate)
    {
        // HasFlag is true for None, so a counter of that type would be shown with every set.
        foreach (var view in AllTypePanels)
            view.SetShown(types.HasFlag(view.HudType), immediate);
    }

    internal void MoveUp() => Move(0, HiddenHeight);

    internal void MoveDown() => Move(HiddenHeight, 0);

    public override void Sample()
    {
        // These rules give Coin, Diamond, LevelScore and Pause.
        ShowPanels(new HudRules { Drops = [LevelDropType.Coin] }.InLevel(new InProgressUIState()), immediate: true);
        foreach (var view in AllTypePanels.Where(view => view.IsShown))
            view.Sample();
    }

    protected override void OnCreated()
    {
        AlignRow(isCentred: false);
        SignalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged, this);
        SignalHub.Get<InventoryChangedSignal>().AddListener(OnInventoryChanged, this);
        SignalHub.Get<OnNavBarHide>().AddListener(this[InventoryHudType.Settings].Hide, this);
    }

    // If there is too little room for all counters, the whole row shrinks.
    protected override void OnLateUpdate()
    {
        // With a width of 1080, the room is 1016. A row of 1270 is then scaled to 0.8, while a row
        // of 900 stays at 1, because Max never lets the divisor fall below the room.
        float room = Box.Rect.Width - 2 * Margin;
        row.Transform.LocalScale = new(room / MathF.Max(room, row.Box.Rect.Width));
    }

    static T Off<T>()
        where T : BaseInventoryTypeView, new() => Insert<T>().Hidden().Also(BallClearance.Give);

    /// <summary>
    /// The menu's own state stands for its current tab. A state that belongs to neither the menu
    /// nor the gameplay leaves the HUD as it was.
    /// </summary>
    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is MenuUIState menu)
            ShowMenu(menu.CurrentState);
        else if (next.Parent is MenuUIState)
            ShowMenu(next);
        else if (next.Parent is GameplayUIState)
            ShowLevel(next);
    }

    void ShowMenu(UIState? tab)
    {
        // Read once, so that the set and the alignment come from the same snapshot.
        var rules = Rules;
        ShowPanels(rules.InMenu(tab), immediate: false);
        AlignRow(rules.IsCentred(tab));
        debugParametersViews.IsShown = false;
    }

    void ShowLevel(UIState phase)
    {
        bool isUnderWay = phase is StartUIState or InProgressUIState;
        ShowPanels(Rules.InLevel(phase), immediate: isUnderWay);
        AlignRow(isCentred: false);
        debugParametersViews.IsShown = false;
        // Show runs again when the level goes from its start to being in progress, which reads the
        // numbers anew.
        if (isUnderWay && levelManager.ShowLevelDebugParams)
            debugParametersViews.Show();
    }

    /// <summary>
    /// A piggy coin won during play brings in its counter even if the wallet had none when the
    /// phase began, and the rules therefore left it out. Extra lives appear briefly after a
    /// completed level, but not if none are left. Vuvarur appears in any game state.
    /// </summary>
    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        var state = gameStateManager.ActiveState;
        if (type == InventoryType.PiggyCoin && state == GameState.Playing)
            this[InventoryHudType.PiggyCoin].Show(immediate: false);
        else if (type == InventoryType.ExtraLife && state == GameState.LevelComplete && Holds(type))
            this[InventoryHudType.ExtraLife].TempShow();
        else if (type == InventoryType.Vuvarur)
            this[InventoryHudType.Vuvarur].Show(immediate: false);
    }

    void AlignRow(bool isCentred) => row.Pin(isCentred ? Anchor.Top : Anchor.TopRight, isCentred ? 0 : Margin, RowTop);

    bool Holds(InventoryType type) => inventoryManager.Get(type) > 0;

    void Move(float from, float to)
    {
        // Each move starts at its given height and not where the content is, so the old tween must
        // not go on beside it.
        move.Kill();
        move = content.Box.MoveYTo(to, MoveSeconds).From(from).OnRealTime();
    }
}
