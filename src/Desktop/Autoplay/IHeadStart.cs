namespace Tumbrix.Desktop.Autoplay;

/// <summary>
/// Gives a new save what one feature has brought the player by a level. Every class with this interface is found and used.
/// </summary>
interface IHeadStart
{
    /// <summary>Changes the records. Only records and configurations can be used here, since the game need not be running.</summary>
    void Give(PlayerDataManager save, int level);
}
