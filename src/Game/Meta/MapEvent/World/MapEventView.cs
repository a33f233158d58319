/*
 * Keeps the scene objects of the map in step with the simulation's state. OnCreate builds the land
 * and the fixed castles and outposts from the layout, while missions, chests and marches get
 * pooled views that Refresh matches to the ids in the state. Refresh then passes on owners, march
 * positions and territories, and ends by applying the zoom. Territories may take several frames,
 * so OnUpdate carries on with the state that Refresh last stored. The camera controller calls
 * Zoom, and the last value is kept for views that appear later.
 */
using Tumbrix.Meta.MapEvent.Server;
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Shows the world of the map: its land, territories, nodes and marches.</summary>
public sealed class MapEventView : Component
{
    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly MapViewDatabase mapViewDatabase = null!;

    [Inject]
    readonly MapCameraSettings mapCameraSettings = null!;

    [Inject]
    readonly MapPlayerColorThemeCollection mapPlayerColorThemeCollection = null!;

    [Inject]
    readonly MapPeople mapPeople = null!;

    MapGround ground = null!;
    MapAreasView areas = null!;
    /// <summary>
    /// Null until the first Refresh. OnUpdate doesn't touch it before then, because the areas count
    /// as whole from the start.
    /// </summary>
    MapEventSimulationState shown = null!;
    MapZoom zoom = new(1, Distance: 0, ShowsNames: true, ShowsPowers: true);

    internal event Action<NodeView>? NodeClicked;

    public Dictionary<int, CastleHoldingNodeView> Castles { get; private set; } = [];
    public Dictionary<int, OutpostHoldingNodeView> Outposts { get; private set; } = [];
    /// <summary>
    /// The pools are created on first use, because their factories need this instance, which a
    /// property initializer can't refer to.
    /// </summary>
    public PooledViewList<BattleMissionNodeView> Battles => field ??= new(() => AddNode<BattleMissionNodeView>("Battle"));
    public PooledViewList<ResourceMissionNodeView> Resources => field ??= new(() => AddNode<ResourceMissionNodeView>("Resource"));
    public PooledViewList<GoldenChestMissionNodeView> GoldenChests =>
        field ??= new(() => AddNode<GoldenChestMissionNodeView>("GoldenChest"));
    internal PooledViewList<MarchView> Marches => field ??= new(() => ground.Stand(Object, "March").Add<MarchView>());

    internal Vector3 Middle { get; private set; }

    /// <summary>The greatest distance along each axis between the middle and the point at which the camera looks.</summary>
    internal float Reach { get; private set; }

    /// <summary>
    /// Builds a new list at each call, so it holds the nodes that exist at that moment.
    /// </summary>
    IEnumerable<NodeView> Nodes =>
        [.. Castles.Values, .. Outposts.Values, .. Battles.Items.Values, .. Resources.Items.Values, .. GoldenChests.Items.Values];

    /// <summary>The view of a node; null for a mission or chest that is gone.</summary>
    internal NodeView? GetNodeView(NodeInfo node) =>
        node.Type switch
        {
            NodeType.Castle => Castles.GetValueOrDefault(node.Id),
            NodeType.Outpost => Outposts.GetValueOrDefault(node.Id),
            NodeType.Resource => Resources.Items.GetValueOrDefault(node.Id),
            NodeType.Battle => Battles.Items.GetValueOrDefault(node.Id),
            NodeType.GoldenChest => GoldenChests.Items.GetValueOrDefault(node.Id),
            _ => null,
        };

    internal void Refresh(MapEventSimulationState state, MapOnlineStatusUpdaterBase onlineStatuses)
    {
        // A march that is in the state but not in process gets no view. All pools are matched
        // before the loops below, which look up the views of nodes.
        Marches.RefreshWithActualIds([.. state.Marches.Values.Where(state.IsMarchInProcess).Select(march => march.Id)]);
        Battles.RefreshWithActualIds(state.BattleMissions.Keys);
        Resources.RefreshWithActualIds(state.ResourceMissions.Keys);
        GoldenChests.RefreshWithActualIds(state.GoldenChestMissions.Keys);

        MapNodeLooks looks = new(state, mapPeople, onlineStatuses);
        foreach (var node in Nodes)
            looks.Show(node);
        foreach (var (id, view) in Marches.Items)
        {
            var march = state.Marches[id];
            view.SetOwnerData(looks.Owner(state.Players[march.SourcePlayerId]));
            // A march starts at its sender's castle. Its destination must still have a view here,
            // or the lookup gives null and this throws.
            view.SetPositions(
                Castles[state.CastleOf(march.SourcePlayerId).Id].PositionWorld,
                GetNodeView(march.Destination)!.PositionWorld,
                ground
            );
            view.SetTimeProgress(state.GetMarchFinishTime(march), state.CalcMarchDuration(march));
        }
        // Stores the state before the areas use it. At most four territories are built in this
        // call, and OnUpdate builds the rest.
        areas.UpdateMapAreas(shown = state);
        // Views and territories made above don't know the current zoom yet, and castle panels
        // depend on the owners just set.
        Zoom(zoom);
    }

    internal void RefreshLocalCastlePin(MapEventSimulationState state, SuperNumber playerMetals)
    {
        foreach (var (id, castle) in Castles)
        {
            // Without a local castle the id is compared with null, which is false, so every pin is
            // hidden.
            castle.IsPinVisible = id == state.LocalPlayerCastle?.Id;
            if (castle.IsPinVisible)
                castle.SetPinState(playerMetals >= state.GetLocalPlayerUpgradeCost(1) ? PinStateType.Usual : PinStateType.Unavailable);
        }
    }

    internal void Zoom(MapZoom next)
    {
        zoom = next;
        areas.Zoom(zoom);
        foreach (var node in Nodes)
            node.Zoom(zoom);
        foreach (var march in Marches.Items.Values)
            march.Zoom(zoom);
    }

    internal void PlayMusic()
    {
        audioManager.TurnOnMusic();
        audioManager.PlayMusic(Constants.Audio.MAP_MUSIC[Rng.Look.Range(0, Constants.Audio.MAP_MUSIC.Count)]);
    }

    protected override void OnCreate()
    {
        var layout = mapViewDatabase.Layout;
        var scenery = mapViewDatabase.LoadScenery();
        // The camera works in world coordinates, so the map's origin is added: a middle at cell
        // (10, 20) becomes (1007, 0, 14).
        Middle = MapGround.Origin + MapGround.Local(scenery.Middle);
        Reach = scenery.Reach * MapGround.CellSize;
        // Has to exist before the land and the sites are built, because AddNode stands each node
        // on it.
        ground = new(mapCameraSettings);
        areas = new(Object.Child("Areas"), layout, mapPlayerColorThemeCollection);
        MapLand.Build(Object, scenery, ground);
        Castles = layout.Castles.ToDictionary(site => site.Id, AddSite<CastleHoldingNodeView>);
        Outposts = layout.Outposts.ToDictionary(site => site.Id, AddSite<OutpostHoldingNodeView>);
    }

    protected override void OnUpdate()
    {
        if (areas.IsWhole)
            return;
        // With ten new territories, Refresh builds four, and the next two updates build four and
        // two. The new ones then need the zoom for their transparency.
        areas.UpdateMapAreas(shown);
        areas.Zoom(zoom);
    }

    T AddSite<T>(MapSite site)
        where T : NodeView, new()
    {
        var view = AddNode<T>("Site");
        // The layout's id is also the key in the state and in GetNodeView.
        view.Id = site.Id;
        view.SetGridPosition(site.PositionOnGrid);
        return view;
    }

    T AddNode<T>(string name)
        where T : NodeView, new()
    {
        var view = ground.Stand(Object, name).Add<T>();
        // The event is read at the tap, so handlers added after the node was made are called too.
        view.Clicked += node => NodeClicked?.Invoke(node);
        return view;
    }
}
