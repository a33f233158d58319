/*
 * Zooms and moves the camera to a menu pose taken from the parallax config, at once or as a glide.
 * It acts only while CameraPositionController has marked it active.
 */
namespace Tumbrix.Gameplay.Cannon.Cameras;

/// <summary>Brings the camera closer to the cannon in the menu.</summary>
sealed class ParallaxCameraBehaviour : ACameraBehaviour
{
    /// <summary>
    /// Without extra delay the zoom runs from 0 to 1.4 seconds and the move from 0.3 to 1, so the
    /// zoom ends last.
    /// </summary>
    static readonly Transition MenuTransitionZoom = new(Delay: 0, Duration: 1.4f, Ease.InOutCubic);
    static readonly Transition MenuTransitionPosition = new(Delay: 0.3f, Duration: 0.7f, Ease.InOutFlash);

    public override float MenuSize => RemoteConfigsManager.ParallaxEnvironmentConfig.MenuCameraSize;

    /// <summary>
    /// Puts world height 0 the configured number of pixels above the screen's bottom edge. With a
    /// size of 5, 480 pixels and a screen height of 1920, that is 5 - 0.25 * 10 = 2.5.
    /// </summary>
    public override float MenuPositionY =>
        MenuSize - RemoteConfigsManager.ParallaxEnvironmentConfig.MenuPixelsFromBottom / Screen.Height * MenuSize * 2;

    /// <inheritdoc cref="StandardCameraBehaviour.Init"/>
    public void Init() => SignalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);

    public override void SetMenuState()
    {
        if (IsActive)
            SetPose(MenuPositionY, MenuSize);
    }

    public override void SetMenuStateAnimated(float delay)
    {
        if (!IsActive)
            return;
        // Comes first so that the zoom starts from the size at which an earlier glide stopped.
        StopMoving();
        var zoom = MenuTransitionZoom;
        var move = MenuTransitionPosition;
        Glide = Tween
            .Sequence()
            .Insert(delay + zoom.Delay, Tween.Value(Camera.Size, MenuSize, zoom.Duration, size => Camera.Size = size).Ease(zoom.Ease))
            .Insert(delay + move.Delay, Camera.Transform.MoveYTo(MenuPositionY, move.Duration).Ease(move.Ease))
            .Tag(Camera.Transform)
            .OnRealTime();
    }

    void OnUIStateChanged(UIState? previous, UIState current)
    {
        if (previous is GameplayUIState && current is MenuUIState)
            SetMenuStateAnimated(0);
    }

    readonly record struct Transition(float Delay, float Duration, Ease Ease);
}
