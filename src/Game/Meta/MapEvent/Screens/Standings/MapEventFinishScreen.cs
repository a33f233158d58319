/*
 * Shows the player's place and the final leaderboard, and ends the event when the prize is
 * claimed. OnOpening and Sample share Show, which reads the current leaderboard from the event
 * manager. Claim records where the button is, runs the base claim and then finishes the event.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens.Standings;

/// <summary>The final standings, with a button that pays the prize and ends the event.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class MapEventFinishScreen : AbstractBackgroundScreenPopup
{
    Label verdict = null!;
    MapLeaderboardListView memberList = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly MapEventManager mapEventManager = null!;

    protected override Element Sketch() =>
        Stack(
            Background = Pattern(alpha: 0.025f),
            Panel(
                    "MAP_EVENT_OVER",
                    verdict = Heading().Gold(),
                    memberList = Insert<MapLeaderboardListView>(),
                    ClaimButton = BigPush(Onward, "CLAIM")
                )
                .Dark()
        );

    public override void Claim()
    {
        // Recorded first, so the position is already set when the base claim and FinishEvent run.
        mapEventManager.LastFinishChestPosition = ClaimButton!.Box.WorldCenter;
        base.Claim();
        mapEventManager.FinishEvent(onFinish: null);
    }

    public override void Sample()
    {
        // Only the getter's side effect is wanted: it fills an empty running map before Show reads
        // the leaderboard.
        _ = diContainer.Make<SampleMap>().State;
        Show();
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        Show();
    }

    void Show()
    {
        // The index counts from zero, so index 0 is shown as place 1.
        verdict.Say("MAP_YOUR_PLACE", mapEventManager.CurrentLeaderboard.PlayerIndex + 1);
        memberList.SetMembers(mapEventManager.CurrentLeaderboard, this);
        // Comes after SetMembers, because the list needs its rows before it can scroll to the
        // player's.
        memberList.ScrollToPlayer();
    }
}
