/*
 * Keeps one row of fixed facts for each kind of chest, and answers questions about a kind from
 * that row. Callers use the extension methods on ChestType, which all read the row through Of. A
 * kind without a row gets NoChest, so the lookup itself doesn't fail.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Advertising.RewardedVideoTag;
using static Tumbrix.Meta.Wallet.ItemPlacement;

namespace Tumbrix.Meta.Chests;

/// <summary>The picture, the title and the analytics names of each kind of chest.</summary>
public static class ChestKinds
{
    static readonly Dictionary<ChestType, Row> Rows = new()
    {
        [ChestType.BossChest] = new("boss", "BOSS", boss_chest, boss_chest_rv, BossChest),
        [ChestType.DailyChest] = new("wood", "FREE", free_chest, free_chest_rv),
        [ChestType.TournamentChest] = new("league", "TOURNAMENT", tournament),
        [ChestType.LeagueChest] = new("wood", "LEAGUE", league_chest),
        [ChestType.ShopChestSilver] = new("silver", "SILVER", shop_chest),
        [ChestType.ShopChestGold] = new("gold", "GOLD", shop_premium_chest),
        [ChestType.MapEventChest] = new("event", "VICTORY", map_event_reward_claim),
        [ChestType.SnakeChest] = new("snake", "VICTORY", snake_chest, snake_chest_rv, SnakeChest),
        [ChestType.DragonChest] = new("dragon", "VICTORY", dragon_chest, dragon_chest_rv, DragonChest),
        [ChestType.FallingBlocks] = new("blocks", "VICTORY", falling_blocks_chest, falling_blocks_chest_rv, FallingBlocksChest),
        [ChestType.DailyQuestChest] = new("event", "QUEST", daily_mission_chest, daily_mission_chest_rv, DailyQuestChest),
        [ChestType.DestroyableFloorChest] = new("bridge", "VICTORY", destroyable_floor, destroyable_floor_rv, DestroyableFloorChest),
        [ChestType.StoreProgressiveReward] = new("silver", "SILVER", progressive_rv),
    };

    /// <summary>
    /// The row for ChestType.None and for any kind missing from Rows. Its empty picture matches no
    /// model, so ChestSceneView then hides all chests.
    /// </summary>
    static readonly Row NoChest = new("", "FREE", none);

    extension(ChestType type)
    {
        /// <summary>The name under which <c>Chest(…)</c> finds the picture; empty for <see cref="ChestType.None"/>.</summary>
        public string PictureName() => Of(type).Picture;

        internal string TitleKey() => $"CHEST_TITLE_{Of(type).Title}";

        // The second placement doubles as the switch: LeagueChest leaves it out and so has no
        // second chest, while BossChest has one.
        internal bool HasSecondChest() => Of(type).SecondPlacement is not null;

        internal RewardedVideoTag GetRvTag() => Of(type).VideoTag;

        // If isRV is true, SnakeChest gives snake_chest_rv. LeagueChest has no second placement,
        // so it gives league_chest either way.
        internal ItemPlacement GetPlacementType(bool isRV) => (isRV ? Of(type).SecondPlacement : null) ?? Of(type).Placement;
    }

    static Row Of(ChestType type) => Rows.GetValueOrDefault(type, NoChest);

    /// <summary>
    /// Rows that leave out the video tag share the general Chest tag, even DailyChest, which does
    /// have a second placement.
    /// </summary>
    sealed record Row(
        string Picture,
        string Title,
        ItemPlacement Placement,
        ItemPlacement? SecondPlacement = null,
        RewardedVideoTag VideoTag = RewardedVideoTag.Chest
    );
}
