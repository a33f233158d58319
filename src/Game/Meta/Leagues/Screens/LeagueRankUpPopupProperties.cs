using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>With two equal leagues the ladder is only looked at.</summary>
public class LeagueRankUpPopupProperties(int previousLeagueIndex, int currentLeagueIndex) : GameScreenProperties
{
    public int PreviousLeagueIndex => previousLeagueIndex;
    public int CurrentLeagueIndex => currentLeagueIndex;
    public bool IsRankUp => previousLeagueIndex < currentLeagueIndex;
}

public sealed class LeagueRankUpPopupPropertiesNew(int previousLeagueIndex, int currentLeagueIndex)
    : LeagueRankUpPopupProperties(previousLeagueIndex, currentLeagueIndex)
{
    /// <summary>It is a tab's page, and so has no close button.</summary>
    public bool IsTabMenu { get; init; }
}
