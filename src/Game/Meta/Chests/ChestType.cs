/*
 * Lists the kinds of chest that ChestKinds describes and OwedRewards grants, with None for a debt
 * without a chest.
 */
namespace Tumbrix.Meta.Chests;

public enum ChestType
{
    None = -1,
    BossChest = 0,
    DailyChest = 1,
    TournamentChest = 2,
    LeagueChest = 3,
    ShopChestSilver = 4,
    ShopChestGold = 5,
    MapEventChest = 6,
    SnakeChest = 7,
    DragonChest = 8,
    FallingBlocks = 9,
    DailyQuestChest = 10,
    DestroyableFloorChest = 11,
    StoreProgressiveReward = 12,
}
