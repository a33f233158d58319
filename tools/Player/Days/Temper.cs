namespace Tumbrix.Player.Days;

/// <summary>How a player differs from the one whom the game is tuned for.</summary>
enum Temper
{
    Reference,

    /// <summary>Takes no idle earnings, shop gifts or quest rewards, and joins no tournament, race or map.</summary>
    NoDailyRewards,

    EveryVideo,
    WeaponOnly,

    /// <summary>Unlocks items, but never buys a higher tier for them.</summary>
    Thrifty,
}
