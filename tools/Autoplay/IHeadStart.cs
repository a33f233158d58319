namespace Tumbrix.Autoplay;

/// <summary>Changes one feature's records as if a player had reached a level. Every class with this interface is found and used.</summary>
interface IHeadStart
{
    /// <summary>Changes the records. Only records and configurations can be used here, because the game may not be running.</summary>
    void Give(PlayerDataManager save, int level);
}
