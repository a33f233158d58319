/*
 * Shows the running tournament with the table from the base screen and a countdown to its end. The
 * countdown is bound to the manager's finish timer on opening and released after closing.
 */
using Tumbrix.Meta.Chests;

namespace Tumbrix.Meta.Tournament.Screens;

/// <summary>The running tournament: its table and the time left.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class TournamentProgress : TournamentTableScreen
{
    Countdown timerText = null!;

    protected override Element Sketch() =>
        Stack(
            Framed(
                Stack(Rays(420), Chest(ChestType.TournamentChest.PictureName(), 260)),
                timerText = Countdown(TimerFormat.Smart),
                Text("TOURNAMENT_DESCRIPTION_PROGRESS"),
                Table(),
                ClaimButton = BigPush(Onward, "CONTINUE")
            )
        );

    public override void Sample()
    {
        base.Sample();
        timerText.Show(TimeSpan.FromMinutes(42));
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        timerText.BindTimer(TournamentsManager.FinishTimer);
    }

    /// <summary>
    /// Ends the binding made in OnOpening, so that a closed screen no longer follows the timer.
    /// </summary>
    protected override void OnClosed() => timerText.UnbindTimer();
}
