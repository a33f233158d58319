namespace Tumbrix.Meta.Rewards;

/// <summary>A place in the game where the player can get a currency.</summary>
public enum RewardSource
{
    DailyChest = 0,
    TournamentChest = 1,
    BossChest = 2,
    LeagueChest = 3,
    ShopChest = 4,
    IdleReward = 5,
    Endless1 = 6,
    Subscription = 7,
    PiggyRace = 8,
    MapEvent = 9,
    Endless2 = 10,
    TradeEvent = 11,
    GameLevel = 12,
    ShardsTimedOffer = 13,
    DailyTimedOffer = 14,
    PredefinedTimedOffer = 15,
    StarterPackTimedOffer = 16,
    ShopCoins = 17,
    Quests = 18,
}
