/*
 * Handles both ends of a tournament in two separate calls. Run reports the outcome of an ended
 * tournament and then clears it through the menu; Join enters one that is ready.
 */
using Tumbrix.Autoplay;
using Tumbrix.Meta.Tournament;
using Tumbrix.Meta.Tournament.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Player.Days;

namespace Tumbrix.Player.Errands;

/// <summary>Takes the result of the last tournament, and joins the next one.</summary>
sealed class TournamentErrand(Wayfinder wayfinder, Action<TournamentOutcome> ended) : Errand(wayfinder)
{
    public override void Run()
    {
        var tournament = Get<TournamentsManager>();
        if (!tournament.IsActiveTournamentEnd())
            return;
        var table = Get<PlayerDataManager>().Get<TournamentData>().Leaderboard;
        // The outcome is reported before the tap below, which goes on until the tournament is
        // gone. Rival is the best score among the bots of both lists: 40 and 30 above with 10
        // below give 40.
        ended(
            new(
                Day.Level,
                Stars: (int)Wallet.Get(InventoryType.Star),
                Rival: (int)table.UpperBots.Concat(table.LowerBots).Max(rival => rival.StarsValue)
            )
        );
        Wayfinder.TapInMenu(() => !tournament.HasActiveTournament(), "The tournament's result", nameof(TournamentButtonPanel));
    }

    /// <summary>Joins a tournament if one is ready. This also starts a level.</summary>
    public void Join()
    {
        var tournament = Get<TournamentsManager>();
        if (!tournament.IsEnoughLevel || tournament.GetCurrentStateType() != TournamentStateType.Ready)
            return;
        Wayfinder.Open<TournamentIntro>(nameof(TournamentButtonPanel));
        Driver.Tap("TournamentIntro/ClaimButton");
    }
}
