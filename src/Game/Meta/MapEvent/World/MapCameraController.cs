using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Borrows the game's camera for the map. A drag moves the camera with inertia, and the wheel zooms.</summary>
public sealed class MapCameraController : Component
{
    const float PixelsPerInch = 420;

    // The smaller this is, the faster the zoom follows the wheel.
    const float WheelSeconds = 0.07f;
    const float MinCameraNodeDistanceToInvokeCallback = 1;
    const float DoubleTapReach = 30;

    [Inject]
    readonly Camera camera = null!;

    [Inject]
    readonly MapCameraSettings mapCameraSettings = null!;

    MapEventView? currentMapView;
    (Vector3 Position, Quaternion Rotation, float Size) menuPose;
    Glide? glide;
    Vector3 lookAt;
    Vector3 velocity;
    Vector3 deceleration;
    Vector2? dragStart;
    Vector2 previousPointer;
    float zoom;
    float? wheelZoom;

    /// <summary>Whether the player is turning the wheel. The zoom may still settle afterwards.</summary>
    public bool IsZooming { get; private set; }

    /// <summary>Whether the current gesture may still end in a tap.</summary>
    internal bool IsAllowedToClickByCamera { get; private set; } = true;

    /// <summary>While this is true, the player can neither drag nor zoom the map.</summary>
    internal bool IsHeld { get; set; }

    public float ZoomCurrent
    {
        get => zoom;
        set
        {
            zoom = Math.Clamp(value, Settings.ZoomMin, Settings.ZoomMax);
            currentMapView?.Zoom(MapZoom.At(zoom, Settings));
        }
    }

    MapCameraSettings Settings => mapCameraSettings;

    /// <summary>Whether the pointer is still close to where it was when the camera's glide began.</summary>
    bool IsWhereGlideBegan => glide is { } way && Vector2.Distance(Input.Position, way.AskedFrom) <= DoubleTapReach;

    /// <summary>Points the camera at the map. The first zoom comes from the settings, and later the last zoom is used again.</summary>
    internal void Enable(MapEventView mapView)
    {
        currentMapView = mapView;
        menuPose = (camera.Transform.Position, camera.Transform.Rotation, camera.Size);
        IsEnabled = true;
        ZoomCurrent = zoom > 0 ? zoom : Settings.ZoomStart;
        Aim();
    }

    internal void Disable()
    {
        camera.Transform.Position = menuPose.Position;
        camera.Transform.Rotation = menuPose.Rotation;
        camera.Size = menuPose.Size;
        currentMapView = null;
        IsEnabled = IsZooming = false;
        glide = null;
        wheelZoom = null;
        velocity = default;
        EndDrag();
    }

    /// <summary>Glides to a place, or jumps if the duration is 0. A drag or the wheel ends the glide and drops its callback.</summary>
    public void MoveToPosition(Vector3 mapPositionWorld, float duration, Action? callback = null)
    {
        velocity = default;
        glide = duration > 0 ? new(mapPositionWorld, duration, callback, Input.Position, Time.RealNow) : null;
        if (glide is not null)
            return;
        lookAt = mapPositionWorld;
        Aim();
        callback?.Invoke();
    }

    internal Vector3 ScreenPositionToMapPoint(Vector2 screenPosition)
    {
        var (origin, direction) = camera.Ray(screenPosition);
        return (origin - direction * origin.Y / direction.Y) with { Y = 0 };
    }

    protected override void OnCreate() => IsEnabled = false;

    protected override void OnLateUpdate()
    {
        if (currentMapView is null)
            return;
        Zoom();
        Drag();
        if (glide is null)
            lookAt += velocity * Time.RealDelta;
        // A panel on the map must not slide away under the finger that presses it.
        else if (!Input.IsHeld || !Input.IsOverInterface)
            GlideOn(glide);
        Aim();
    }

    void Zoom()
    {
        if (IsHeld)
            wheelZoom = null;
        else if (Input.Notches != 0)
            TurnWheel(Input.Notches);
        else if (Input.Pinch != 0)
            ZoomCurrent -= Input.Pinch / PixelsPerInch * Settings.ZoomInchesDeltaFactor;
        IsZooming = !IsHeld && Input.Pinch != 0;
        if (wheelZoom is { } target)
            FollowWheel(target);
    }

    void TurnWheel(float notches)
    {
        glide = null;
        velocity = default;
        var notch = MathF.Pow(Settings.ZoomMax / Settings.ZoomMin, 1 / Settings.ZoomNotches);
        wheelZoom = Math.Clamp((wheelZoom ?? zoom) * MathF.Pow(notch, -notches), Settings.ZoomMin, Settings.ZoomMax);
    }

    /// <summary>Zooms in or out at the pointer.</summary>
    void FollowWheel(float target)
    {
        var under = ScreenPositionToMapPoint(Input.Position);
        var left = MathF.Log(target / zoom) * MathF.Exp(-Time.RealDelta / WheelSeconds);
        var isThere = MathF.Abs(left) < 0.002f;
        ZoomCurrent = isThere ? target : target / MathF.Exp(left);
        if (isThere)
            wheelZoom = null;
        Aim();
        lookAt += under - ScreenPositionToMapPoint(Input.Position);
        Aim();
    }

    void Drag()
    {
        // The second tap of a double tap must not hit what has glided under the pointer. If the pointer then moves away, a drag begins.
        if (
            Input.WentDown
            && IsWhereGlideBegan
            && (glide!.Callback is not null || Time.RealNow - glide.ChangedAt <= Motions.ReactionSeconds)
        )
            IsAllowedToClickByCamera = false;
        bool begins = IsAllowedToClickByCamera ? Input.WentDown : Input.IsHeld && dragStart is null && !IsWhereGlideBegan;
        if (begins && !IsHeld && !Input.IsOverInterface && !UiManagerExtensions.IsAnyOpenPending)
            dragStart = previousPointer = Input.Position;
        if (!Input.IsHeld || IsHeld)
            EndDrag();

        if (dragStart is { } start)
        {
            // The map follows the finger.
            glide = null;
            velocity =
                (ScreenPositionToMapPoint(previousPointer) - ScreenPositionToMapPoint(Input.Position))
                / Time.RealDelta
                * Settings.DragFactor;
            previousPointer = Input.Position;
            IsAllowedToClickByCamera &= Vector2.Distance(start, Input.Position) <= Settings.DragThresholdPixels;
        }
        else if (glide is null)
            velocity = Motion.Damp(velocity, Vector3.Zero, ref deceleration, Settings.Innertia, delta: Time.RealDelta);
    }

    void EndDrag()
    {
        dragStart = null;
        IsAllowedToClickByCamera = true;
    }

    void GlideOn(Glide way)
    {
        // The camera can't leave its limits, so it would never reach a target outside them. The limits change with the zoom.
        var target = Clamped(way.Target);
        lookAt = Motion.Damp(lookAt, target, ref velocity, way.Seconds, delta: Time.RealDelta);
        // The callback waits until the finger is up, because a drag could still cancel it.
        if (way.Callback is null || Input.IsHeld || Vector3.Distance(lookAt, target) >= MinCameraNodeDistanceToInvokeCallback)
            return;
        glide = way with { Callback = null, ChangedAt = Time.RealNow };
        way.Callback();
    }

    /// <summary>Places the game's camera. This is repeated every frame, because the menu's own animations move the same camera.</summary>
    void Aim()
    {
        if (currentMapView is null)
            return;
        lookAt = Clamped(lookAt);
        camera.Size = zoom;
        camera.Transform.Angles = Settings.Rotation;
        camera.Transform.Position = lookAt - camera.Transform.Forward * Settings.Distance;
    }

    /// <summary>Limits a point to where the camera may look. From afar, the camera stays nearer to the island's middle.</summary>
    Vector3 Clamped(Vector3 point)
    {
        var reach = new Vector3(1, 0, 1) * (currentMapView?.Reach ?? 0) * (1 - MathF.Pow(MapZoom.At(zoom, Settings).Distance, 2));
        var middle = currentMapView?.Middle ?? MapGround.Origin;
        return Vector3.Clamp(point, middle - reach, middle + reach);
    }

    /// <param name="ChangedAt">The time when the glide began, or when its callback ran.</param>
    sealed record Glide(Vector3 Target, float Seconds, Action? Callback, Vector2 AskedFrom, double ChangedAt);
}
