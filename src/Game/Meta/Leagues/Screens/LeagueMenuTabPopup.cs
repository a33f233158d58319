/*
 * Shows the league's table as a page above the navigation bar, or, in shard mode, as a closeable
 * screen in front of the open popups. OnOpening picks the layout from Properties, and OnClosed
 * undoes it, so that the next opening starts from the usual state. If a promotion is pending, a
 * routine disables the navigation bar's buttons until the member list has finished playing it.
 */
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>The page of the league tab, with the league's table.</summary>
[OnLayer(ScreenLayer.Panels, order: 55, LoadOnDemand = true)]
public sealed class LeagueMenuTabPopup : LeagueTableScreen, IPreparedAtStart
{
    const float NavBarRoom = 224;

    Element page = null!;
    Button closeButton = null!;
    /// <summary>
    /// Set only while the page is away from its own layer; null means there is nothing to restore.
    /// </summary>
    Transform? usualLayer;

    Routine? navBarBlockRoutine;

    public static bool IsPreparedAtStart => LeaguePopup.IsPreparedAtStart;

    protected internal override UITransition? Transition => null;

    protected override Element Sketch() =>
        Stack(
            LeagueWall.Sketch().OnTap(Hurry),
            page = Column(
                    Ribbon("yellow", Heading("LEAGUE_TITLE")).Wide(620),
                    LeagueHeader = Insert<LeagueHeader>(),
                    Promotion(),
                    DarkWell(Table().Grow()).Pad(8, 6).Grow()
                )
                .Gaps(12)
                .Pad(Sizes.Edge, 50, Sizes.Edge, NavBarRoom)
                .Grow(),
            Info().Pin(Anchor.TopLeft, Sizes.Edge, Sizes.Edge),
            closeButton = Closeable(IconPush(Quit, "ui/close").OnEscape()).Pin(Anchor.TopRight, Sizes.Edge, Sizes.Edge).Hidden()
        );

    protected override void OnOpening()
    {
        bool isShardMode = Properties?.IsShardMode == true;
        closeButton.IsShown = isShardMode;
        if (isShardMode)
            MoveInFrontOfPopups();
        // Set on each opening, since the same page may open either way: 224 units stay free for
        // the navigation bar, or none in shard mode.
        page.Pad(Sizes.Edge, 50, Sizes.Edge, isShardMode ? 0 : NavBarRoom);
        // Noted before base.OnOpening, so that the choice rests on the promotion as it stood
        // before the table opened.
        bool isPromoted = LeagueManager is { HasPendingRankUp: true, PlayerRankUp.IsLeagueUp: true };
        base.OnOpening();
        // Started after base.OnOpening, because the routine's wait ends as soon as IsRankUpPlaying
        // is false, and a start before the animation would free the buttons at once.
        if (isPromoted)
            navBarBlockRoutine = Start(BlockNavBar());
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        // A stopped routine never reaches its own EnableButtons, so the buttons must be enabled
        // here or they would stay dead after an early close.
        navBarBlockRoutine?.Stop();
        if (navBarBlockRoutine is not null)
            UIManager.GetScreen<NavBarPanel>()?.EnableButtons();
        navBarBlockRoutine = null;
    }

    protected override void OnClosed()
    {
        base.OnClosed();
        // Otherwise a later opening without properties would still count as shard mode.
        Properties = null;
        // The layer is restored only once the page has closed, so it stays in front of the popups
        // while closing.
        if (usualLayer is not null)
            Transform.SetParent(usualLayer);
        usualLayer = null;
    }

    /// <summary>Moves the table in front of the popups that are already open. Popups that open later cover the table.</summary>
    void MoveInFrontOfPopups()
    {
        usualLayer = Transform.Parent;
        // The layer is found by its object's name, which must equal the enum member's name; First
        // throws if there is none.
        Transform.SetParent(UIManager.MainCanvas.Transform.Children.First(layer => layer.Object.Name == nameof(ScreenLayer.Popups)));
    }

    IEnumerator<Wait> BlockNavBar()
    {
        UIManager.GetScreen<NavBarPanel>()?.DisableButtons();
        yield return Wait.Until(() => !MemberList.IsRankUpPlaying);
        UIManager.GetScreen<NavBarPanel>()?.EnableButtons();
    }
}

/// <summary>The background of a league's page, in that league's colour.</summary>
static class LeagueWall
{
    /// <summary>
    /// Only the wall itself carries a colour handler; the pattern and the vignette are children
    /// without one and keep their own tint.
    /// </summary>
    public static Picture Sketch() =>
        Surface("")
            .Cover()
            .Solid()
            .InLeague(LeagueColorGroup.GroupType.Background)
            .With(Pattern(alpha: 0.07f), Surface("ui/vignette").Tint(Navy.WithAlpha(0.5f)).Cover());
}
