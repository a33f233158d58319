/*
 * Keeps the league's side button in step with the player's league and place. Everything it shows
 * is written by Refresh, which runs on opening and again when the leaderboard, the language or the
 * number of cups changes. A tap goes to the popups controller, which decides what to open.
 */
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>The league's side button: its emblem, its name and the player's place.</summary>
sealed class LeagueButtonPanel : UISideButton
{
    SideEventButtonState activeState = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly LeaguePopupsController leaguePopupsController = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    protected override Element Sketch() => activeState = Insert<SideEventButtonState>().Wearing("blue", "league/medal-1", "LEAGUE_TITLE");

    public override void Sample() => Refresh();

    protected override void OnOpening()
    {
        Refresh();
        WhileOpen.Add(signalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);
        Localization.OnLanguageChange += Refresh;
        leagueManager.OnUpdateLeaderboard += Refresh;
        // These two events outlive the panel, so the handlers are removed when it closes;
        // otherwise each opening would add one more Refresh.
        WhileOpen.OnClear(() =>
        {
            Localization.OnLanguageChange -= Refresh;
            leagueManager.OnUpdateLeaderboard -= Refresh;
        });
    }

    void Refresh()
    {
        // Without a table there is no place to show, so the button keeps its sketched look and
        // gets no tap handler until a later Refresh finds one.
        if (leagueManager.CurrentLeaderboardTable is not { } table)
            return;
        int league = leagueManager.CurrentLeagueIndex;
        int place = table.PlayerPlace + 1;
        activeState.SetOnClick(OpenTable);
        activeState.SetPlaceVisibility(true);
        activeState.SetPlaceText(NumberText.Of(place));
        // Place 25 of 100 members gives 1 - 25 / 100 = 0.75, and the last place gives 0. The 1f
        // makes this a float division and prevents a division by zero.
        activeState.SetProgress(1 - place / Math.Max(1f, leagueManager.LeagueTierConfigsAll[league].Leaderboard.MembersCount));
        activeState.SetIcon(leagueManager.LeagueTierSkinsAll[league].ButtonCup);
        activeState.SetName(leagueManager.LeagueTierSkinsAll[league].ShortName);
    }

    bool OpenTable()
    {
        leaguePopupsController.OpenMenuPopup(shardMode: false);
        return true;
    }

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        if (type == InventoryType.Cup && before != after)
            Refresh();
    }
}
