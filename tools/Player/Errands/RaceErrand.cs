using Tumbrix.Autoplay;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.PiggyRace.Screens;

namespace Tumbrix.Player.Errands;

/// <summary>Claims the prize of a finished piggy race, and joins a new casual race if one is open.</summary>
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
        Driver.Until(() => race.State != PiggyRaceEventState.EventRunningWithoutPlayer, what: "A place in the race");
    }
}
