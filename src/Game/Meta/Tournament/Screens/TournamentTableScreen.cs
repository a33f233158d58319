/*
 * Gives the tournament's screens a common frame and table, and plays the player's latest climb on
 * opening. A derived screen calls Framed and Table in its Sketch, which sets the title and the
 * list that the other methods use. OnOpening fills the list, starts the climb if there is one and
 * marks it as seen.
 */
using Tumbrix.Meta.Leaderboards.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Tournament.Screens;

/// <summary>A screen with the tournament's table, which replays the climb that the player has not seen yet.</summary>
abstract class TournamentTableScreen : AbstractPopup
{
    const float TableHeight = 670;

    TournamentLeaderboardListView memberList = null!;

    [Inject]
    protected readonly TournamentsManager TournamentsManager = null!;

    /// <summary>
    /// Shared by the climb and the list's Hurried event, so that hurrying speeds up the animation
    /// that is running.
    /// </summary>
    readonly AnimationAccelerator accelerator = new();

    public override void Sample()
    {
        memberList.SetMembers(SampleTables.Of(rows: 5, playerIndex: 1, step: 7));
        memberList.ActivateChest(true);
    }

    /// <summary>Builds the list of members, with a star icon above the column of star counts.</summary>
    protected Element Table()
    {
        memberList = Insert<TournamentLeaderboardListView>().FullWidth().High(TableHeight);
        memberList.Hurried += () => accelerator.SpeedUpAnimations(0, fireAnimEvents: false);
        return DarkWell(memberList).Pad(6, 62, 6, 6).With(Icon("currency/star", 54).Pin(Anchor.TopRight, 64, 4));
    }

    protected Panel Framed(params ReadOnlySpan<Element> children)
    {
        var panel = Panel("TOURNAMENT_STAR", children).Dark().Ribboned("orange").Gaps(20);
        TitleText = panel.Title;
        CloseButton = panel.Close.Hidden(false);
        return panel;
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        var tournament = TournamentsManager;
        TitleText!.Say(tournament.TournamentsConfig.TournamentName);

        // Asking for the rank refreshes the table.
        tournament.GetPlayerRank();
        // Without a table the list is filled from an empty one.
        memberList.SetMembers(tournament.CurrentLeaderboardTable ?? new());
        // The chest stays hidden while a climb is pending, and onFinish brings it in once the rows
        // have settled.
        memberList.ActivateChest(!tournament.HasPendingRankUp);
        memberList.ScrollToPlayer();
        if (tournament.PlayerRankUp is { } climb)
            memberList.PlayRankUpAnimation(
                climb.PreviousPlayerIndex,
                climb.PreviousPlayerStars,
                tournament.CurrentStarsCount,
                accelerator,
                onFinish: () => memberList.ActivateChest(true),
                canBeginAnimation: () => IsShown
            );
        // Comes last, because the pending climb is read above. Once it is marked as seen, the next
        // opening does not replay it.
        tournament.SetSeenPlayerRankedUp();
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        // The climb uses the accelerator, so it is stopped before the accelerator is disposed.
        memberList.StopRankUpAnimation();
        accelerator.Dispose();
    }
}
