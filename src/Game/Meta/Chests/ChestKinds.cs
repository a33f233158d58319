using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Chests;

/// <summary>What sets the kinds of chests apart: their picture, their name, and what their rewards and videos are booked under.</summary>
public static class ChestKinds
{
    static readonly Dictionary<ChestType, Row> Rows = new()
    {
        [ChestType.BossChest] = new("boss", "BOSS", ItemPlacement.boss_chest, ItemPlacement.boss_chest_rv, RewardedVideoTag.BossChest),
        [ChestType.DailyChest] = new("wood", "FREE", ItemPlacement.free_chest, ItemPlacement.free_chest_rv),
        [ChestType.TournamentChest] = new("league", "TOURNAMENT", ItemPlacement.tournament),
        [ChestType.LeagueChest] = new("wood", "LEAGUE", ItemPlacement.league_chest),
        [ChestType.ShopChestSilver] = new("silver", "SILVER", ItemPlacement.shop_chest),
        [ChestType.ShopChestGold] = new("gold", "GOLD", ItemPlacement.shop_premium_chest),
        [ChestType.MapEventChest] = new("wood", "VICTORY", ItemPlacement.map_event_reward_claim),
        [ChestType.SnakeChest] = new(
            "snake",
            "VICTORY",
            ItemPlacement.snake_chest,
            ItemPlacement.snake_chest_rv,
            RewardedVideoTag.SnakeChest
        ),
        [ChestType.DragonChest] = new(
            "dragon",
            "VICTORY",
            ItemPlacement.dragon_chest,
            ItemPlacement.dragon_chest_rv,
            RewardedVideoTag.DragonChest
        ),
        [ChestType.FallingBlocks] = new(
            "blocks",
            "VICTORY",
            ItemPlacement.falling_blocks_chest,
            ItemPlacement.falling_blocks_chest_rv,
            RewardedVideoTag.FallingBlocksChest
        ),
        [ChestType.DailyQuestChest] = new(
            "event",
            "QUEST",
            ItemPlacement.daily_mission_chest,
            ItemPlacement.daily_mission_chest_rv,
            RewardedVideoTag.DailyQuestChest
        ),
        [ChestType.DestroyableFloorChest] = new(
            "bridge",
            "VICTORY",
            ItemPlacement.destroyable_floor,
            ItemPlacement.destroyable_floor_rv,
            RewardedVideoTag.DestroyableFloorChest
        ),
        [ChestType.StoreProgressiveReward] = new("silver", "SILVER", ItemPlacement.progressive_rv),
    };

    static readonly Row NoChest = new("", "FREE", ItemPlacement.none);

    extension(ChestType type)
    {
        /// <summary>For the kit's <c>Chest(…)</c>; empty for <see cref="ChestType.None"/>.</summary>
        public string PictureName() => Of(type).Picture;

        internal string TitleKey() => $"CHEST_TITLE_{Of(type).Title}";

        internal bool HasSecondChest() => Of(type).SecondPlacement is not null;

        internal RewardedVideoTag GetRvTag() => Of(type).VideoTag;

        internal ItemPlacement GetPlacementType(bool isRV) => (isRV ? Of(type).SecondPlacement : null) ?? Of(type).Placement;
    }

    static Row Of(ChestType type) => Rows.GetValueOrDefault(type, NoChest);

    sealed record Row(
        string Picture,
        string Title,
        ItemPlacement Placement,
        ItemPlacement? SecondPlacement = null,
        RewardedVideoTag VideoTag = RewardedVideoTag.Chest
    );
}
