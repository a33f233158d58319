/*
 * Counts quick claims per UTC day in the saved record and prices each one as a fixed number of
 * idle minutes. Refresh compares the calendar day of the last stamp with today and clears the
 * count when a day has passed, so it must run before CanClaim or ClaimsLeft can be relied on after
 * midnight.
 */
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Idle;

/// <summary>Gives the player the idle earnings of a fixed time span, a few times each UTC day.</summary>
public sealed class QuickRewardEconomyService
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    /// <summary>Raised when a new day allows new claims.</summary>
    internal event Action? OnRewardBecameClaimable;

    internal Currencies<SuperNumber> Reward { get; private set; } = new();
    /// <summary>
    /// At 22:00 this gives 7200.
    /// </summary>
    internal int SecondsToQuickReward => (int)(Now.Date.AddDays(1) - Now).TotalSeconds;
    /// <summary>
    /// Stays at 0 if the configured limit drops below the number already claimed today.
    /// </summary>
    internal int ClaimsLeft => Math.Max(0, Config.MaxQuickEarningsPerDay - Record.QuickRewardsEarned);

    IdleRewardConfig Config => remoteConfigsManager.IdleRewardConfig;
    IdleRewardData Record => playerDataManager.Get<IdleRewardData>();
    DateTime Now => timeManager.DateTime;
    float Minutes => Config.SecondsForQuickReward / 60f;

    internal void Refresh()
    {
        // Compares dates, not elapsed hours: a stamp at 23:50 and a look at 00:10 give 1. A stamp
        // from a later day gives a negative number and leaves the count alone.
        int days = (Now.Date - Record.QuickRewardLastClaimTime.ToUtcDateTime().Date).Days;
        if (days >= 1)
        {
            // Also stamps today, so the next Refresh finds 0 days and doesn't raise the event
            // again.
            ResetQuickRewardClaim();
            OnRewardBecameClaimable?.Invoke();
        }
        Reward = rewardManager.GetIdleQuickRewards(Minutes);
    }

    public bool CanClaim() => ClaimsLeft > 0;

    internal bool TryClaim()
    {
        using var oneWrite = playerDataManager.SaveTogether();
        // Midnight may have passed during the video.
        Refresh();
        if (!CanClaim())
            return false;
        // Raised before the key is built, so the first two claims of a day get keys ending in 1
        // and 2.
        Record.QuickRewardsEarned++;
        using var once = inventoryManager.OnceForDate($"idle {Now:d} {Record.QuickRewardsEarned}");
        Stamp();
        rewardManager.ClaimIdleQuickReward(Minutes);
        rewardManager.ClearIdleRewardData();
        Refresh();
        return true;
    }

    internal void ResetQuickRewardClaim()
    {
        Record.QuickRewardsEarned = 0;
        Stamp();
    }

    void Stamp()
    {
        Record.QuickRewardLastClaimTime = Now.ToUnixTimestamp();
        playerDataManager.Save<IdleRewardData>();
    }
}
