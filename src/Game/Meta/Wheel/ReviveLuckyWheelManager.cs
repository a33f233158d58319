/*
 * Picks the wheel's slots by the number of revives, rolls a slot for each spin and pays the prize
 * in two stages. SpinWithResult records the prize as owed at the moment of the roll, and
 * ClaimRewardsFromSlot settles that debt once the caller is ready to show it. Between the two
 * calls, unclaimedSpin holds the debt. Entering SecondChance refills the spins. Callers have to
 * check IsLuckyWheelSpinAvailable first, because SpinWithResult doesn't check it.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Wheel;

/// <summary>Spins the wheel of the second chance and pays what it lands on.</summary>
public sealed class ReviveLuckyWheelManager : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly OwedRewards owedRewards = null!;

    /// <summary>
    /// The debt of the latest spin that had a currency prize, or null once it has been settled.
    /// </summary>
    OwedReward? unclaimedSpin;

    public event Action? OnSpinned;

    public int SpinAttemptsLeft { get; set; }
    public int SpinAttemptsMax => CurrentStep?.SpinCount ?? 0;
    public SlotReward LastSpinReward { get; private set; }

    ReviveLuckyWheelConfig Config => remoteConfigsManager.ReviveLuckyWheelConfig;
    int PaidRevives =>
        levelManager.Model?.Parameters.LevelType == LevelType.MapEvent ? levelManager.TotalMapRevivesCount : levelManager.TotalRevivesCount;
    /// <summary>
    /// With 3 steps, 1 revive picks Steps[1] and 5 revives pick Steps[2]. An empty array gives
    /// index -1 and so null, which leaves no slots and no spins.
    /// </summary>
    ReviveLuckyWheelStep? CurrentStep => Config.Steps?.ElementAtOrDefault(Math.Min(PaidRevives, Config.Steps.Length - 1));
    ReviveLuckyWheelSlot[] Slots => CurrentStep?.Slots ?? [];

    public void Init() => signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);

    internal bool IsLuckyWheelEnabledForLevel() => Config.IsEnabled && levelManager.LevelNumber >= Config.LevelToUnlock && Slots.Length > 0;

    public bool IsLuckyWheelSpinAvailable() => IsLuckyWheelEnabledForLevel() && SpinAttemptsLeft > 0;

    internal List<SlotReward> GetCurrentSlotRewards() => [.. Slots.Select(RewardOf)];

    /// <summary>
    /// An index outside the current slots gives a default reward instead of an exception.
    /// </summary>
    internal SlotReward GetRewardForSlot(int slotIndex) => Slots.ElementAtOrDefault(slotIndex) is { } slot ? RewardOf(slot) : default;

    /// <summary>Rolls the prize of a spin, and returns the slot on which the wheel has to stop.</summary>
    internal int SpinWithResult()
    {
        SpinAttemptsLeft--;
        int slotIndex = Rng.Range(0, Slots.Length);
        LastSpinReward = GetRewardForSlot(slotIndex);
        // A slot with nothing but a revive owes no currency, so there is no debt to record for it.
        if (LastSpinReward is { Type: not InventoryType.None } prize)
            unclaimedSpin = owedRewards.Owe(
                new() { Rewards = { Resources = { [prize.Type] = prize.Amount } }, Placement = ItemPlacement.lucky_revive }
            );
        // Raised after the count, the prize and the debt are set, so listeners see the finished
        // result.
        OnSpinned?.Invoke();
        statManager.IncreaseStat(StatType.ReviveLuckyWheelAttemptsOnLevel);
        statManager.IncreaseStat(StatType.ReviveLuckyWheelAttemptsInGame);
        analyticsManager.OnLuckyWheelSpin(LastSpinReward.Type, (double)LastSpinReward.Amount);
        return slotIndex;
    }

    /// <summary>Pays once for each spin. If the prize includes a revive, the caller has to request that revive.</summary>
    internal void ClaimRewardsFromSlot(int slotIndex, out SlotReward reward)
    {
        // The reward is worked out again from the current slots for the caller to show. What gets
        // paid is the debt that the spin recorded.
        reward = GetRewardForSlot(slotIndex);
        if (unclaimedSpin is not null)
            owedRewards.Settle(unclaimedSpin);
        unclaimedSpin = null;
    }

    /// <summary>
    /// Coins get their amount from the slot's formula and ignore Amount, while other currencies use
    /// Amount. A FreeRevive slot can carry a currency as well, which is then paid on top of the
    /// revive.
    /// </summary>
    SlotReward RewardOf(ReviveLuckyWheelSlot slot)
    {
        var (type, amount) = slot.CurrencyType switch
        {
            InventoryType.None => (InventoryType.None, 0),
            InventoryType.Coin => (InventoryType.Coin, slot.Formula.Compute()),
            var other => other.IsBooster() ? UsableBooster(other, slot.Amount) : (other, slot.Amount),
        };
        return new(type, amount, slot.Type == ReviveLuckyWheelRewardType.FreeRevive);
    }

    /// <summary>
    /// If a booster can't be used, coins or another booster take its place. If there is neither, the booster itself is given.
    /// </summary>
    (InventoryType Type, double Amount) UsableBooster(InventoryType booster, int amount)
    {
        // The general check comes first: with boosters off or the level too low, the booster's
        // formula decides, and a booster without a formula stays as it is. Only when boosters are
        // usable are the two single replacements tried.
        var boosters = remoteConfigsManager.BoostersConfig;
        if (!boosters.BoostersEnabled || levelManager.LevelNumber < boosters.LevelToShow)
            return Config.AlternativeRewards.TryGetValue(booster, out string? coins)
                ? (InventoryType.Coin, coins.Compute())
                : (booster, amount);
        if (booster == InventoryType.BoosterShield && !boosters.Boosters.Contains(BoostersType.Shield))
            return (InventoryType.BoosterDestroyExplosion, amount);
        if (booster == InventoryType.BoosterFastCharge && !boosters.Boosters.Contains(BoostersType.FastCharge))
            return (InventoryType.BoosterHuntersMark, amount);
        return (booster, amount);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // The step is chosen by the revives counted at this moment, and unused spins of an earlier
        // second chance are overwritten, not added. The level's statistic survives failed tries
        // until the level is complete, while the other one restarts with each StartPlay.
        if (next == GameState.SecondChance)
            SpinAttemptsLeft = SpinAttemptsMax;
        else if (next == GameState.LevelComplete)
            statManager.ResetStat(StatType.ReviveLuckyWheelAttemptsOnLevel);
        else if (next == GameState.StartPlay)
            statManager.ResetStat(StatType.ReviveLuckyWheelAttemptsInGame);
    }
}
