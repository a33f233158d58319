/*
 * Runs the choice between plain and multiplied loot. Create sets the host and the kind of level
 * end, then Show gathers the loot and starts the dial. Skip or MultiplyClick closes the choice and
 * stops the arrow; an earned video leads to Credit and then to the timed ending, which hides the
 * content and calls the host. The loot in collected stays unmultiplied throughout, and Credit
 * applies the factor.
 */
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Shared.Multiplying;

/// <summary>
/// Multiplies a level's loot by the number on which the player stops the arrow. Piggy coins are already in the wallet, so only their
/// increase is added.
/// </summary>
public sealed class SpinnerWidget : View
{
    /// <summary>
    /// Seconds from the start of the ending. After a multiplication, the amounts grow at 0.5, the
    /// pieces fly at 1.3, the content leaves at 3 and the host is called at 4.1.
    /// </summary>
    const float IncreaseAt = 0.5f;
    const float FlightAt = 1.3f;
    const float HideAfterMultiplier = 3;
    const float HideTime = 1.1f;

    Element content = null!;
    Repeat<SpinnerLootView> areas = null!;
    Button multiplyButton = null!;
    Button skipButton = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelResourceManager levelResourceManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    Dictionary<InventoryType, SuperNumber> collected = [];
    IHasSpinnerWidget? host;
    bool isLevelCompletePanel;
    /// <summary>
    /// Set by Credit and read by Settle, so that Settle doesn't pay a second time.
    /// </summary>
    bool isPaid;
    Sequence ending;

    internal SpinnerDial Dial { get; private set; } = null!;

    bool IsOpenToChoice
    {
        // The setter keeps both buttons equal, so reading one is enough.
        get => skipButton.IsInteractable;
        set => skipButton.IsInteractable = multiplyButton.IsInteractable = value;
    }

    protected override Element Sketch() =>
        content = Column(
            Surface("ui/panel-dark")
                .With(Column(areas = RepeatAcross<SpinnerLootView>(), Dial = Insert<SpinnerDial>()).Gaps(10))
                .Pad(32, 40, 32, 28)
                .Wide(960),
            Row(
                    skipButton = Push(Neutral, "NO_THANKS").OnTap(Skip),
                    multiplyButton = BigPush(Video, "MULTIPLY", "ui/video").Also(it => it.HeldChanged += OnMultiplyHeld)
                )
                .Wide(960)
        );

    /// <summary>
    /// Call this before Show, which picks the multipliers by the kind of level end.
    /// </summary>
    public void Create(IHasSpinnerWidget screen, bool isLevelComplete)
    {
        host = screen;
        isLevelCompletePanel = isLevelComplete;
    }

    public void Show(SuperNumber coins, SuperNumber diamonds)
    {
        var config = remoteConfigsManager.MultiplySpinnerConfig;
        collected = new()
        {
            [InventoryType.Coin] = coins,
            [InventoryType.Diamond] = SuperNumber.Min(diamonds, config.LevelLoseDiamondsMax),
            [InventoryType.PiggyCoin] = levelResourceManager.CollectedInLevelPiggyCoins,
            [InventoryType.MapMetal] = levelResourceManager.CollectedInLevelMapMetal,
        };
        IsShown = true;
        isPaid = false;
        IsOpenToChoice = true;
        content.Arrive();
        // Only the icon is chosen here; the tap takes the same path in both cases.
        multiplyButton.Icon.Sprite = inventoryManager.Get(InventoryType.Vuvarur) > 0 ? "currency/ticket" : "ui/video";
        ShowLoot();
        Dial.Sweep(isLevelCompletePanel ? config.MultiplierWinValues : config.MultiplierLoseValues);
    }

    /// <summary>Takes in the level's last coins, which may reach the cannon after the spinner has opened.</summary>
    public void Recount(SuperNumber coins)
    {
        // Once the player has chosen, the amounts must stay as they are, because they may already
        // be paid or on display.
        if (!IsOpenToChoice)
            return;
        collected[InventoryType.Coin] = coins;
        ShowLoot();
    }

    /// <summary>Pays the plain loot if nothing has been paid yet.</summary>
    public void Settle()
    {
        if (!isPaid)
            Credit(factor: 1);
    }

    internal void MultiplyClick()
    {
        if (!TryChoose())
            return;
        var tag = isLevelCompletePanel ? RewardedVideoTag.MultiplyWin : RewardedVideoTag.MultiplyLose;
        // The multiplier isn't read until the video is over. The arrow stands still meanwhile, so
        // it is the one the player stopped at.
        gameAdsManager.TryShowRewardedVideo((isEarned, _) => OnVideoOver(isEarned), tag, ItemPlacement.bonus_after_level);
    }

    internal void Skip()
    {
        if (!TryChoose())
            return;
        // After a lost level nothing is paid here: isPaid stays false, and Settle pays the plain
        // loot. The content then leaves at once and the host is called after 1.1 seconds, instead
        // of 1.1 and 2.2 after a win.
        if (isLevelCompletePanel)
        {
            Credit(factor: 1);
            ForEachArea(area => area.FlyToHud());
        }
        HideAfter(isLevelCompletePanel ? HideTime : 0);
    }

    public override void Sample()
    {
        IsShown = true;
        areas.Fill([InventoryType.Coin, InventoryType.PiggyCoin], (area, type) => area.Show(type, 120));
        Dial.Sample();
    }

    protected override void OnUpdate()
    {
        // A tap during the ending runs it 1000 times faster, so the remaining steps follow almost
        // at once.
        if (Input.WentDown && ending.Elapsed > 0)
            ending.TimeScale = AnimationAccelerator.AnimationAccelerationSpeed;
    }

    protected override void OnDisable() => ending.Kill();

    /// <summary>
    /// This filter affects only the display. Credit goes by the amounts alone.
    /// </summary>
    void ShowLoot() =>
        areas.Fill(collected.Where(part => part.Value > 0 && IsDropped(part.Key)), (area, part) => area.Show(part.Key, part.Value));

    /// <summary>
    /// The last case stands for MapMetal, the only other key in collected.
    /// </summary>
    bool IsDropped(InventoryType type) =>
        levelManager.LevelParametersConfig.DropTypes.Contains(
            type switch
            {
                InventoryType.Coin => LevelDropType.Coin,
                InventoryType.Diamond => LevelDropType.Diamond,
                InventoryType.PiggyCoin => LevelDropType.PiggyCoin,
                _ => LevelDropType.MapMetal,
            }
        );

    // The arrow stops when the finger touches the button, not when the finger leaves the button.
    void OnMultiplyHeld(bool isHeld)
    {
        if (isHeld)
            MultiplyClick();
    }

    bool TryChoose()
    {
        // Makes a choice count once: further taps are ignored until an unearned video opens the
        // choice again.
        if (!IsOpenToChoice)
            return false;
        IsOpenToChoice = false;
        Dial.StopArrow();
        return true;
    }

    void OnVideoOver(bool isEarned)
    {
        // Without a reward both buttons work again, but the arrow stays where it stopped, so
        // another try gives the same multiplier.
        IsOpenToChoice = !isEarned;
        if (!isEarned)
            return;
        float factor = Dial.Multiplier;
        // The loot is paid before the animation, so that nothing is lost if the player closes the game meanwhile.
        Credit(factor);
        Dial.Highlight();
        ForEachArea(area => area.ShowMultiplier(factor));
        HideAfter(HideAfterMultiplier)
            .InsertCallback(IncreaseAt, () => ForEachArea(area => area.ShowIncrease(factor)))
            .InsertCallback(FlightAt, () => ForEachArea(area => area.FlyToHud()));
    }

    void Credit(float factor)
    {
        isPaid = true;
        using var oneWrite = playerDataManager.SaveTogether();
        foreach (var (type, amount) in collected.Where(part => part.Value > 0))
        {
            // With a factor of 2.5, 40 coins add 100, but 40 piggy coins add only the 60 that the
            // wallet lacks. At a factor of 1 there is no increase to add.
            if (type != InventoryType.PiggyCoin)
                inventoryManager.Add(type, amount * factor, ItemPlacement.bonus_after_level);
            else if (factor > 1)
                inventoryManager.Add(type, amount * factor - amount, ItemPlacement.game);
        }
        // The level's own count takes the multiplied total, 100 in that example, to match the
        // wallet.
        levelResourceManager.CollectedInLevelPiggyCoins = (int)(collected[InventoryType.PiggyCoin] * factor);
    }

    /// <summary>
    /// Returns the sequence so that the caller can insert steps before the content leaves. The host
    /// is called HideTime later, which leaves time for the leaving animation.
    /// </summary>
    Sequence HideAfter(float seconds) =>
        ending = Tween
            .Sequence()
            .InsertCallback(seconds, () => content.Leave())
            .InsertCallback(seconds + HideTime, () => host?.AfterSpinnerWidget())
            .OnRealTime()
            .TiedTo(Object);

    void ForEachArea(Action<SpinnerLootView> act)
    {
        foreach (var area in areas.Rows)
            act(area);
    }
}
