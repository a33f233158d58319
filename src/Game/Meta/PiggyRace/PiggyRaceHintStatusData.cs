namespace Tumbrix.Meta.PiggyRace;

/// <summary>The piggy race's hints: the pending one, those shown, and the stage and place that the player last knew of.</summary>
public sealed class PiggyRaceHintStatusData : ISavedRecord
{
    public HintType CurrentHint;
    public bool IsAnticipationShown;
    public bool IsRunningWithoutPlayerShown;
    public bool IsMatchmakingOverShown;
    public int PreviousTier;
    public int PreviousPlace;
}

/// <summary>A hint beside the piggy race's button. The numbers are saved.</summary>
public enum HintType
{
    None = 0,
    Anticipation = 1,
    RunningWithoutPlayer = 2,
    MatchmakingOver = 3,
    NewStage = 4,
    Overtaken = 5,
}
