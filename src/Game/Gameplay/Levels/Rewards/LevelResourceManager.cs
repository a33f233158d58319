/*
 * Keeps two sets of counts. The level counters live in the inventory and return to 0 through
 * ResetForNewLevel; the totals since the last defeat live in fields here and outlast a level.
 * Coins and piggy coins go into both sets, while bonus gems only go into the totals. Game state
 * changes move the totals to and from the saved stats, so Init must run before the first change
 * that matters.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Levels.Rewards;

/// <summary>Counts what was collected in this level, and in all levels since the last defeat.</summary>
public sealed class LevelResourceManager : IInitializable
{
    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly StatManager statManager = null!;

    /// <summary>
    /// These fields are the working copy. Waiting overwrites them with the saved stats, so an
    /// amount added after the last save is lost if Waiting comes before Playing or LevelComplete.
    /// </summary>
    SuperNumber bonusCollectedGemsBeforeDie;
    SuperNumber collectedCoinsBeforeDie;
    SuperNumber collectedPiggyCoinsBeforeDie;

    public int CollectedInLevelCoins => Count(InventoryType.LevelCoins);
    public int CollectedInLevelDiamonds => Count(InventoryType.LevelDiamonds);
    public int CollectedInLevelPiggyCoins
    {
        // Setting this changes the level counter only; the total since the last defeat moves
        // through AddPiggyCoins.
        get => Count(InventoryType.LevelPiggyCoin);
        set => Set(InventoryType.LevelPiggyCoin, value);
    }
    public int CollectedInLevelMapMetal => Count(InventoryType.LevelMapMetal);
    public int CollectedInLevelStars => Count(InventoryType.LevelStars);

    public void Init()
    {
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        CollectedInLevelPiggyCoins = 0;
    }

    /// <summary>
    /// Leaves the totals since the last defeat alone, so that they carry over into the next level.
    /// </summary>
    internal void ResetForNewLevel()
    {
        Set(InventoryType.LevelCoins, 0);
        Set(InventoryType.LevelDiamonds, 0);
        Set(InventoryType.LevelPiggyCoin, 0);
        Set(InventoryType.LevelMapMetal, 0);
        Set(InventoryType.LevelStars, 0);
    }

    public void AddCoins(int amount)
    {
        Add(InventoryType.LevelCoins, amount);
        collectedCoinsBeforeDie += amount;
    }

    public void AddPiggyCoins(int amount)
    {
        Add(InventoryType.LevelPiggyCoin, amount);
        collectedPiggyCoinsBeforeDie += amount;
    }

    public void AddDiamonds(int amount) => Add(InventoryType.LevelDiamonds, amount);

    public void AddMapMetal(int amount) => Add(InventoryType.LevelMapMetal, amount);

    public void AddStars(int amount) => Add(InventoryType.LevelStars, amount);

    public void AddBonusGems(SuperNumber amount) => bonusCollectedGemsBeforeDie += amount;

    /// <summary>
    /// Maps a wallet currency to the counter that collects it during a level. Coin and Star share
    /// LevelCoins, and a type without an entry comes back unchanged.
    /// </summary>
    internal InventoryType GetLevelInventoryType(InventoryType type) =>
        type switch
        {
            InventoryType.Coin or InventoryType.Star => InventoryType.LevelCoins,
            InventoryType.Diamond => InventoryType.LevelDiamonds,
            InventoryType.PiggyCoin => InventoryType.LevelPiggyCoin,
            _ => type,
        };

    /// <summary>
    /// An unchanged type means that the mapping has no level counter for it, and the result is the
    /// default value. This also applies to a counter passed in directly: Coin reads LevelCoins, but
    /// LevelCoins itself gives the default.
    /// </summary>
    public SuperNumber GetLevelCollectedCurrency(InventoryType type) =>
        GetLevelInventoryType(type) is var counter && counter != type ? inventoryManager.Get(counter) : default;

    public SuperNumber GetAllCollectedCoinsBeforeDie() => collectedCoinsBeforeDie;

    public SuperNumber GetCollectedGemsBeforeDie() => bonusCollectedGemsBeforeDie;

    public SuperNumber GetCollectedPiggyCoinsBeforeDie() => collectedPiggyCoinsBeforeDie;

    /// <summary>
    /// Clears the fields only. This class writes the cleared values to the stats at the next
    /// Playing or LevelComplete.
    /// </summary>
    public void RefreshAfterPlayerDie() => collectedCoinsBeforeDie = bonusCollectedGemsBeforeDie = collectedPiggyCoinsBeforeDie = default;

    int Count(InventoryType counter) => (int)inventoryManager.Get(counter);

    void Set(InventoryType counter, double amount) => inventoryManager.Set(counter, amount);

    /// <summary>
    /// Adding as double keeps a counter near int.MaxValue from wrapping round to a negative number.
    /// </summary>
    void Add(InventoryType counter, int amount) => Set(counter, (double)Count(counter) + amount);

    SuperNumber Stat(StatType type) => statManager.GetStat(type);

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Loading happens on Waiting and saving on Playing and LevelComplete; other states touch
        // neither side.
        if (next == GameState.Waiting)
        {
            collectedCoinsBeforeDie = Stat(StatType.CollectedCoinsBeforeDie);
            bonusCollectedGemsBeforeDie = Stat(StatType.BonusCollectedGemsBeforeDie);
            collectedPiggyCoinsBeforeDie = Stat(StatType.CollectedPiggyCoinsBeforeDie);
        }
        else if (next is GameState.Playing or GameState.LevelComplete)
        {
            statManager.SetStat(StatType.CollectedCoinsBeforeDie, (long)collectedCoinsBeforeDie);
            statManager.SetStat(StatType.BonusCollectedGemsBeforeDie, (long)bonusCollectedGemsBeforeDie);
            statManager.SetStat(StatType.CollectedPiggyCoinsBeforeDie, (long)collectedPiggyCoinsBeforeDie);
        }
    }
}
