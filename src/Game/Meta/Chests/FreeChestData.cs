namespace Tumbrix.Meta.Chests;

/// <summary>The free chest's count and its next time, in Unix seconds.</summary>
public sealed class FreeChestData : ISavedRecord
{
    public int ClaimedChestCount;
    public double NextGiftTime;
    public int LastLeagueChestIndex;
    public bool HasShownChestKeysTutorial;
}
