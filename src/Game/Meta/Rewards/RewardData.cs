using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards;

/// <summary>Rewards that were rolled and shown but not claimed, kept so that looking again doesn't roll again.</summary>
public sealed class RewardData : ISavedRecord
{
    public float IdleOtherSavedMinutes;
    public float UnusedIdleOtherSavedMinutes;
    public Currencies<SuperNumber> IdleSavedReward = new();
    public Currencies<SuperNumber> QuickSavedReward = new();
    public Currencies<SuperNumber> LeagueChestReward = new();

    /// <summary>Rewards that the player is owed, and that are not granted yet.</summary>
    public List<OwedReward> Owed = [];
}
