using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.LevelFlow.Loot;

/// <summary>Whether the loot of a level is listed and claimed at its end, and how large the bonus on the loot is.</summary>
public sealed class LevelLootConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>
    /// After a defeat without piggy coins or stars, there is a bonus only if at least this percentage of the level was done.
    /// </summary>
    [ShortKey("B")]
    public float MinLostLevelProgressPercentForBonus = 15;

    [ShortKey("C"), Replace]
    public SerializableDictionary<InventoryType, float> DefeatPercentMultipliers = new()
    {
        [InventoryType.Coin] = 100,
        [InventoryType.PiggyCoin] = 100,
        [InventoryType.Star] = 100,
    };

    [ShortKey("D"), Replace]
    public SerializableDictionary<InventoryType, float> WinPercentMultipliers = new()
    {
        [InventoryType.Coin] = 150,
        [InventoryType.PiggyCoin] = 200,
        [InventoryType.Star] = 200,
    };

    public override string MinVersion => "1.0.0.0";

    /// <summary>The bonus on the loot. A currency without a percentage in the configuration gets none.</summary>
    internal Dictionary<InventoryType, SuperNumber> BonusOn(Dictionary<InventoryType, SuperNumber> loot, bool isWin, float percentPassed)
    {
        bool isEarned =
            isWin
            || loot.ContainsKey(InventoryType.PiggyCoin)
            || loot.ContainsKey(InventoryType.Star)
            || percentPassed >= MinLostLevelProgressPercentForBonus;
        var percents = isWin ? WinPercentMultipliers : DefeatPercentMultipliers;
        return loot.Where(part => isEarned && percents.ContainsKey(part.Key))
            .ToDictionary(part => part.Key, part => part.Value * percents[part.Key] / 100);
    }
}
