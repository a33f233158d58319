namespace Tumbrix.Meta.PiggyRace;

/// <summary>The piggy race, as far as its screens need it.</summary>
interface IPiggyRaceManager
{
    /// <summary>A reply of the backend has been applied.</summary>
    event Action? OnRefresh;

    bool IsFeatureEnabled { get; }
    PiggyRaceEventState State { get; }
    PiggyRaceCategory Category { get; }

    /// <summary>Runs to the end of the present phase.</summary>
    SelfUpdatingTimer CurrentTimer { get; }

    /// <summary>Null while the feature is off.</summary>
    PiggyRaceLeaderboardTable? CurrentPiggyTable { get; }

    int GetDiamondsRewardSum(bool lastSeen);
    int GetRewardForTier(int tierIndex);
    void SetSeenMembersProgress(bool force);
    bool TryShowButton();
    void ShowEventPopup();
}
