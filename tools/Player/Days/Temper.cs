namespace Tumbrix.Player.Days;

/// <summary>How a player differs from the one whom the game is tuned for.</summary>
enum Temper
{
    Reference,
    NoDailyRewards,

    /// <summary>He takes the free upgrades, the quick earnings and the shop's row of rewards, as if he had watched their videos.</summary>
    EveryVideo,
    WeaponOnly,
}
