/*
 * Fills a scrolling list from a leaderboard table and repeats the player's entry in a fixed row
 * beneath it. SetMembers stores the player's index, which both marks the row in the list and tells
 * ScrollToPlayer where to go, so it has to run before any scrolling.
 */
namespace Tumbrix.Meta.MapEvent.Screens.Standings;

/// <summary>Lists all players by place, with the player's own row below. A tap on that row scrolls to the player's place.</summary>
sealed class MapLeaderboardListView : View
{
    Scroll itemScroll = null!;
    Repeat<MapLeaderboardItemView> rows = null!;
    MapLeaderboardItemView playerItem = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly MapEventManager mapEventManager = null!;

    /// <summary>
    /// Stays -1 until SetMembers runs. ElementAtOrDefault gives null for an index out of range, so
    /// ScrollToPlayer then does nothing.
    /// </summary>
    int playerIndex = -1;

    protected override Element Sketch() =>
        Column(
            DarkWell(itemScroll = Scroll(rows = Repeat<MapLeaderboardItemView>().Gaps(8))).Pad(12).High(880),
            Row(Tappable(playerItem = Insert<MapLeaderboardItemView>()).Named("PlayerItemButton").OnTap(ScrollToPlayer)).Pad(12, 0)
        );

    public void SetMembers(MapLeaderboardTable table, UIScreenBase? parentScreen)
    {
        playerIndex = table.PlayerIndex;
        rows.Fill(table.Members, (row, member, index) => row.Show(member, isMarked: index == playerIndex, parentScreen));
        // Without a player entry in the table, the lower row keeps its previous content.
        if (table.PlayerMember is { } player)
            playerItem.Show(player, isMarked: true, parentScreen);
    }

    public void ScrollToPlayer()
    {
        if (rows.Rows.ElementAtOrDefault(playerIndex) is { } row)
            itemScroll.Reveal(row);
    }

    public override void Sample()
    {
        _ = diContainer.Make<SampleMap>().State;
        SetMembers(mapEventManager.CurrentLeaderboard, parentScreen: null);
        ScrollToPlayer();
    }
}
