namespace Tumbrix.Ui.Framework;

/// <summary>Starts and ends the screen framework.</summary>
public static class UiFrameworkBootstrapper
{
    public static IUiManager Initialize(UISettings uiSettings, Camera camera, IUIElementFactory factory, bool autoPreload)
    {
        var manager = new UiManager(uiSettings, camera, factory);
        if (autoPreload)
            manager.PreloadAsync(App.Token).Forget();
        return manager;
    }

    /// <summary>Destroys every screen. Their <c>OnClosed</c> callbacks are not called, because the game is ending.</summary>
    public static void Dispose(IUiManager manager) => manager.MainCanvas.Object.Destroy();
}
