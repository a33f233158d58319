/*
 * Presents the current leaderboard with a countdown and keeps it up to date while open. OnOpening
 * fills everything through Show and then subscribes ShowMembers to the simulation state, so later
 * updates refresh only the member list. Server events show an id that can be copied, other events
 * an explanation.
 */
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.MapEvent.Screens.Standings;

/// <summary>The standings of the running event.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class MapLeaderboardPopup : MapCoveringPopup
{
    Countdown timer = null!;
    MapLeaderboardListView memberList = null!;
    Label explanationText = null!;
    Button copyIdButton = null!;
    Label idText = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly MapEventManager mapEventManager = null!;

    [Inject]
    readonly MapEventStatus mapEventStatus = null!;

    protected override Element Content() =>
        Closeable(
            Panel(
                    "MAP_STANDINGS",
                    timer = Countdown(),
                    memberList = Insert<MapLeaderboardListView>(),
                    explanationText = Note("MAP_STANDINGS_INFO"),
                    copyIdButton = Tappable(Row(idText = Note().Verbatim(), Icon("ui/copy", 48))).OnTap(CopyId)
                )
                .Dark()
        );

    public override void Sample()
    {
        _ = diContainer.Make<SampleMap>().State;
        Show();
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        Show();
        // Armies arrive also while the player reads.
        var state = mapEventManager.CurrentSimulationState;
        // The state is held in a local variable so that the handler is removed from the same
        // object it was added to, even if the manager has another current state by then.
        state.OnUpdated += ShowMembers;
        WhileOpen.OnClear(() => state.OnUpdated -= ShowMembers);
    }

    void Show()
    {
        timer.BindTimer(mapEventManager.FinishTimer);
        copyIdButton.IsShown = mapEventManager.IsServerEvent;
        explanationText.IsShown = !mapEventManager.IsServerEvent;
        idText.Text = $"ID: {mapEventStatus.Record.EventId}";
        ShowMembers();
        // Scrolling needs the rows and the index that ShowMembers has just set. It is left out of
        // ShowMembers so that an update doesn't pull a reading player back to their own row.
        memberList.ScrollToPlayer();
    }

    void ShowMembers() => memberList.SetMembers(mapEventManager.CurrentLeaderboard, this);

    void CopyId()
    {
        // Copies the bare id, without the "ID: " prefix of the label.
        App.Clipboard = mapEventStatus.Record.EventId ?? "";
        TinyMessageUtils.ShowTinyMessage(UIManager, Localization.GetTranslation("SETTINGS_COPIED"));
    }
}
