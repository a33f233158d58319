using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;

namespace Tumbrix.Meta.MapEvent.Screens.Indicators;

/// <summary>Arrows along the screen's edge for what matters and is out of sight: free outposts, missions, home, full mines and chests.</summary>
public sealed class MapOffScreenNodePanel : View
{
    Element container = null!;

    readonly List<MapOffScreenNodeIndicator> indicators = [];
    List<(NodeView View, bool IsClaim)> goals = [];

    public IEnumerable<MapOffScreenNodeIndicator> Shown => indicators.Where(indicator => indicator.IsShown);

    static Vector2 Lowest => new(0, MapPanel.CoveredBelow);
    static Vector2 Highest => Screen.Size - new Vector2(0, MapPanel.CoveredAbove);

    protected override Element Sketch() => Stack(container = Stack().Cover());

    public void Refresh(MapEventSimulationState state, MapEventView mapView)
    {
        var home = state.LocalPlayerCastle!;
        var freeOutposts = mapView
            .Outposts.Values.Where(view => view is { IsPinVisible: true, PinState: PinStateType.Usual } && !IsInSight(PlaceOf(view)))
            .OrderBy(view => MapEventSimulationUtils.SquaredDistance(view.PositionOnGrid, home.Location))
            .Take(state.Config.MaxOutpostIndicatorsCount);
        NodeView[] missions = [.. mapView.Resources.Items.Values, .. mapView.Battles.Items.Values, .. mapView.GoldenChests.Items.Values];
        NodeView[] targets =
        [
            .. freeOutposts,
            .. missions.Where(view => view is { IsPinVisible: true, PinState: not PinStateType.Unavailable }),
            mapView.Castles[home.Id],
        ];
        goals =
        [
            .. targets.Select(view => (view, false)),
            .. mapView.Outposts.Values.Where(view => view.IsClaimPinVisible).Select(view => ((NodeView)view, true)),
        ];
        while (indicators.Count < goals.Count)
            indicators.Add(Views.Make<MapOffScreenNodeIndicator>(container.Transform).Straddle(Anchor.BottomLeft));
        foreach (var (indicator, goal) in indicators.Zip(goals))
            indicator.Show(goal.View, goal.IsClaim);
        OnLateUpdate();
    }

    public void StopRefreshing() => goals = [];

    protected override void OnLateUpdate()
    {
        for (var index = 0; index < indicators.Count; index++)
        {
            var place = index < goals.Count ? PlaceOf(goals[index].View) : Screen.Size / 2;
            indicators[index].IsShown = !IsInSight(place);
            if (indicators[index].IsShown)
                Point(indicators[index], place, goals[index].IsClaim ? PinStateType.Usual : goals[index].View.PinState);
        }
    }

    static bool IsInSight(Vector2 place) => Vector2.Clamp(place, Lowest, Highest) == place;

    static void Point(MapOffScreenNodeIndicator indicator, Vector2 place, PinStateType state)
    {
        var margin = new Vector2(MapOffScreenNodeIndicator.Radius + 20);
        var atEdge = Vector2.Clamp(place, Lowest + margin, Highest - margin);
        var outwards = new Vector2(MathF.Sign(place.X - atEdge.X), MathF.Sign(place.Y - atEdge.Y));
        indicator.SetState(state);
        indicator.Place(atEdge, outwards.Angle - 90);
    }

    Vector2 PlaceOf(NodeView view) => Camera.Main!.ToScreen(view.CanvasPivot);
}
