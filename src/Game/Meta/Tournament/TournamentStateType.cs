namespace Tumbrix.Meta.Tournament;

/// <summary>The state of the player's daily tournament.</summary>
public enum TournamentStateType
{
    /// <summary>Today's tournaments are used up.</summary>
    Wait = 0,
    Ready = 1,
    Active = 2,

    /// <summary>The time has run out, but the result has not been claimed.</summary>
    Over = 3,
}
