/*
 * Takes the lock, icon and caption of the leagues' tab from LeagueManager whenever NavBarPanel
 * calls UpdateState. Selecting the tab opens the league popup, and leaving it closes the popup.
 */
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Leagues.Screens;

namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>The leagues' tab, with the medal and the name of the player's league.</summary>
sealed class NavBarLeaguesItem() : NavBarItem(NavBarTabType.Leagues, "nav/leagues")
{
    const int UnlockLevel = 2;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    public void UpdateState()
    {
        SetState(leagueManager is { IsNavBarButton: true, CanShowButton: true });
        // While locked, the tab keeps its last icon and caption, which at first are the general
        // ones from NavBarItem's Sketch.
        if (CanClick)
            SetLeague(leagueManager.CurrentLeagueIndex);
    }

    public void SetLeague(int leagueIndex)
    {
        var skin = leagueManager.LeagueTierSkinsAll[leagueIndex];

        ForegroundItem.Caption.Text = skin.ShortName;
        ForegroundItem.Sprite = skin.NavBar;
    }

    /// <summary>
    /// The opening is not awaited, so the bar finishes the selection meanwhile.
    /// </summary>
    public override void OnSelect() => UIManager.Open<LeagueMenuTabPopup>().Forget();

    public override void OnDeselect() => UIManager.Close<LeagueMenuTabPopup>();

    protected override void OnButtonClick()
    {
        if (!CanClick)
            Refuse(leagueManager.IsFeatureEnabled ? "UNLOCK_AT_LEVEL" : "COMING_SOON", UnlockLevel);
    }
}
