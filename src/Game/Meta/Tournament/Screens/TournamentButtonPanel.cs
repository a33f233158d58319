/*
 * Shows the tournament's state on a side button by keeping one look per state and displaying just
 * the current one. Refresh reads the state from TournamentsManager and sets up the matching look
 * with its rank, badge, tap and timer. It runs on opening, on a tap, and shortly after the
 * countdown to the next tournament ends.
 */
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Tournament.Screens;

/// <summary>The tournament's side button, with a look for each of its states.</summary>
public sealed class TournamentButtonPanel : UISideButton
{
    const string Podium = "tournament/podium";
    const string Name = "TOURNAMENT_SIDE_BUTTON";

    Dictionary<TournamentStateType, SideEventButtonState> stateInfos = [];

    [Inject]
    readonly TournamentsManager tournament = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    /// <summary>
    /// The state at the last Refresh. It can lag behind the manager's, and OnAnticipationTick
    /// compares the two to notice a change.
    /// </summary>
    TournamentStateType currentStateType;
    /// <summary>
    /// Set by a tap and cleared while waiting, so that the next Ready state shows its badge again.
    /// </summary>
    bool wasBadgeSeen;

    SideEventButtonState CurrentState => stateInfos[currentStateType];

    protected override Element Sketch()
    {
        stateInfos = new()
        {
            [TournamentStateType.Wait] = Insert<SideEventButtonState>().Wearing("grey", Podium, Name).Hidden(),
            [TournamentStateType.Ready] = Insert<SideEventButtonState>().Wearing("orange", Podium, Name),
            [TournamentStateType.Active] = Insert<SideEventButtonState>().Wearing("orange", Podium, Name).Hidden(),
            [TournamentStateType.Over] = Insert<SideEventButtonState>().Wearing("green", Podium, Name).Hidden(),
        };
        return Stack([.. stateInfos.Values]);
    }

    internal void Refresh()
    {
        currentStateType = tournament.GetCurrentStateType();
        // Hides the other looks, so that the calls below only have to set up the one on screen.
        foreach (var (type, look) in stateInfos)
            look.SetShown(type == currentStateType);
        CurrentState.SetPlaceVisibility(tournament.HasActiveTournament());
        CurrentState.SetPlaceText(NumberText.Of(tournament.GetPlayerRank()));
        // An active tournament has a badge while a climb has not been seen, a ready one until it
        // is tapped, and a finished one without condition. Waiting shows none.
        CurrentState.SetBadgeVisibility(
            currentStateType switch
            {
                TournamentStateType.Active => tournament.HasPendingRankUp,
                TournamentStateType.Ready => !wasBadgeSeen,
                _ => currentStateType == TournamentStateType.Over,
            }
        );
        if (currentStateType == TournamentStateType.Wait)
            WaitForMidnight();
        else
            CurrentState.SetOnClick(OnTapped);
        if (currentStateType == TournamentStateType.Active)
            CurrentState.BindTimer(tournament.FinishTimer);
    }

    /// <summary>
    /// The condition asks the manager for the state, because the stored one is only as recent as
    /// the last Refresh.
    /// </summary>
    protected override void OnCreated() =>
        popupQueueManager.RegisterPopup<TournamentIntro>("TOURNAMENT_INTRO", () =>
            tournament.IsEnoughLevel && tournament.GetCurrentStateType() == TournamentStateType.Ready
        );

    protected override void OnOpening()
    {
        tournament.AnticipationTimer.OnUpdate += OnAnticipationTick;
        // Registered together with the subscription, so that a button that opens again does not
        // handle each tick twice.
        WhileOpen.OnClear(() => tournament.AnticipationTimer.OnUpdate -= OnAnticipationTick);
        Refresh();
    }

    void WaitForMidnight()
    {
        wasBadgeSeen = false;
        tournament.RefreshAnticipationTimer();
        CurrentState.BindTimer(tournament.AnticipationTimer);
    }

    bool OnTapped()
    {
        // A tap on a finished tournament leaves the flag as it was.
        wasBadgeSeen |= currentStateType != TournamentStateType.Over;
        // Comes after the flag is set, so that the badge of a ready tournament disappears with the
        // tap.
        Refresh();
        tournament.TryOpenTournamentPopup();
        return true;
    }

    // The timer can reach zero a moment before midnight. Refresh then sets the timer to the time that is left.
    void OnAnticipationTick()
    {
        // The second test catches a state that has changed while the timer still shows time left.
        // Once Refresh has stored a state other than Wait, the ticks have no more effect.
        if (
            currentStateType == TournamentStateType.Wait
            && (tournament.AnticipationTimer.Timer == TimeSpan.Zero || tournament.GetCurrentStateType() != currentStateType)
        )
            Tween.After(0.2f, Refresh).OnRealTime().TiedTo(Object);
    }
}
