/*
 * Keeps the start points of both earnings; zero idle time means uncounted.
 */
namespace Tumbrix.Meta.Idle;

public sealed class IdleRewardData : ISavedRecord
{
    [Moment]
    public double IdleRewardLastClaimTime;

    [Moment]
    public double QuickRewardLastClaimTime;
    public int QuickRewardsEarned;
}
