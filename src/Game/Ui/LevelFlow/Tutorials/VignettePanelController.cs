using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Shows the vignette behind the menu, except before the very first level.</summary>
public sealed class VignettePanelController : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly TutorialManager tutorialManager = null!;

    Type Variant =>
        remoteConfigsManager.ParallaxEnvironmentConfig.IsEnabled
            ? typeof(VignetteBackgroundPanelParallax)
            : typeof(VignetteBackgroundPanel);

    UIScreenBase? Vignette => uiManager.TryGetScreen(Variant, out var screen) ? screen : null;

    public void Init()
    {
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    /// <summary>Hides or shows the vignette without closing or opening it.</summary>
    public void SetActiveImmediately(bool isOn) => Vignette?.Object.IsActive = isOn && Vignette.IsVisible;

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is not MenuUIState || tutorialManager.IsFirstStart)
            return;
        // While the vignette still fades out, opening it would be ignored.
        if (Vignette is { ElementState: UIElementState.Closing } fading)
            fading.Transition?.Abort();
        uiManager.Open(Variant).Forget();
        SetActiveImmediately(true);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (previous is GameState.Waiting or GameState.LevelComplete)
            uiManager.CloseScreen(Variant, skipTransition: false);
    }
}
