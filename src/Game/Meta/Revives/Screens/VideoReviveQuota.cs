using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>Counts the revives that the player has paid for with a video or a ticket today, if their number is limited.</summary>
sealed class VideoReviveQuota
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    public int Limit => Config.LimitRVCount;
    public int Left => Math.Max(0, Limit - Data.Count);
    public bool IsLimited => HasLimit && levelManager.LevelNumber >= Config.LimitRVAfterLevel;
    public bool IsDailyLimitReached => HasLimit && Left == 0;

    bool HasLimit => Limit >= 1 && !levelManager.IsLevelWithFreeRevive;
    ProgressiveReviveConfig Config => remoteConfigsManager.ProgressiveReviveConfig;
    ProgressiveReviveData Data => playerDataManager.Get<ProgressiveReviveData>();

    /// <summary>Returns whether the count was set back to 0 for a new day.</summary>
    public bool TryBeginNewDay()
    {
        if (Limit < 1 || LocalDay(timeManager.DateTime) <= LocalDay(Data.LastReviveForRVTime.ToUtcDateTime()))
            return false;
        Save(count: 0);
        return true;
    }

    public void CountRevive()
    {
        if (IsLimited)
            Save(Data.Count + 1);
    }

    static DateTime LocalDay(DateTime utc) => Clock.ToLocal(utc).Date;

    void Save(int count)
    {
        Data.Count = count;
        Data.LastReviveForRVTime = timeManager.DateTime.ToUnixTimestamp();
        playerDataManager.Save<ProgressiveReviveData>();
    }
}
