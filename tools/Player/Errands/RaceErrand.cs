using Tumbrix.Desktop.Autoplay;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.PiggyRace.Screens;

namespace Tumbrix.Player.Errands;

/// <summary>Takes the prize of a piggy race that is over, and joins the casual race that is open.</summary>
sealed class RaceErrand(Wayfinder wayfinder) : Errand(wayfinder)
{
    public override void Run()
    {
        var race = Get<ServerPiggyRaceManager>();
        if (race.IsOver)
            Wayfinder.TapInMenu(() => !race.IsOver, "The race's prize", nameof(PiggyRaceButtonPanel));
        if (race is not { IsEnoughLevel: true, State: PiggyRaceEventState.EventRunningWithoutPlayer })
            return;
        Wayfinder.Open<PiggyRaceLaunchScreen>(nameof(PiggyRaceButtonPanel));
        Driver.Tap("PiggyRaceLaunchScreen/ClaimButton");
        Driver.Until(() => race.State != PiggyRaceEventState.EventRunningWithoutPlayer, what: "His place in the race");
    }
}
