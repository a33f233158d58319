using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;

namespace Tumbrix.Director;

/// <summary>Script commands for the map.</summary>
sealed class MapCues(Stage stage) : ICues
{
    static MapEventSimulationViewController Map => ProjectContext.Container.Get<MapEventSimulationViewController>();
    static MapEventSimulationState State => Map.SimulationState;

    /// <summary>Looks at the nearest place of this kind: castle, outpost, mine, own, ownmine, cart, camp or chest.</summary>
    public void LookAt(string kind)
    {
        ProjectContext.Container.Get<MapCameraController>().MoveToPosition(Nearest(kind).PositionWorld, duration: 0);
        stage.Driver.Step(2);
    }

    /// <summary>Looks at the nearest place of a kind and taps it.</summary>
    public void TapNode(string kind)
    {
        LookAt(kind);
        var node = Nearest(kind);
        var foot = Camera.Main!.ToScreen(node.IsPinVisible ? node.CanvasPivot : node.PositionWorld);
        stage.Driver.TapAt(new(foot.X, Screen.Size.Y - foot.Y - 40));
    }

    /// <summary>Turns the mouse wheel. A positive number zooms in.</summary>
    public void Wheel(float notches)
    {
        InputQueue.Wheel(notches);
        stage.Driver.Wait(0.5f);
    }

    /// <summary>Sets the level of the player's castle. Nothing is paid.</summary>
    public void Castle(int level)
    {
        State.LocalPlayer!.Level = level;
        State.LocalPlayer.ArmyPower = State.CalcLocalPlayerPower(0);
        State.Update(validate: false, raiseEvents: true);
    }

    /// <summary>Removes all camps from the map.</summary>
    public void ClearCamps() =>
        State.BattleMissions.Keys.ToList().ForEach(id => State.TryDeleteNodeAndIncomingMarches(NodeType.Battle, id, autoUpdate: true));

    /// <summary>Sends a rival to attack the player's nearest outpost, or with <c>raid ownmine</c> the player's nearest mine.</summary>
    public void Raid(string kind = "own")
    {
        var (rival, outpost) = (State.BotPlayers[0].Id, Nearest(kind).Node);
        State.AddMarch(rival, outpost, State.Time - State.CalcMarchDuration(rival, outpost) * 0.9);
        State.Update(validate: false, raiseEvents: true);
    }

    /// <summary>Fails unless the player holds this many outposts.</summary>
    public void Holds(int outposts) =>
        stage.Driver.Until(
            () => State.Outposts.Keys.Count(State.IsLocalPlayerOutpost) == outposts,
            seconds: 5,
            $"Holding {outposts} outposts"
        );

    static NodeView Nearest(string kind)
    {
        var view = Map.MapView;
        IEnumerable<NodeView> nodes = kind switch
        {
            "castle" => [view.Castles[State.LocalPlayerCastle!.Id]],
            "cart" => view.Resources.Items.Values,
            "camp" => view.Battles.Items.Values,
            "chest" => view.GoldenChests.Items.Values.Where(chest => chest.IsPinVisible),
            _ => view.Outposts.Values.Where(outpost =>
                State.IsLocalPlayerOutpost(outpost.Id) == kind.StartsWith("own", StringComparison.Ordinal)
                && State.IsOutpostClaimable(outpost.Id) == kind.EndsWith("mine", StringComparison.Ordinal)
            ),
        };
        return nodes.MinBy(node => MapEventSimulationUtils.SquaredDistance(node.PositionOnGrid, State.LocalPlayerCastle!.Location))
            ?? throw new InvalidOperationException($"There is no {kind} on the map.");
    }
}
