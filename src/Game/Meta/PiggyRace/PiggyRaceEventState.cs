namespace Tumbrix.Meta.PiggyRace;

/// <summary>Where the piggy race stands for this player. The numbers are saved.</summary>
public enum PiggyRaceEventState
{
    NoEvent = 0,
    AnticipationTime = 1,
    EventRunningWithoutPlayer = 2,
    PlayerInEvent = 3,
    ExistRewardNotClaimed = 4,
    MatchMaking = 5,
    Claimable = 6,
    Claimed = 7,
}
