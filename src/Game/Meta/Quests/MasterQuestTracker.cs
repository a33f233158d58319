/*
 * Derives the chest's state from the quests' states and draws its contents. The list of trackers
 * belongs to the quest manager and changes in place, so Refresh has to run after each change. On a
 * new day Reset clears the claim and draws rewards, and the Refresh after it updates State. Claim
 * only marks the chest; the caller pays out GetRewards.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests;

/// <summary>Counts the day's claimed quests towards a chest.</summary>
public sealed class MasterQuestTracker(
    IReadOnlyList<IQuestTracker> trackers,
    MasterQuestConfig config,
    Func<MasterQuestData> loadData,
    Action saveData,
    Func<bool> boostersUnlocked
)
{
    internal event Action? OnCompleted;

    /// <summary>False if the configuration switches the chest off.</summary>
    public bool IsInitialized => config.IsEnabled;

    public QuestStateType State { get; private set; }
    internal bool IsEnabled => State != QuestStateType.Inactive;
    public int CurrentObjectiveValue { get; private set; }
    public int MaxObjectiveValue { get; private set; }

    internal void Refresh(bool silently)
    {
        if (!IsInitialized)
            return;
        CurrentObjectiveValue = trackers.Count(tracker => tracker.State == QuestStateType.Claimed);
        MaxObjectiveValue = trackers.Count;
        var data = loadData();
        // Drawn only if the record has none, so that repeated refreshes keep the same random
        // boosters.
        if (data.Rewards.Resources.Count == 0)
            data.Rewards = GenerateRewards();

        // Remembered so that the event marks the change alone: with five quests the fifth claim
        // raises it, and another Refresh does not. The check for a positive maximum keeps a day
        // without quests from being claimable at 0 of 0.
        var before = State;
        State =
            data.IsClaimed ? QuestStateType.Claimed
            : MaxObjectiveValue > 0 && CurrentObjectiveValue >= MaxObjectiveValue ? QuestStateType.Claimable
            : QuestStateType.Active;
        if (State == QuestStateType.Claimable && before != State && !silently)
            OnCompleted?.Invoke();
    }

    /// <summary>Begins a new day with a new chest.</summary>
    internal void Reset()
    {
        if (!IsInitialized)
            return;
        loadData().IsClaimed = false;
        loadData().Rewards = GenerateRewards();
        saveData();
    }

    internal void Claim()
    {
        loadData().IsClaimed = true;
        State = QuestStateType.Claimed;
        saveData();
    }

    public Currencies<SuperNumber> GetRewards() => loadData().Rewards;

    /// <summary>The chest's rewards, with one <see cref="InventoryType.BoosterRandom"/> in place of each kind of booster.</summary>
    internal Currencies<SuperNumber> PreviewRewards()
    {
        var preview = new Currencies<SuperNumber>();
        // False sorts before true, so the boosters come last.
        foreach (var (type, amount) in GetRewards().Resources.OrderBy(entry => entry.Key.IsBooster()))
        {
            if (type.IsBooster())
                preview.Add(InventoryType.BoosterRandom, 1);
            else
                preview.Add(type, amount);
        }
        return preview;
    }

    /// <summary>
    /// BoosterRandom in the configuration is only a count. It is left out of the chest and replaced
    /// by real boosters, or by coins while boosters are locked.
    /// </summary>
    internal Currencies<SuperNumber> GenerateRewards()
    {
        var chest = new Currencies<SuperNumber>();
        foreach (var (type, amount) in config.Rewards.Resources.Where(entry => entry.Key != InventoryType.BoosterRandom))
            chest.Add(type, amount);
        if (boostersUnlocked())
            AddBoosters(chest);
        else
            chest.Add(InventoryType.Coin, config.BoosterCoinsFormula.Compute());
        // Raises coins to the minimum but never lowers them: with a minimum of 50, 30 becomes 50
        // and 80 stays. A chest without coins gets none.
        if (chest.Resources.TryGetValue(InventoryType.Coin, out var coins))
            chest.Resources[InventoryType.Coin] = SuperNumber.Max(coins, config.CoinsMinReward);
        return chest;
    }

    void AddBoosters(Currencies<SuperNumber> chest)
    {
        // A copy, because drawn types are removed from it and the configuration must keep its own.
        List<InventoryType> bag = [.. config.BoosterTypes];
        // Also ends when the bag is empty: three boosters wanted from two types without duplicates
        // give two.
        for (int left = config.Rewards.Resources.GetValueOrDefault(InventoryType.BoosterRandom); left > 0 && bag.Count > 0; left--)
        {
            var booster = bag[Rng.Range(0, bag.Count)];
            chest.Add(booster, 1);
            if (!config.CanDuplicateBoosters)
                bag.Remove(booster);
        }
    }
}
