/*
 * Builds the screen manager from the game's settings and the container's services, and then a
 * preloader for it. MakePreloader takes the manager from the container, so it must have been bound
 * there first.
 */
namespace Tumbrix.Ui.Shared;

/// <summary>Starts the screen framework. The services that it uses must be bound already.</summary>
static class UiSetup
{
    public static IUiManager StartFramework()
    {
        var container = ProjectContext.Container;
        var settings = StartupScreens.CreateRuntimeSettings(UISettings.OfGame());
        var factory = container.Get<DiUIElementFactory>();
        // Nothing is preloaded here, because UiPreloader does that as a step of its own.
        var uiManager = UiFrameworkBootstrapper.Initialize(settings, container.Get<Camera>("UICamera"), factory, autoPreload: false);
        uiManager.SetGameplayCamera(container.Get<Camera>());
        return uiManager;
    }

    public static UiPreloader MakePreloader()
    {
        var uiManager = ProjectContext.Container.Get<IUiManager>();
        return new UiPreloader(uiManager, uiManager.Settings);
    }
}
