namespace Tumbrix.Player.Days;

/// <summary>How a player differs from the one whom the game is tuned for.</summary>
enum Temper
{
    Reference,

    /// <summary>
    /// He has only what levels bring, the league included, and nothing that comes by the day: no idle earnings, shop gift or quests,
    /// no tournament, race or map.
    /// </summary>
    NoDailyRewards,

    /// <summary>He watches the videos for revives, the wheel, upgrades, perks, boosters, chests, bonuses, earnings and gifts.</summary>
    EveryVideo,
    WeaponOnly,

    /// <summary>He never buys a star: the items that he has found stay on their first tier.</summary>
    Thrifty,
}
