using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Tournament;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Autoplay;

/// <summary>A currency that the player should be granted at most <paramref name="Times"/> times on one occasion.</summary>
sealed record Due(ItemPlacement Placement, InventoryType Type, string Occasion, int Times)
{
    static string Level => $"level {Record<LevelData>().Level}";
    static string Day => $"{ProjectContext.Container.Get<TimeManager>().DateTime:yyyy-MM-dd}";
    static string QuestDay => $"{Record<DailyQuestsData>().LastRefreshTimestamp.ToUtcDateTime():yyyy-MM-dd}";

    /// <summary>
    /// Whether the currency was claimed while the clock was ahead, for a day that is still to come. The currency may be claimed again on
    /// that day.
    /// </summary>
    public bool IsFromAhead =>
        Placement is ItemPlacement.store_free_shards_pack or ItemPlacement.subscripton && string.CompareOrdinal(Occasion, Day) > 0;

    /// <summary>The limit that applies to a grant at this moment; null for what can be earned again and again.</summary>
    public static Due? For(ItemPlacement placement, InventoryType type)
    {
        int times = placement == ItemPlacement.daily_mission ? Record<DailyQuestsData>().StandardActiveQuestDatas.Count : 1;
        return OccasionOf(placement, type) is { } occasion ? new(placement, type, occasion, times) : null;
    }

    static string? OccasionOf(ItemPlacement placement, InventoryType type) =>
        placement switch
        {
            ItemPlacement.boss_chest or ItemPlacement.boss_chest_rv => Level,
            ItemPlacement.snake_chest or ItemPlacement.snake_chest_rv => Level,
            ItemPlacement.dragon_chest or ItemPlacement.dragon_chest_rv => Level,
            ItemPlacement.falling_blocks_chest or ItemPlacement.falling_blocks_chest_rv => Level,
            ItemPlacement.destroyable_floor or ItemPlacement.destroyable_floor_rv => Level,
            ItemPlacement.daily_mission or ItemPlacement.daily_mission_chest or ItemPlacement.daily_mission_chest_rv => QuestDay,
            ItemPlacement.store_free_shards_pack or ItemPlacement.subscripton => Day,
            ItemPlacement.league_chest => $"league {Record<FreeChestData>().LastLeagueChestIndex}",
            ItemPlacement.tournament when type is not (InventoryType.Star or InventoryType.Cup) =>
                $"{Record<TournamentData>().TournamentStartTime}",
            ItemPlacement.piggy_race when type != InventoryType.PiggyCoin => $"race {Record<ServerPiggyRaceData>().RaceId}",
            ItemPlacement.map_event_reward_claim => $"{Record<MapEventData>().StartTime}",
            ItemPlacement.store_login_reward => "the account",
            _ => null,
        };

    static T Record<T>()
        where T : class, ISavedRecord => ProjectContext.Container.Get<PlayerDataManager>().Get<T>();
}
