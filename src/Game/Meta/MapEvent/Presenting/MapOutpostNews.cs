/*
 * Goes through one batch of simulation events and tells the player about attacks on their outposts
 * and the results of their own. Tell compares the player ids in each event with the local player
 * and picks one reaction per finished fight, while fights between others pass silently.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.Presenting;

/// <summary>Turns the attacks that concern the player into sounds, toasts and effects.</summary>
sealed class MapOutpostNews
{
    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly MapEventScreens mapEventScreens = null!;

    [Inject]
    readonly MapEventSimulationViewController mapEventSimulationViewController = null!;

    public void Tell(MapEventSimulationStateEvents events)
    {
        var me = mapEventSimulationViewController.SimulationState.LocalPlayer?.Id;
        // Exists makes this one sound per batch, however many attacks have just started.
        if (events.OutpostMarchStartEvents.Exists(start => start.DestinationPlayerId == me))
            audioManager.PlaySound("MapMarchAttackOnPlayer");
        foreach (var fight in events.OutpostMarchOverEvents)
        {
            // The outpost is looked up before the sides are compared, so each finished fight needs
            // its outpost in the map view, even a fight between other players.
            var outpost = mapEventSimulationViewController.MapView.Outposts[fight.DestinationNodeId].CaptureFxRoot;
            if (fight.DestinationPlayerId == me && fight.HasCaptured)
                TellOfDefeat("MapOutpostLost", "MAP_OUTPOST_LOST", outpost);
            else if (fight.DestinationPlayerId == me)
                mapEventScreens.Toast("MAP_OUTPOST_PROTECTED");
            else if (fight.SourcePlayerId == me && fight.HasCaptured)
                TellOfVictory(outpost);
            else if (fight.SourcePlayerId == me)
                TellOfDefeat("MapOutpostLose", "MAP_OUTPOST_LOSE", outpost);
        }
    }

    void TellOfVictory(Transform outpost)
    {
        mapEventSimulationViewController.MapPanel.ShowOutpostVictory();
        fxManager.ShowOutpostCaptured(outpost);
    }

    void TellOfDefeat(string clip, string key, Transform outpost)
    {
        audioManager.PlaySound(clip);
        mapEventScreens.Toast(key);
        fxManager.ShowOutpostLost(outpost);
    }
}
