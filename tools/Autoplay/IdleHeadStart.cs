using Tumbrix.Meta.Idle;

namespace Tumbrix.Autoplay;

/// <summary>Counts the idle earnings as just claimed, so that their popup doesn't open at the start.</summary>
sealed class IdleHeadStart : IHeadStart
{
    public void Give(PlayerDataManager save, int level)
    {
        if (level < RemoteConfigs.GetItemOrDefault<IdleRewardConfig>().MinLevelToStart)
            return;
        save.Get<IdleRewardData>().IdleRewardLastClaimTime = Clock.Utc.ToUnixTimestamp();
        save.Save<IdleRewardData>();
    }
}
