/*
 * Runs the won-level screen in one of three ways, chosen in OnOpening from the level type and the
 * remote configs: a battle reward, the multiplier spinner or a plain celebration. The celebration
 * counts the loot and ends in SetCanSkip by timer or by press, while the spinner gets there
 * through AfterSpinnerWidget. SetCanSkip sends the loot to the counters and lets the base class
 * gather the content and call back. A battle ends through LeaveBattle instead.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Flights;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Loot;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Multiplying;

namespace Tumbrix.Ui.LevelFlow.Victory;

/// <summary>
/// The screen of a won level. It shows the loot, the multiplier spinner or the metal of a battle. While the loot is counting up, a press
/// brings the menu early.
/// </summary>
[OnLayer(ScreenLayer.Panels, order: 20, LoadOnDemand = true)]
public sealed class LevelCompletePanel : VictoryScreen, IHasSpinnerWidget, IPreparedAtStart, IWarmedAtStart
{
    const float CelebrationSeconds = 1.5f;
    const float FlightDelay = 0.35f;
    const float AirBelowTakings = 16;

    Element takings = null!;
    Element air = null!;
    LootRow loot = null!;
    SpinnerWidget spinnerWidget = null!;
    Button backgroundButton = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelResourceManager levelResourceManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly RunningMap? runningMap;

    bool isCelebrating;
    Sequence flight;

    /// <summary>
    /// The sequence is active from SetCanSkip for 0.35 seconds plus FlightTrails.StartSeconds, so
    /// its last interval keeps the content up until the flight has begun.
    /// </summary>
    protected override bool HoldsTakings => flight.IsActive;

    LevelType? WonType => levelManager.Model?.Parameters.LevelType;

    /// <summary>
    /// A destroyable floor needs BridgeDefenceConfig as well. Without a level model the type is
    /// null, so this is false and OnOpening falls through to Celebrate.
    /// </summary>
    bool UsesSpinner =>
        RemoteConfigsManager.MultiplySpinnerConfig.EnabledInWin
        && ServerPiggyRaceManager.IsStarted
        && (WonType == LevelType.Default || (WonType == LevelType.DestroyableFloor && RemoteConfigsManager.BridgeDefenceConfig.IsEnabled));

    public static bool IsWarmedAtStart => RemoteConfigs.GetItemOrDefault<MapEventConfig>().IsEnabled;

    /// <summary>
    /// The opposite of the condition in LevelCompleteWithLootPanel, so only one of the two screens
    /// is prepared at start.
    /// </summary>
    public static bool IsPreparedAtStart => !RemoteConfigs.GetItemOrDefault<LevelLootConfig>().IsEnabled;

    protected override Element Sketch() =>
        Celebration(
            takings = Board(loot = Insert<LootRow>()).Pad(36, 12, 44, 18),
            air = Space(0),
            Progress(),
            spinnerWidget = Insert<SpinnerWidget>().Hidden(),
            Stack(backgroundButton = BigPush(Onward, "CONTINUE").Hidden().OnTap(LeaveBattle)).Pad(0, 24, 0, 0)
        );

    public void AfterSpinnerWidget() => AfterOffer();

    public override void Sample()
    {
        base.Sample();
        loot.Sample();
        Spread(0);
    }

    protected override void OnCreated()
    {
        Fade.OnTap(LeaveBattle);
        spinnerWidget.Create(this, isLevelComplete: true);
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        // Count brings the board in only while it is hidden, so a board left over from the last
        // opening would skip its arrival.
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
    }

    protected override void OnUpdate()
    {
        // The flag lets a press act once. The base SetCanSkip then schedules its own step, which
        // replaces the pending celebration timer, so SetCanSkip doesn't run a second time.
        if (isCelebrating && Input.WentDown)
            SetCanSkip();
    }

    protected override void Spread(float share)
    {
        // The base call comes first because it sets Share, which StandLoot reads. At a share of
        // 0.5, the board is at least 480 by 150 and the air is 8 high.
        base.Spread(share);
        takings.AtLeast(960 * share, 300 * share);
        air.High(AirBelowTakings * share);
        StandLoot();
    }

    protected override void SetCanSkip()
    {
        isCelebrating = false;
        // The loot flies a little later, when the menu's counters have appeared.
        flight = Tween
            .Sequence()
            .AppendInterval(FlightDelay)
            .AppendCallback(loot.FlyToHud)
            .AppendInterval(FlightTrails.StartSeconds)
            .OnRealTime()
            .TiedTo(Object);
        burstEffectManager.AwaitFlight(FlightDelay);
        // The flight is set up before this call, because the callbacks raised here let the menu
        // appear, and HoldsTakings must already be true if the scenery changes then.
        base.SetCanSkip();
    }

    void Celebrate()
    {
        isCelebrating = true;
        Spread(1);
        CountTakings();
        WhileOpen.Add(SignalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);
        SetCanSkipAfter(CelebrationSeconds);
    }

    // The last drops may still be on their way to the cannon, so the counting goes on.
    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        if (!type.IsLootCounter())
            return;
        if (spinnerWidget.IsShown)
            spinnerWidget.Recount(levelResourceManager.CollectedInLevelCoins);
        else
            CountTakings();
    }

    void CountTakings() => Count(levelResourceManager.Loot());

    void Count(Dictionary<InventoryType, SuperNumber> amounts)
    {
        if (amounts.Count > 0 && !takings.IsShown)
            takings.Arrive(Motions.ArriveSeconds);
        loot.CountTo(amounts);
        StandLoot();
    }

    void StandLoot() => loot.Stand(isTall: Share == 1);

    void ShowSpinner()
    {
        Fade.Tint(Dusk).FadeIn();
        spinnerWidget.Show(
            levelResourceManager.CollectedInLevelCoins,
            RemoteConfigsManager.MultiplySpinnerConfig.LevelCompleteDiamondsCount
        );
        WhileOpen.Add(SignalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);
        // Closing the game means "no, thanks", which still pays the loot.
        WhileOpen.Add(SignalHub.Get<ApplicationQuitSignal>(), spinnerWidget.Settle);
    }

    void ShowBattleReward()
    {
        // After a battle, the shade is invisible. A tap on the shade works like the continue button.
        Fade.Hidden(false).Tint(Color.Clear);
        Spread(1);
        // The counting begins only after the screen has faded in.
        Schedule(Motions.CountSeconds, CountMetal);
        backgroundButton.Arrive(2 * Motions.CountSeconds);
    }

    /// <summary>
    /// Without a running map the amount is the default, but the dictionary still has one entry, so
    /// the board arrives anyway.
    /// </summary>
    void CountMetal() => Count(new() { [InventoryType.MapMetal] = runningMap?.BattleReward ?? default });

    void LeaveBattle()
    {
        // The shade is wired to this method on every kind of level, so the hidden button is what
        // makes taps count only after a battle.
        if (backgroundButton.IsShown)
            Properties?.BackgroundClick();
    }
}
