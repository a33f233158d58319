using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>The league's table when it opens by itself, usually after a level.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
class LeaguePopup : LeagueTableScreen, IPreparedAtStart
{
    public static bool IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<LeaguesConfig>().IsFeatureEnabled;

    protected override Element Sketch() =>
        Stack(
            Stack().Cover().OnTap(Hurry),
            Closeable(
                Panel(
                        "LEAGUE_TITLE",
                        Info().Pin(Anchor.TopLeft, 44, 70),
                        LeagueHeader = Insert<LeagueHeader>(),
                        Text("RANK_UP_TEXT").High(80),
                        Promotion(),
                        DarkWell(Table().High(834)).Pad(6, 6)
                    )
                    .Dark()
                    .Gaps(12)
            )
        );
}

/// <summary>The league's table when the player opens it with a button.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class LeagueMenuPopup : LeaguePopup, IPreparedAtStart
{
    static bool IPreparedAtStart.IsPreparedAtStart => false;
}

/// <summary>A plainer table, without the league's emblem and the button that opens the list of leagues.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
[Unused("the LeaguePopup is shown")]
sealed class LeaguePopupNew : LeagueTableScreen
{
    protected override bool FinishesPromotionWhenClosed => false;

    protected override Element Sketch() =>
        Stack(
            Stack().Cover().OnTap(Hurry),
            Closeable(Panel("LEAGUE_TITLE", Promotion(), DarkWell(Table().High(1206)).Pad(6, 6)).Dark().Gaps(12))
        );
}
