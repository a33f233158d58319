namespace Tumbrix.Desktop.Autoplay;

/// <summary>One feature's share of what a player has by a level. Every class with this interface is found and used.</summary>
interface IHeadStart
{
    /// <summary>Writes the share into the records. The game need not be running: only records and configurations are there.</summary>
    void Give(PlayerDataManager save, int level);
}
