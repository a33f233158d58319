namespace Tumbrix.Desktop.Autoplay;

/// <summary>One feature's share of what a player has by a level; the class is found by itself.</summary>
interface IHeadStart
{
    /// <summary>Writes it into the records. The game may not be running: there are only they and the configurations.</summary>
    void Give(PlayerDataManager save, int level);
}
