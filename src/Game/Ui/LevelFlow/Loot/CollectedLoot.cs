using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.LevelFlow.Loot;

/// <summary>Lists the coins, diamonds, piggy coins and stars that were collected in a level.</summary>
static class CollectedLoot
{
    /// <summary>Leaves out the currencies of which nothing was collected.</summary>
    public static Dictionary<InventoryType, SuperNumber> Loot(this LevelResourceManager level) =>
        new (InventoryType Type, int Amount)[]
        {
            (InventoryType.Coin, level.CollectedInLevelCoins),
            (InventoryType.Diamond, level.CollectedInLevelDiamonds),
            (InventoryType.PiggyCoin, level.CollectedInLevelPiggyCoins),
            (InventoryType.Star, level.CollectedInLevelStars),
        }
            .Where(part => part.Amount > 0)
            .ToDictionary(part => part.Type, part => SuperNumber.ConvertToSuperNumber(part.Amount));

    public static bool IsLootCounter(this InventoryType type) =>
        type is InventoryType.LevelCoins or InventoryType.LevelDiamonds or InventoryType.LevelPiggyCoin or InventoryType.LevelStars;
}
