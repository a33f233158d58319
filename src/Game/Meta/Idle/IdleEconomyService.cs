/*
 * Derives the idle earnings from one saved time, the last claim, so nothing has to run while the
 * player is away. GetIdleMinutes turns the distance to now into IdleSeconds, and the claim checks
 * read that stored number, so it must run before them. Refresh also prices the minutes through
 * RewardManager, and TryClaim pays them and moves the saved time to now.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Idle.Screens;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Idle;

/// <summary>The earnings since the last claim. They grow with time, up to a cap.</summary>
public sealed class IdleEconomyService
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    /// <summary>Updated only while <see cref="IdleRewardPopup"/> is open.</summary>
    internal Currencies<SuperNumber> Reward { get; private set; } = new();
    internal int IdleSeconds { get; private set; }
    internal int SecondsToClaimIdle => Math.Max(0, Config.MinIdleSeconds - IdleSeconds);
    internal bool IsMaxIdleReward => IdleSeconds >= Config.MaxIdleSeconds;
    /// <summary>
    /// An unknown time counts as locked too, so callers that check this first don't measure against
    /// a clock that isn't set.
    /// </summary>
    internal bool IsUnlocked => timeManager.IsCached && levelManager.LevelNumber >= Config.MinLevelToStart;

    IdleRewardConfig Config => remoteConfigsManager.IdleRewardConfig;
    IdleRewardData Record => playerDataManager.Get<IdleRewardData>();
    double Now => timeManager.DateTime.ToUnixTimestamp();

    internal bool IsAvailable()
    {
        if (!IsUnlocked)
            return false;
        // Called for its side effect: SecondsToClaimIdle reads the IdleSeconds that this sets.
        GetIdleMinutes();
        return SecondsToClaimIdle < 1;
    }

    internal void Refresh()
    {
        float minutes = GetIdleMinutes();
        if (uiManager.IsVisible<IdleRewardPopup>())
            Reward = rewardManager.GetIdleRewards(minutes);
    }

    public bool CanClaim() => SecondsToClaimIdle == 0 && Reward.Resources.GetValueOrDefault(InventoryType.Coin) > 0;

    internal bool TryClaim()
    {
        float minutes = GetIdleMinutes();
        if (!CanClaim())
            return false;
        // Groups the saves of the payout and of the new claim time.
        using var oneWrite = playerDataManager.SaveTogether();
        // The key holds the old claim time, so it must be built before UpdateIdleRewardClaimTime
        // replaces that time.
        using var once = inventoryManager.Once($"idle since {Record.IdleRewardLastClaimTime:0}");
        rewardManager.ClaimIdleReward(minutes);
        rewardManager.ClearIdleRewardData();
        UpdateIdleRewardClaimTime(isFirstReward: false);
        Refresh();
        return true;
    }

    /// <summary>Updates <see cref="IdleSeconds"/>, and returns the same time in minutes.</summary>
    internal float GetIdleMinutes()
    {
        // Zero means that counting has not begun. The start is then set back by
        // FirstRewardSeconds: with 3600 the player has 60 minutes at once, more than the 600
        // seconds needed to claim.
        if (Record.IdleRewardLastClaimTime == 0)
            UpdateIdleRewardClaimTime(isFirstReward: true);
        // If the last claim lies far in the future, nothing would be earned until that date, so counting starts again now.
        else if (Record.IdleRewardLastClaimTime - Now > Config.MaxIdleSeconds)
            UpdateIdleRewardClaimTime(isFirstReward: false);
        // A claim time slightly ahead of now gives 0 rather than negative earnings, and a long
        // absence stops at the cap. With a cap of 43200, 50000 seconds away count as 43200, or 720
        // minutes.
        IdleSeconds = (int)Math.Clamp(Now - Record.IdleRewardLastClaimTime, 0, Config.MaxIdleSeconds);
        return IdleSeconds / 60f;
    }

    internal void UpdateIdleRewardClaimTime(bool isFirstReward)
    {
        Record.IdleRewardLastClaimTime = Now - (isFirstReward ? Config.FirstRewardSeconds : 0);
        playerDataManager.Save<IdleRewardData>();
    }
}
