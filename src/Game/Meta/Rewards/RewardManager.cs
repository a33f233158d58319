namespace Tumbrix.Meta.Rewards;

/// <summary>Rolls and grants chests and idle earnings.</summary>
[NotYet("No reward is rolled.")]
public sealed class RewardManager
{
    public void ClearQuickRewardData() { }
}
