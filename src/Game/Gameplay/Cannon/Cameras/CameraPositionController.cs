/*
 * Picks between the standard and the parallax camera behaviour and passes the menu and level poses
 * on to the chosen one. RefreshActiveBehaviour makes the choice again on each game state change,
 * UI state change and pose request, so it follows the current level. Init has to run before the
 * sizes and positions are read.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.LevelFlow.Tutorials;

namespace Tumbrix.Gameplay.Cannon.Cameras;

/// <summary>Chooses the camera's behaviour, and tells other classes which area is visible.</summary>
public sealed class CameraPositionController : IInitializable
{
    const float LowestSpawnY = 5.85f;
    const float HighestSpawnY = 11.7f;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly TutorialManager tutorialManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly StandardCameraBehaviour standardCameraBehaviour = null!;

    [Inject]
    readonly ParallaxCameraBehaviour? parallaxCameraBehaviour;

    /// <summary>
    /// Null until RefreshActiveBehaviour first runs, which Init sees to through either of its last
    /// two calls.
    /// </summary>
    ACameraBehaviour activeCameraBehaviour = null!;

    /// <summary>The right half of the view, limited to the heights at which balls come in.</summary>
    public Rect PlayAreaBounds { get; private set; }

    /// <summary>The width of the view in a level, in world units.</summary>
    public float TotalWidth { get; private set; }

    public float MenuSize => activeCameraBehaviour.MenuSize;
    public float MenuPositionY => activeCameraBehaviour.MenuPositionY;
    public float GameplaySize => activeCameraBehaviour.GameplaySize;
    public float GameplayPositionY => activeCameraBehaviour.GameplayPositionY;

    public void Init()
    {
        // Added before the behaviours add theirs, so that the active one is already chosen when
        // they react to the same signal.
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<UIStateChanged>().AddListener((_, _) => RefreshActiveBehaviour());
        standardCameraBehaviour.Init();
        parallaxCameraBehaviour?.Init();

        // Measured once, from the standard behaviour, even if the parallax one is active. With a
        // size of 9 and an aspect of 0.5, TotalWidth is 9, the camera's y is 2 and the view's top
        // is 11, so the area spans 0 to 4.5 across and 5.85 to 11 in height.
        var size = standardCameraBehaviour.MenuSize;
        var y = standardCameraBehaviour.MenuPositionY;
        TotalWidth = size * 2 * Screen.Aspect;
        PlayAreaBounds = Rect.Between(new(0, LowestSpawnY), new(TotalWidth / 2, Math.Min(HighestSpawnY, y + size)));

        if (tutorialManager.IsFirstStart)
            SetGameplayState();
        else
            SetMenuState();
    }

    public void SetMenuState() => RefreshActiveBehaviour().SetMenuState();

    public void SetMenuStateAnimated(float delay) => RefreshActiveBehaviour().SetMenuStateAnimated(delay);

    public void SetGameplayState() => RefreshActiveBehaviour().SetGameplayState();

    ACameraBehaviour RefreshActiveBehaviour()
    {
        // Map event levels use the standard behaviour, as does a game without a parallax one.
        var parallax = levelManager.Model?.Parameters.LevelType == LevelType.MapEvent ? null : parallaxCameraBehaviour;
        standardCameraBehaviour.SetActive(parallax == null);
        // Both flags are set on each call, because both behaviours go on listening to signals and
        // the flag tells them whether to move the camera.
        parallaxCameraBehaviour?.SetActive(parallax != null);
        return activeCameraBehaviour = (ACameraBehaviour?)parallax ?? standardCameraBehaviour;
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        RefreshActiveBehaviour();
        if (previous == GameState.Reload && tutorialManager.IsFirstStart)
            SetGameplayState();
    }
}
