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

    /// <summary>Destroys every screen. Properties are not called back any more: the game behind them is going too.</summary>
    public static void Dispose(IUiManager manager) => manager.MainCanvas.Object.Destroy();
}
