namespace Tumbrix.Meta.Chests;

/// <summary>Saved facts about chests, such as how many free chests were opened. Times are in Unix seconds.</summary>
public sealed class FreeChestData : ISavedRecord
{
    public int ClaimedChestCount;
    public double NextGiftTime;
    public int LastLeagueChestIndex;
    public bool HasShownChestKeysTutorial;
}
