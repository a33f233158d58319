using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>How the league's table is opened.</summary>
public class LeaguePopupProperties : GameScreenProperties
{
    public bool AutoCloseOnRankUpFinish { get; init; }

    /// <summary>From the list of where a reward is found, and not from the menu.</summary>
    public bool IsShardMode { get; init; }
}

[Unused("the LeaguePopup is shown")]
sealed class LeaguePopupPropertiesNew : LeaguePopupProperties;
