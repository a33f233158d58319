/*
 * Sets up a game for map tests and holds the steps they share, from joining the event to moving
 * the camera. The constructor wraps the backend that Connect returns in a CuttableLine, starts the
 * game and raises the player's level, but joins nothing, so a test calls Join before it works on
 * the map. The service properties ask Game on each read and so keep no service from before a
 * restart by Reopen.
 */
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.MapEvent;

/// <summary>A game at the level at which the map opens, with a connection that can be cut.</summary>
public abstract class MapTest : IDisposable
{
    protected MapTest()
    {
        Game = new() { ChangePlatform = platform => platform with { Backend = Line = new(Connect(platform.Backend)) } };
        Game.Start().Record<LevelData>().Level = Game.Get<RemoteConfigsManager>().MapEventConfig.LevelToUnlock;
        HeadStart.Give(Game.Get<PlayerDataManager>(), Game.Record<LevelData>().Level);
    }

    protected TestGame Game { get; }
    private protected CuttableLine Line { get; private set; } = null!;
    protected Driver Driver => Game.Driver;
    protected IUiManager Ui => Game.Get<IUiManager>();
    protected MapEventManager Event => Game.Get<MapEventManager>();
    protected MapEventSimulationViewController Map => Game.Get<MapEventSimulationViewController>();
    protected MapEventSimulationState State => Event.CurrentSimulationState;
    protected int Energy => Game.Get<MapEnergyManager>().CurrentEnergy;

    public virtual void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// This can run while the base constructor is still at work. An override may use fields set by
    /// initializers, which C# runs first, but nothing that its own constructor body sets.
    /// </summary>
    protected virtual IHttpTransport Connect(IHttpTransport backend) => backend;

    /// <summary>
    /// Extra rockets are kept as a stat and not in the inventory, so they are read from another
    /// manager.
    /// </summary>
    protected int Has(InventoryType type) =>
        type == InventoryType.ExtraRockets
            ? (int)Game.Get<StatManager>().GetStat(StatType.ExtraMissiles)
            : (int)Game.Get<InventoryManager>().Get(type);

    protected void Give(InventoryType type, int amount) =>
        Game.Get<InventoryManager>().Add(type, amount, ItemPlacement.map_event_reward_claim);

    protected void Until(EventState state) =>
        Driver.Until(() => Event.HasConnection && Event.State == state, seconds: 10, $"The event's state {state}");

    /// <summary>
    /// Joining is possible only once the event has reached CanJoin. No callback is passed; the open
    /// map is the sign that joining has worked.
    /// </summary>
    protected void Join(bool isServer = false)
    {
        Until(EventState.CanJoin);
        Event.JoinEvent(isServer, onFinish: null);
        Driver.Until(() => Event.IsMapOpened, seconds: 5);
        Driver.Step(2);
    }

    /// <summary>
    /// Expects a player who has joined before: it waits for PlayerInEvent and opens the map without
    /// joining again.
    /// </summary>
    protected void Reopen(bool crash = false, TimeSpan after = default)
    {
        Game.Restart(crash, after);
        Until(EventState.PlayerInEvent);
        Event.OpenMap();
        Driver.Step(2);
    }

    /// <summary>
    /// Writes level and power straight into the state, past the normal upgrade, then updates with
    /// events raised so that listeners learn of it.
    /// </summary>
    protected void RaiseCastle(int level)
    {
        State.LocalPlayer!.Level = level;
        State.LocalPlayer.ArmyPower = State.CalcLocalPlayerPower(0);
        State.Update(validate: false, raiseEvents: true);
    }

    /// <summary>Moves the map so that the place appears at the given point of the screen.</summary>
    protected void Put(Vector3 place, Vector2 point)
    {
        var camera = Game.Get<MapCameraController>();
        // The difference between the map point under the place and the one under the target. If
        // these lie at x = 5 and x = 2, the camera moves by 3, and the target point then shows x =
        // 5.
        var travel = camera.ScreenPositionToMapPoint(Camera.Main!.ToScreen(place)) - camera.ScreenPositionToMapPoint(point);
        camera.MoveToPosition(camera.ScreenPositionToMapPoint(Screen.Size / 2) + travel, duration: 0);
        Driver.Step(2);
        Assert.Equal(0, Vector2.Distance(point, Camera.Main.ToScreen(place)), tolerance: 1);
    }

    /// <summary>Opens the node's panel and taps its button.</summary>
    protected void GoFor(NodeView node)
    {
        Map.Visit(node);
        Driver.Tap("MarchButton");
    }

    protected void SpeedUpFirstSlot()
    {
        Driver.Tap("Slot1/Button");
        Driver.Tap("MarchSpeedUpPanel/Button");
    }
}
