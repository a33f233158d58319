/*
 * Keeps drawn items and the minutes already used for draws, so that IdleEarnings and RewardManager
 * can pay what was shown instead of drawing again.
 */
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards;

/// <summary>Rewards that the player has not received yet.</summary>
public sealed class RewardData : ISavedRecord
{
    public float IdleOtherSavedMinutes;
    public float UnusedIdleOtherSavedMinutes;
    public Currencies<SuperNumber> IdleSavedReward = new();
    public Currencies<SuperNumber> QuickSavedReward = new();
    public Currencies<SuperNumber> LeagueChestReward = new();
    public List<OwedReward> Owed = [];
}
