/*
 * Builds a bar of three tabs whose items open and close the league's pages. The first two items
 * open their popup in OnSelect and close it in OnDeselect, so changing tabs swaps the pages. The
 * third is locked as soon as the panel is created, and answers a click with a short message. Each
 * opening of the panel starts again on the league's table.
 */
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>Tabs for the league's table and the list of all leagues, and a locked tab for a future feature.</summary>
[OnLayer(ScreenLayer.Hud, order: 1, LoadOnDemand = true)]
[Unused("nothing opens it")]
public sealed class LeagueBarPanel : BarPanel
{
    /// <summary>
    /// This key ties the tab made in Sketch to the one picked in OnOpening, so both must use the
    /// same constant.
    /// </summary>
    const string LeaderboardTab = "Leaderboard";
    const string ComingSoonTab = "ComingSoon";

    protected override Element Sketch() =>
        Stack(
            Bar(
                Insert<LeaderboardBarItem>().Showing(LeaderboardTab, "nav/leagues", "LEAGUE_TAB"),
                Insert<LeagueListBarItem>().Showing("LeagueList", "league/medal-5", "LEAGUE_LIST"),
                Insert<ComingSoonBarItem>().Showing(ComingSoonTab, "ui/gift", "COMING_SOON")
            )
        );

    protected override void OnCreated() => GetBarTab(ComingSoonTab).SetState(isUnlocked: false);

    protected override void OnOpening() => SetBarTab(LeaderboardTab, immediate: true, silent: false);
}

sealed class LeaderboardBarItem : BarItem
{
    [Inject]
    readonly IUiManager uiManager = null!;

    public override void OnSelect()
    {
        base.OnSelect();
        uiManager.Open<LeagueMenuTabPopup>().Forget();
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        uiManager.Close<LeagueMenuTabPopup>();
    }
}

sealed class LeagueListBarItem : BarItem
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    public override void OnSelect()
    {
        base.OnSelect();
        int league = leagueManager.CurrentLeagueIndex;
        // With the same league passed twice, such as 3 and 3, IsRankUp is 3 < 3, which is false,
        // so the page is a plain list. IsTabMenu leaves out the close button, which is why
        // OnDeselect has to close the page.
        uiManager.Open<LeagueRankUpPopupNew>(new LeagueRankUpPopupPropertiesNew(league, league) { IsTabMenu = true }).Forget();
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        uiManager.Close<LeagueRankUpPopupNew>();
    }
}

sealed class ComingSoonBarItem : BarItem
{
    [Inject]
    readonly IUiManager uiManager = null!;

    /// <summary>
    /// Handled on the click and not in OnSelect, because the tab is locked and has no page to open.
    /// </summary>
    public override void OnClicked()
    {
        base.OnClicked();
        TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("COMING_SOON"));
    }
}
