using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Performance;

/// <summary>Rates the machine by its frame rate during a level, and applies the settings of a new rating.</summary>
sealed class PerformanceMonitor : IInitializable, ITickable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PhysicsManager physicsManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    readonly FpsCounter fpsCounter = new();
    double lastSwitchRatingTime;
    bool isActive;
    bool skipFrame = true;

    public bool IsReady { get; private set; }
    public PerformanceRating CurrentRating { get; private set; }

    PerformanceMonitorConfig Config => remoteConfigsManager.PerformanceMonitorConfig;

    public void Init() => signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);

    public void Tick()
    {
        if (!isActive)
            return;
        if (skipFrame || !App.IsFocused)
        {
            // The first frame after a return to the window says nothing about the machine.
            skipFrame = !App.IsFocused;
            return;
        }

        IsReady = fpsCounter.IsReady;
        // Only drawn frames are counted, because even a slow machine usually updates the game at full speed.
        fpsCounter.Update(1 / Math.Max(Time.DrawnPerSecond, 1));
        if (IsReady && Time.RealNow - lastSwitchRatingTime >= Config.SwitchRatingsMinCooldown)
            SwitchTo(Rate(fpsCounter.CurrentFps * Time.FrameSeconds));
    }

    PerformanceRating Rate(float share) =>
        share >= Config.HighRatingFpsThreshold ? PerformanceRating.High
        : share >= Config.MediumRatingFpsThreshold ? PerformanceRating.Medium
        : PerformanceRating.Low;

    void SwitchTo(PerformanceRating rating)
    {
        if (rating == CurrentRating)
            return;
        CurrentRating = rating;
        lastSwitchRatingTime = Time.RealNow;
        if (Config.PlayingStatePerformanceSettings?.TryGetValue(rating, out var settings) == true)
            settings.Apply(physicsManager, fxManager);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        isActive = next == GameState.Playing;
        if (!isActive)
            return;
        IsReady = false;
        fpsCounter.Reset();
    }
}
