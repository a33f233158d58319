namespace Tumbrix.Meta.Leagues;

/// <summary>The player's league and its cups.</summary>
[NotYet("There are no leagues.")]
public sealed class LeagueManager
{
    public void InitLeaderboardController() { }

    public void RefreshLeagues() { }

    public void RefreshPlayerProfile() { }

    public void TryShowButton(bool showHolderPanel) { }

    public void ShowLeaguePopup(Action onFinish, bool refreshLeagues) => onFinish();
}
