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
    readonly TournamentsManager? tournamentsManager;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    TournamentStateType currentStateType;
    bool wasBadgeSeen;

    TournamentsManager Tournament => tournamentsManager!;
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
        currentStateType = Tournament.GetCurrentStateType();
        foreach (var (type, look) in stateInfos)
            look.SetShown(type == currentStateType);
        CurrentState.SetPlaceVisibility(Tournament.HasActiveTournament());
        CurrentState.SetPlaceText(NumberText.Of(Tournament.GetPlayerRank()));
        CurrentState.SetBadgeVisibility(
            currentStateType switch
            {
                TournamentStateType.Active => Tournament.HasPendingRankUp,
                TournamentStateType.Ready => !wasBadgeSeen,
                _ => currentStateType == TournamentStateType.Over,
            }
        );
        if (currentStateType == TournamentStateType.Wait)
            WaitForMidnight();
        else
            CurrentState.SetOnClick(OnTapped);
        if (currentStateType == TournamentStateType.Active)
            CurrentState.BindTimer(Tournament.FinishTimer);
    }

    protected override void OnCreated() =>
        popupQueueManager.RegisterPopup<TournamentIntro>("TOURNAMENT_INTRO", () =>
            Tournament.IsEnoughLevel && Tournament.GetCurrentStateType() == TournamentStateType.Ready
        );

    protected override void OnOpening()
    {
        Tournament.AnticipationTimer.OnUpdate += OnAnticipationTick;
        WhileOpen.OnClear(() => Tournament.AnticipationTimer.OnUpdate -= OnAnticipationTick);
        Refresh();
    }

    void WaitForMidnight()
    {
        wasBadgeSeen = false;
        Tournament.RefreshAnticipationTimer();
        CurrentState.BindTimer(Tournament.AnticipationTimer);
    }

    bool OnTapped()
    {
        wasBadgeSeen |= currentStateType != TournamentStateType.Over;
        CurrentState.SetBadgeVisibility(false);
        Tournament.TryOpenTournamentPopup();
        return true;
    }

    // At zero the calendar may still be a moment short of midnight; refreshing then sets the timer to that moment.
    void OnAnticipationTick()
    {
        if (
            currentStateType == TournamentStateType.Wait
            && (Tournament.AnticipationTimer.Timer == TimeSpan.Zero || Tournament.GetCurrentStateType() != currentStateType)
        )
            Tween.After(0.2f, Refresh).OnRealTime().TiedTo(Object);
    }
}
