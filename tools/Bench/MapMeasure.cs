using System.IO;
using Tumbrix.Autoplay;
using Tumbrix.Autoplay.Maps;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;

namespace Tumbrix.Bench;

/// <summary>Measures frames that show the whole island with every army on its way, and the simulation of a whole event at once.</summary>
sealed class MapMeasure : IMeasure
{
    public const int Level = 50;

    /// <summary>The most that a frame may allocate when it saves the map. Saving writes and checks a long text.</summary>
    const int SavingKilobytes = 1536;

    // The run is long, because the map changes and is saved in only a few frames.
    const int FramesOfAMinute = 3600;

    public IEnumerable<Figure> Take()
    {
        // Without a folder the game writes no saves, and saving causes most of the garbage.
        var folder = Directory.CreateTempSubdirectory("bench");
        Preferences.Open(folder.FullName);
        NewGame.SaveHeadStart(Level);
        var frame = OpenBusiestMap(NewGame.Resume(folder.FullName, seed: 0, Skill.Sure, TimeSpan.Zero));
        yield return new("map-frame-bytes", Meter.Bytes(frame, FramesOfAMinute), 4 * 1024);
        yield return new("map-frame-sorts", Meter.Sorts(frame), 4);
        yield return new("map-frame-that-saves-kilobytes", Meter.MostBytes(frame, FramesOfAMinute) / 1024, SavingKilobytes);
        App.Reset();
        folder.Delete(recursive: true);

        var layout = SimulatedMapEvent.LoadLayout();
        SimulatedMapEvent map = null!;
        yield return new(
            "map-five-days-sorts",
            Meter.Sorts(() => map.StayAwayUntil(map.Finish), prepare: () => map = new(seed: 0, layout)),
            300
        );
    }

    public static Action OpenBusiestMap(Driver driver)
    {
        var mapEvent = ProjectContext.Container.Get<MapEventManager>();
        driver.Until(() => mapEvent is { HasConnection: true, State: EventState.CanJoin });
        mapEvent.JoinEvent(isServer: false, onFinish: null);
        var state = mapEvent.CurrentSimulationState;
        foreach (var (turn, player) in state.BotPlayers.Append(state.LocalPlayer!).Index())
            for (var slot = 0; slot < state.Config.MaxMarchSlotCount; slot++)
                state.AddMarch(player.Id, new(NodeType.Outpost, 1 + turn * state.Config.MaxMarchSlotCount + slot), state.Time);
        state.Update(validate: true, raiseEvents: true);
        ProjectContext.Container.Get<MapCameraController>().ZoomCurrent = float.MaxValue;
        Action draw = new Compositor(new Nowhere()).Draw;
        return () => FrameOrder.Run(Time.FrameSeconds, draw);
    }
}
