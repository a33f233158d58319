namespace Tumbrix.Desktop.Autoplay;

/// <summary>
/// Adapts one feature's records in a new save to the level that the player has reached. Every class with this interface is found and used.
/// </summary>
interface IHeadStart
{
    /// <summary>Changes the records. Only records and configurations can be used here, because the game may not be running.</summary>
    void Give(PlayerDataManager save, int level);
}
