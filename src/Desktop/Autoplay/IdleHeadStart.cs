using Tumbrix.Meta.Idle;

namespace Tumbrix.Desktop.Autoplay;

/// <summary>The player has just claimed his idle earnings, so that their popup doesn't greet him.</summary>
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
