namespace Tumbrix.Meta.PiggyRace;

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
