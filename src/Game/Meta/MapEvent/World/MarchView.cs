/*
 * Moves a marker along a straight route according to the clock. SetPositions fixes the route and
 * SetTimeProgress the schedule; OnUpdate then derives everything from Progress, so no position is
 * accumulated between frames. The object itself stays at the start, while the marker and both
 * route pieces move as its children.
 */
namespace Tumbrix.Meta.MapEvent.World;

/// <summary>A little cannon on its way from a castle to a node, with the route that it has covered and the route ahead.</summary>
sealed class MarchView : Component
{
    const float FinishedPartAlpha = 0.35f;
    const float RouteWidth = 0.6f;

    [Inject]
    readonly TimeManager timeManager = null!;

    Image finished = null!;
    Image unfinished = null!;
    Image cannon = null!;
    Image ring = null!;
    Image avatar = null!;
    Vector2 way;
    DateTime arrival;
    TimeSpan marchDuration;

    public Transform Locomotive { get; private set; } = null!;

    /// <summary>The point on the ground that the march has reached.</summary>
    public Vector3 PositionWorld => Vector3.Lerp(Transform.Position, Target, Progress);

    Vector3 Target { get; set; }
    /// <summary>
    /// With a duration of 10 minutes and 4 left, this gives 0.6. The clamp holds a late march at
    /// its target, and a zero duration counts as arrived instead of being divided by.
    /// </summary>
    float Progress => marchDuration > TimeSpan.Zero ? Mathf.Clamp01(1 - (float)((arrival - timeManager.DateTime) / marchDuration)) : 1;

    public void SetOwnerData(MapOwner owner)
    {
        unfinished.Color = ring.Color = owner.Color;
        finished.Color = owner.Color with { A = FinishedPartAlpha };
        avatar.Sprite = Sprite.Named(owner.Avatar);
    }

    public void SetPositions(Vector3 start, Vector3 end, MapGround ground)
    {
        Transform.Position = start;
        Target = end;
        // The pictures are laid out along this vector from ground.Seen, while PositionWorld
        // interpolates between the real ground points.
        way = ground.Seen(end - start);
        finished.Transform.LocalAngle = unfinished.Transform.LocalAngle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        cannon.FlipX = way.X < 0;
    }

    public void SetTimeProgress(DateTime arrivesAt, TimeSpan duration)
    {
        arrival = arrivesAt;
        marchDuration = duration;
        // Applies the new schedule at once instead of at the next frame.
        OnUpdate();
    }

    public void Zoom(MapZoom zoom) => Locomotive.LocalScale = new(zoom.SmallScale);

    protected override void OnCreate()
    {
        // Both pieces are placed at the marker. Pivot 1 makes the covered piece end there and
        // pivot 0 makes the other begin there, so at progress 0.6 they take 0.6 and 0.4 of the
        // length and meet under the cannon.
        finished = AddRoute(pivot: 1);
        unfinished = AddRoute(pivot: 0);
        var marker = Object.Group("Locomotive", MapLayers.Marchers);
        Locomotive = marker.Transform;
        cannon = marker.Picture("map/marcher", y: 0.6f, scale: 1.6f);
        ring = marker.Picture("map/dot", y: 2.1f);
        ring.Area = new(1.5f);
        avatar = marker.Picture("map/dot", y: 2.1f);
        avatar.Area = new(1.05f);
    }

    protected override void OnUpdate()
    {
        var progress = Progress;
        var length = way.Length();
        Locomotive.LocalPosition = finished.Transform.LocalPosition = unfinished.Transform.LocalPosition = new(way * progress, 0);
        finished.Area = new(length * progress, RouteWidth);
        unfinished.Area = new(length * (1 - progress), RouteWidth);
        // The offset runs through one whole tile per second, so the pattern wraps without a jump.
        finished.TileOffset = unfinished.TileOffset = new(-(float)(Time.RealNow % 1), 0);
    }

    Image AddRoute(float pivot)
    {
        var route = Object.Picture("map/route");
        route.Mode = ImageMode.Tiled;
        route.Order = MapLayers.Routes;
        route.Pivot = new(pivot, 0.5f);
        return route;
    }
}
