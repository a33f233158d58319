using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;

namespace Tumbrix.Meta.MapEvent.Screens.Indicators;

/// <summary>Arrows along the screen's edge that point to map nodes out of sight.</summary>
sealed class MapOffScreenNodePanel : View
{
    const float Spacing = 104;
    const int MostStepsAside = 4;

    Element container = null!;

    readonly List<MapOffScreenNodeIndicator> indicators = [];
    List<(NodeView View, bool IsClaim)> goals = [];
    float slotsReach;

    public IEnumerable<MapOffScreenNodeIndicator> Shown => indicators.Where(indicator => indicator.IsShown);

    static Vector2 Lowest => new(0, MapPanel.CoveredBelow);
    static Vector2 Highest => Screen.Size - new Vector2(0, MapPanel.CoveredAbove);

    protected override Element Sketch() => Stack(container = Stack().Cover());

    /// <param name="slotsWidth">The width of the march slots, which cover the middle of the lower edge.</param>
    public void Refresh(MapEventSimulationState state, MapEventView mapView, float slotsWidth)
    {
        slotsReach = slotsWidth / 2;
        var home = state.LocalPlayerCastle!;
        var freeOutposts = mapView
            .Outposts.Values.Where(view => view is { IsPinVisible: true, PinState: PinStateType.Usual } && !IsInSight(PlaceOf(view)))
            .OrderBy(view => MapEventSimulationUtils.SquaredDistance(view.PositionOnGrid, home.Location))
            .Take(state.Config.MaxOutpostIndicatorsCount);
        NodeView[] missions = [.. mapView.Resources.Items.Values, .. mapView.Battles.Items.Values, .. mapView.GoldenChests.Items.Values];
        // The order matters: where there is too little room for all arrows, the first ones keep their places.
        goals =
        [
            (mapView.Castles[home.Id], false),
            .. mapView.Outposts.Values.Where(view => view.IsClaimPinVisible).Select(view => ((NodeView)view, true)),
            .. missions
                .Where(view => view is { IsPinVisible: true, PinState: not PinStateType.Unavailable })
                .Concat(freeOutposts)
                .Select(view => (view, false)),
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
            indicators[index].IsShown = index < goals.Count && TryPoint(index);
        // LookBeneath checks every tappable part of the map, so it is called for only one arrow in each frame.
        if (indicators is [_, ..] && indicators[Time.Frame % indicators.Count] is { IsShown: true } arrow)
            arrow.LookBeneath();
    }

    bool IsInSight(Vector2 place) =>
        Vector2.Clamp(place, new(0, MapPanel.CoveredByTabs), Highest) == place
        && (place.Y >= Lowest.Y || MathF.Abs(place.X - Screen.Width / 2f) > slotsReach);

    /// <summary>A node that is in sight needs no arrow.</summary>
    bool IsAnyPartInSight(NodeView view) =>
        IsInSight(PlaceOf(view)) || IsInSight(Camera.Main!.ToScreen(view.PositionWorld)) || IsInSight(Camera.Main.ToScreen(view.PinTop));

    static Vector2 AtEdge(Vector2 place)
    {
        var margin = new Vector2(MapOffScreenNodeIndicator.Radius + 20);
        return Vector2.Clamp(place, Lowest + margin, Highest - margin);
    }

    /// <summary>
    /// Places an arrow at the edge, or beside an arrow of another kind. Returns false if the arrow is not needed or there is no room.
    /// </summary>
    bool TryPoint(int index)
    {
        var (indicator, place) = (indicators[index], PlaceOf(goals[index].View));
        if (IsAnyPartInSight(goals[index].View))
            return false;
        var wanted = AtEdge(place);
        var outwards = new Vector2(MathF.Sign(place.X - wanted.X), MathF.Sign(place.Y - wanted.Y));
        var along = outwards.Y == 0 ? Vector2.UnitY : Vector2.UnitX;
        indicator.SetState(goals[index].IsClaim ? PinStateType.Usual : goals[index].View.PinState);
        for (var turn = 0; turn <= 2 * MostStepsAside; turn++)
        {
            var spot = AtEdge(wanted + along * Spacing * ((turn + 1) / 2) * (turn % 2 == 0 ? -1 : 1));
            if (EarlierAt(spot, index) is not { } other)
            {
                indicator.Place(spot, outwards.Angle - 90);
                return true;
            }
            if (other.LooksLike(indicator))
                break;
        }
        return false;
    }

    MapOffScreenNodeIndicator? EarlierAt(Vector2 spot, int index)
    {
        for (var earlier = 0; earlier < index; earlier++)
            if (indicators[earlier].IsShown && Vector2.Distance(indicators[earlier].Position, spot) < Spacing - 1)
                return indicators[earlier];
        return null;
    }

    Vector2 PlaceOf(NodeView view) => Camera.Main!.ToScreen(view.CanvasPivot);
}
