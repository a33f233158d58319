/*
 * Models a level's interface as a parent with one child per phase, registered in the constructor
 * with Start as the default. GameOverState and LevelCompleteState both finish a level through
 * GoToFinish.
 */
namespace Tumbrix.Core.States;

/// <summary>The state of the interface during a level, with a child state for each phase.</summary>
public sealed class GameplayUIState : UIState
{
    public GameplayUIState()
    {
        Start = Add<StartUIState>();
        InProgress = Add<InProgressUIState>();
        SecondChance = Add<SecondChanceUIState>();
        Finish = Add<FinishUIState>();
        DefaultStateType = typeof(StartUIState);
    }

    public StartUIState Start { get; }
    public InProgressUIState InProgress { get; }
    public SecondChanceUIState SecondChance { get; }
    public FinishUIState Finish { get; }

    internal void GoToFinish(bool isWin)
    {
        // Stored before the move, so that code which reacts to the new phase already reads the
        // right result.
        Finish.IsWin = isWin;
        GoTo<FinishUIState>();
    }
}

public sealed class StartUIState : UIState
{
    public bool IntroEnabled { get; set; }
}

public sealed class InProgressUIState : UIState;

public sealed class SecondChanceUIState : UIState;

public sealed class FinishUIState : UIState
{
    public bool IsWin { get; set; }
    public bool IsLootClaimed { get; set; }
}
