/*
 * Summarises the player's standing in a small card that opens MapLeaderboardPopup when tapped. It
 * doesn't subscribe to anything itself: Refresh reads the manager's current leaderboard and timer
 * each time it is called, and passes the numbers to SetProgress.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens.Standings;

/// <summary>The player's place and share of the map, and the time that is left. A tap opens the leaderboard.</summary>
sealed class MapMiniLeaderboardSubPanel : View
{
    Label placeText = null!;
    Bar progressBar = null!;
    Countdown timeLeftTimer = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly MapEventManager mapEventManager = null!;

    protected override Element Sketch() =>
        Tappable(
                Card(
                        "dark",
                        placeText = Title().Wide(124),
                        Column(timeLeftTimer = Countdown(), progressBar = Bar("green").High(50)).Gaps(10).Grow()
                    )
                    .Pad(12, 12, 12, 16)
                    .Gaps(8)
                    .Sized(400, 180)
            )
            .Named("Standing")
            .OnTap(ShowLeaderboard);

    public void Refresh()
    {
        // If the player isn't on the leaderboard, place and bar keep their last values, while the
        // timer is bound in either case.
        if (mapEventManager.CurrentLeaderboard.PlayerMember is { } player)
            SetProgress(player.Place, player.ProgressValue);
        timeLeftTimer.BindTimer(mapEventManager.FinishTimer);
    }

    public override void Sample()
    {
        SetProgress(4, 12.5f);
        timeLeftTimer.Show(TimeSpan.FromHours(19.5));
    }

    void SetProgress(int playerPlace, float percent)
    {
        placeText.Text = $"#{NumberText.Of(playerPlace)}";
        // The bar takes a fraction and the caption a percentage: 12.5 fills 0.125 of the bar, but
        // goes to the caption unscaled.
        progressBar.Value = percent / 100;
        progressBar.Caption.Text = MapLeaderboardItem.Percent(percent);
    }

    void ShowLeaderboard() => uiManager.Open<MapLeaderboardPopup>().Forget();
}
