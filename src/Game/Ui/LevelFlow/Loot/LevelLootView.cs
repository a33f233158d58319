using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Loot;

/// <summary>
/// Lists a level's loot and can offer a bonus for a video. Drops that arrive before the player chooses are added to the list.
/// </summary>
sealed class LevelLootView : View
{
    /// <summary>The width of the list, and of the panel on the screens of a lost level.</summary>
    public const float Width = 900;

    const float DelayBetweenItems = 0.1f;
    const float FlightSeconds = 0.75f;

    Label noLootRoot = null!;
    LootRow lootItems = null!;
    Picture bonusLootRoot = null!;
    LootRow bonusLootItems = null!;
    Element buttons = null!;
    Button continueButton = null!;
    Button skipBonusButton = null!;
    RVButton claimBonusButton = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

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

    [Inject]
    readonly HapticsController hapticsController = null!;

    readonly Subscriptions subscriptions = new();
    Dictionary<InventoryType, SuperNumber> bonusCurrencies = [];
    LevelLootData? data;
    Sequence show;

    bool IsOpenToChoice
    {
        get => buttons.Ensure<CanvasGroup>().TakesInput;
        set => buttons.Ensure<CanvasGroup>().TakesInput = value;
    }

    protected override Element Sketch() =>
        Column(
            Tile(
                    "dark",
                    Strong("LOOT"),
                    noLootRoot = Note("NO_LOOT"),
                    lootItems = Insert<LootRow>(),
                    bonusLootRoot = Tile("purple", Strong("BONUS"), bonusLootItems = Insert<LootRow>()).FullWidth()
                )
                .Gaps(20)
                .Pad(32)
                .Wide(Width),
            buttons = Row(
                    continueButton = BigPush(Onward, "CONTINUE").OnTap(Continue),
                    skipBonusButton = Push(Neutral, "NO_THANKS").OnTap(Skip),
                    claimBonusButton = Insert<RVButton>().Named("ClaimButton").Also(it => it.Button.AtLeast(420, 144))
                )
                .High(160)
        );

    public void Show(LevelLootData lootData)
    {
        if (IsShown)
            return;
        data = lootData;
        IsOpenToChoice = true;
        bonusLootRoot.Sprite = "ui/card-purple";
        claimBonusButton.RvTag = data.IsWin ? RewardedVideoTag.LevelLootBonusWin : RewardedVideoTag.LevelLootBonusLose;
        this.Arrive();
        lootItems.Show([]);
        Refresh();
        subscriptions.Add(signalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);
    }

    public void Hide()
    {
        if (!IsShown)
            return;
        IsShown = false;
        gameUIStates.Gameplay.Finish.IsLootClaimed = false;
    }

    public override void Sample()
    {
        IsShown = true;
        noLootRoot.IsShown = false;
        continueButton.IsShown = false;
        lootItems.Sample();
        bonusLootItems.Show(new() { [InventoryType.Coin] = 1875 });
    }

    protected override void OnCreate() => claimBonusButton.OnClicked += Claim;

    protected override void OnDisable()
    {
        subscriptions.Clear();
        show.Kill();
    }

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        if (IsOpenToChoice && type.IsLootCounter())
            Refresh();
    }

    void Refresh()
    {
        var loot = levelResourceManager.Loot();
        var level = levelManager.LevelParametersConfig;
        bool canBePaid = TamsekKelto.IsRewardedVideoAvailable() || claimBonusButton.IsVuvarurAvailable;
        bonusCurrencies =
            canBePaid && (data!.IsWin ? level.RVBonusOnWin : level.RVBonusOnLose)
                ? remoteConfigsManager.LevelLootConfig.BonusOn(loot, data.IsWin, levelManager.GetLevelPercentPassed(100))
                : [];
        noLootRoot.IsShown = loot.Count == 0;
        lootItems.Hidden(loot.Count == 0).CountTo(loot);
        bonusLootItems.Show(bonusCurrencies);
        continueButton.IsShown = bonusCurrencies.Count == 0;
        bonusLootRoot.IsShown = skipBonusButton.IsShown = claimBonusButton.IsShown = bonusCurrencies.Count > 0;
    }

    void Continue()
    {
        IsOpenToChoice = false;
        data!.OnFinish();
    }

    void Skip()
    {
        IsOpenToChoice = false;
        SendLootHome(bonus: []);
    }

    void Claim()
    {
        IsOpenToChoice = false;
        gameAdsManager.TryShowRewardedVideo((isEarned, _) => OnVideoOver(isEarned), claimBonusButton.RvTag, ItemPlacement.game_bonus);
    }

    void OnVideoOver(bool isEarned)
    {
        if (!isEarned)
        {
            hapticsController.PlayDeny();
            IsOpenToChoice = true;
            claimBonusButton.UpdateUI();
            return;
        }
        SendLootHome(bonusCurrencies);
        using var oneWrite = playerDataManager.SaveTogether();
        foreach (var (type, amount) in bonusCurrencies)
            inventoryManager.Add(type, amount, ItemPlacement.game_bonus, ItemSubPlacement.win);
        levelResourceManager.CollectedInLevelPiggyCoins += (int)bonusCurrencies.GetValueOrDefault(InventoryType.PiggyCoin);
    }

    void SendLootHome(Dictionary<InventoryType, SuperNumber> bonus)
    {
        gameUIStates.Gameplay.Finish.IsLootClaimed = true;
        show = Tween.Sequence().AppendInterval(DelayBetweenItems).OnRealTime().TiedTo(Object).OnComplete(data!.OnFinish);
        foreach (var item in lootItems.Items)
        {
            if (bonus.TryGetValue(item.Type, out var extra))
                show.AppendCallback(() => AddBonus(item, extra)).AppendInterval(DelayBetweenItems);
            else
                show.AppendCallback(item.FlyToHud);
        }
        show.AppendInterval(FlightSeconds);
    }

    void AddBonus(LevelLootItem item, SuperNumber extra)
    {
        bonusLootRoot.Sprite = "ui/card-green";
        bonusLootItems.Items.First(each => each.Type == item.Type).SetAsClaimed();
        item.SetAmountWithAnim(item.Amount, item.Amount + extra, item.FlyToHud);
    }
}

sealed record LevelLootData(bool IsWin, Action OnFinish);
