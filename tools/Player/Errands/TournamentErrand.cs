using Tumbrix.Desktop.Autoplay;
using Tumbrix.Meta.Tournament;
using Tumbrix.Meta.Tournament.Screens;

namespace Tumbrix.Player.Errands;

/// <summary>Takes the result of the last tournament and joins the next, which starts a level.</summary>
sealed class TournamentErrand(Wayfinder wayfinder) : Errand(wayfinder)
{
    public override void Run()
    {
        var tournament = Get<TournamentsManager>();
        if (tournament.IsActiveTournamentEnd())
            Wayfinder.TapInMenu(() => !tournament.HasActiveTournament(), "The tournament's result", nameof(TournamentButtonPanel));
    }

    /// <summary>In place of PLAY.</summary>
    public void Join()
    {
        var tournament = Get<TournamentsManager>();
        if (!tournament.IsEnoughLevel || tournament.GetCurrentStateType() != TournamentStateType.Ready)
            return;
        Wayfinder.Open<TournamentIntro>(nameof(TournamentButtonPanel));
        Driver.Tap("TournamentIntro/ClaimButton");
    }
}
