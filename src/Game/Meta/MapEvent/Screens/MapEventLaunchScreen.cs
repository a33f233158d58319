/*
 * Offers the map event to the player and closes itself as soon as joining is no longer possible.
 * Sketch builds the poster, texts and buttons; OnOpening subscribes to the state and connection
 * signals, fills in the player count and the timer, and then checks the state once. Claim starts
 * the join, and its callback closes the popup and, on success, opens the tutorial.
 */
using Tumbrix.Meta.MapEvent.Server;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>Invites the player to join the event.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class MapEventLaunchScreen : AbstractBackgroundScreenPopup
{
    Label descriptionPlayersText = null!;
    Countdown timer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly MapEventManager mapEventManager = null!;

    [Inject]
    readonly MapEventStatus mapEventStatus = null!;

    protected override Element Sketch() =>
        Stack(
            Background = Pattern(alpha: 0.025f),
            BackgroundClose = Tappable(Stack()).Cover(),
            Panel(
                    "MAP_EVENT_TITLE",
                    Insert<MapEventPoster>(),
                    descriptionPlayersText = Text(),
                    Row(Note("MAP_JOIN_ENDS_IN"), timer = Countdown()),
                    ClaimButton = BigPush(Onward, "MAP_JOIN")
                )
                .Dark()
                .Also(panel => CloseButton = panel.Close.Hidden(false))
        );

    public override void Claim()
    {
        // Blocks a second tap while the join is pending. OnOpening makes the button interactable
        // again for the next showing.
        ClaimButton!.IsInteractable = false;
        mapEventManager.JoinEvent(isServer: false, OnJoinFinished);
    }

    public override void Sample()
    {
        descriptionPlayersText.Say("MAP_LAUNCH_PLAYERS", mapEventManager.BotSlotsCount);
        timer.Show(TimeSpan.FromHours(19.5));
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        WhileOpen.Add(signalHub.Get<MapEventStateUpdatedSignal>(), _ => CloseUnlessJoinable());
        WhileOpen.Add(signalHub.Get<MapEventConnectionUpdatedSignal>(), _ => CloseUnlessJoinable());
        mapEventStatus.Record.ShowedLaunchPopup = true;
        mapEventStatus.Save();
        ClaimButton!.IsInteractable = true;
        descriptionPlayersText.Say("MAP_LAUNCH_PLAYERS", mapEventManager.BotSlotsCount);
        timer.BindTimer(mapEventManager.JoinFinishTimer);
        analyticsManager.MapEventImpression(isNavBar: false);
        // The signals report only later changes, so a popup opened when joining is already
        // impossible has to be closed by this direct check.
        CloseUnlessJoinable();
    }

    void CloseUnlessJoinable()
    {
        // A null manager, another state and a missing connection all fail the pattern and close
        // the popup.
        if (mapEventManager is not { State: EventState.CanJoin, HasConnection: true })
            UI_Close();
    }

    void OnJoinFinished(MapOperationResult result)
    {
        UI_Close();
        if (result.Success)
            UIManager.Open<MapTutorialPopup>().Forget();
    }
}
