namespace Tumbrix.Meta.Chests;

/// <summary>How many free chests were opened, and when the next one is ready, in Unix seconds.</summary>
public sealed class FreeChestData : ISavedRecord
{
    public int ClaimedChestCount;
    public double NextGiftTime;
    public int LastLeagueChestIndex;
    public bool HasShownChestKeysTutorial;
}
