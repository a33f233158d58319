namespace Tumbrix.Sdk.Rating;

/// <summary>Asks the player to rate the game, and leads to its page in the store.</summary>
sealed class AppRater : Overlay
{
    static AppRaterConfig Config => RemoteConfigs.GetItemOrDefault<AppRaterConfig>();

    public static void CountWin()
    {
        if (Config.RatingLink != "" && AnalyticsStorageHelper.Count("WINS_TO_RATE") == Config.AfterWins)
            Open<AppRater>();
    }

    protected override Element Sketch() =>
        Stack(
            Shade(),
            Panel("RATE_TITLE", Icon("ui/app-icon", 260), Text("RATE_TEXT"), BigPush(Onward, "RATE_BUTTON").OnTap(Rate))
                .OnClose(() => Close(false))
        );

    void Rate()
    {
        App.Open(Config.RatingLink);
        Close(true);
    }
}
