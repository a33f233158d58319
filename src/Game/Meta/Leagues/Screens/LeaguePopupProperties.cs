using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>How the league's table is opened.</summary>
public class LeaguePopupProperties : GameScreenProperties
{
    public bool AutoCloseOnRankUpFinish { get; init; }

    /// <summary>Whether the table was opened from the list of places where a reward is found, and not from the menu.</summary>
    public bool IsShardMode { get; init; }
}

[Unused("the LeaguePopup is shown")]
sealed class LeaguePopupPropertiesNew : LeaguePopupProperties;

/// <summary>If both leagues are the same, the screen shows no promotion.</summary>
class LeagueRankUpPopupProperties(int previousLeagueIndex, int currentLeagueIndex) : GameScreenProperties
{
    internal int PreviousLeagueIndex => previousLeagueIndex;
    internal int CurrentLeagueIndex => currentLeagueIndex;
    internal bool IsRankUp => previousLeagueIndex < currentLeagueIndex;
}

sealed class LeagueRankUpPopupPropertiesNew(int previousLeagueIndex, int currentLeagueIndex)
    : LeagueRankUpPopupProperties(previousLeagueIndex, currentLeagueIndex)
{
    /// <summary>Whether the screen is the page of a tab, and has no close button.</summary>
    public bool IsTabMenu { get; init; }
}
