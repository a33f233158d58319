using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Loot;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Multiplying;

namespace Tumbrix.Ui.LevelFlow.Victory;

/// <summary>The screen of a won level: its takings counting up, or the multiplier spinner, or a battle's metal. A press brings the menu early.</summary>
[OnLayer(ScreenLayer.Panels, order: 20, LoadOnDemand = true)]
public sealed class LevelCompletePanel : VictoryScreen, IHasSpinnerWidget, IPreparedAtStart, IWarmedAtStart
{
    const float CelebrationSeconds = 1.5f;
    const float FlightDelay = 0.35f;

    Element takings = null!;
    LootRow loot = null!;
    SpinnerWidget spinnerWidget = null!;
    Button backgroundButton = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelResourceManager levelResourceManager = null!;

    [Inject]
    readonly MapEventSimulationViewController? mapEventSimulationViewController;

    readonly Subscriptions subscriptions = new();
    bool isCelebrating;
    Tween flight;

    LevelType? WonType => levelManager.Model?.Parameters.LevelType;

    bool UsesSpinner =>
        RemoteConfigsManager.MultiplySpinnerConfig.EnabledInWin
        && ServerPiggyRaceManager.IsStarted
        && (WonType == LevelType.Default || (WonType == LevelType.DestroyableFloor && RemoteConfigsManager.BridgeDefenceConfig.IsEnabled));

    public static bool IsWarmedAtStart => RemoteConfigs.GetItemOrDefault<MapEventConfig>().IsEnabled;

    public static bool IsPreparedAtStart => !RemoteConfigs.GetItemOrDefault<LevelLootConfig>().IsEnabled;

    protected override Element Sketch() =>
        Celebration(
            takings = Pill(loot = Insert<LootRow>()).Pad(36, 10, 44, 10),
            spinnerWidget = Insert<SpinnerWidget>().Hidden(),
            backgroundButton = BigPush(Onward, "CONTINUE").Hidden().OnTap(LeaveBattle)
        );

    public void AfterSpinnerWidget() => AfterOffer();

    public override void Sample()
    {
        base.Sample();
        loot.Sample();
    }

    protected override void OnCreated()
    {
        Fade.OnTap(LeaveBattle);
        spinnerWidget.Create(this, isLevelComplete: true);
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        takings.IsShown = false;
        spinnerWidget.IsShown = false;
        backgroundButton.IsShown = false;
        loot.Show([]);
        if (WonType == LevelType.MapEvent)
            ShowBattleReward();
        else if (UsesSpinner)
            ShowSpinner();
        else
            Celebrate();
    }

    protected override void OnClosing()
    {
        isCelebrating = false;
        flight.Kill();
        subscriptions.Clear();
    }

    protected override void OnDestroyed() => subscriptions.Clear();

    protected override void OnUpdate()
    {
        if (isCelebrating && Input.WentDown)
            SetCanSkip();
    }

    protected override void SetCanSkip()
    {
        isCelebrating = false;
        // The menu's own buttons move the counters first.
        flight = Tween.After(FlightDelay, loot.FlyToHud).OnRealTime().TiedTo(Object);
        base.SetCanSkip();
    }

    void Celebrate()
    {
        isCelebrating = true;
        Spread(1);
        CountTakings();
        subscriptions.Add(signalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);
        SetCanSkipAfter(CelebrationSeconds);
    }

    // The last drops are still on their way to the cannon.
    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        if (type.IsLootCounter())
            CountTakings();
    }

    void CountTakings() => Count(levelResourceManager.Loot());

    void Count(Dictionary<InventoryType, SuperNumber> amounts)
    {
        if (amounts.Count > 0 && !takings.IsShown)
            takings.Arrive(Motions.ArriveSeconds);
        loot.CountTo(amounts);
    }

    void ShowSpinner()
    {
        Fade.FadeIn();
        spinnerWidget.Show(
            levelResourceManager.CollectedInLevelCoins,
            RemoteConfigsManager.MultiplySpinnerConfig.LevelCompleteDiamondsCount
        );
    }

    void ShowBattleReward()
    {
        Fade.FadeIn();
        Count(new() { [InventoryType.MapMetal] = mapEventSimulationViewController?.BattleReward ?? default });
        backgroundButton.Arrive(Motions.CountSeconds);
    }

    void LeaveBattle()
    {
        if (backgroundButton.IsShown)
            Properties?.BackgroundClick();
    }
}
