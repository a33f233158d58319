namespace Tumbrix.Ui.Shared;

/// <summary>Opens and closes the game's screens and checks their state, as in <c>ui.Open&lt;StorePanel&gt;()</c>.</summary>
public static class UiManagerExtensions
{
    // The types of the screens that are opening, with one entry for each call.
    static readonly List<Type> pendingOpens = [];

    static UiManagerExtensions() =>
        App.OnReset += () =>
        {
            pendingOpens.Clear();
            OpenDropped = null;
        };

    /// <summary>Raised when a screen is asked to open while it is closing. The screen gets the new properties, but still closes.</summary>
    internal static event Action<UIScreenBase>? OpenDropped;

    public static bool IsAnyOpenPending => pendingOpens.Count > 0;

    extension(IUiManager ui)
    {
        /// <summary>Opens a screen, unless the screen is just closing. The opening counts as pending until the screen is open.</summary>
        public async Task<T?> Open<T>(ScreenPropertiesBase? properties = null, bool skipTransition = false)
            where T : UIScreenBase => (T?)await ui.Open(typeof(T), properties, skipTransition);

        public async Task<UIScreenBase?> Open(Type screenType, ScreenPropertiesBase? properties = null, bool skipTransition = false)
        {
            if (TryDropOpen(ui, screenType, properties) is { } closing)
                return closing;
            pendingOpens.Add(screenType);
            try
            {
                return await ui.OpenScreenAsync(screenType, CancellationRoot.Token, properties, skipTransition);
            }
            finally
            {
                pendingOpens.Remove(screenType);
            }
        }

        /// <summary>Opens a screen for callers that need the instance at once. The opening never counts as pending.</summary>
        public T? OpenSync<T>(ScreenPropertiesBase? properties = null, bool skipTransition = false)
            where T : UIScreenBase => (T?)TryDropOpen(ui, typeof(T), properties) ?? ui.OpenScreen<T>(properties, skipTransition);

        /// <summary>Does nothing unless the screen is visible.</summary>
        public void Close<T>(bool skipTransition = false)
            where T : UIScreenBase => ui.CloseScreen<T>(skipTransition);

        public T? GetScreen<T>()
            where T : UIScreenBase => ui.TryGetScreen<T>(out var screen) ? screen : null;

        /// <inheritdoc cref="UIScreenBase.IsVisible"/>
        public bool IsVisible<T>()
            where T : UIScreenBase => ui.IsVisible(typeof(T));

        internal bool IsVisible(Type screenType) => ui.TryGetScreen(screenType, out var screen) && screen.IsVisible;

        /// <summary>Whether the screen is open or closing.</summary>
        public bool IsShown<T>()
            where T : UIScreenBase => ui.IsShown(typeof(T));

        internal bool IsShown(Type screenType) => ui.TryGetScreen(screenType, out var screen) && screen.IsShown;

        public bool IsOpenPending<T>()
            where T : UIScreenBase => ui.IsOpenPending(typeof(T));

        internal bool IsOpenPending(Type screenType) => pendingOpens.Contains(screenType);

        internal bool IsAnyScreenVisibleOrOpenPending(UISettings settings, string layerName) =>
            settings
                .ScreenLayers.Where(layer => layer.Name == layerName)
                .SelectMany(layer => layer.Screens)
                .Any(info => ui.IsOpenPending(info.Type) || ui.IsVisible(info.Type));
    }

    static UIScreenBase? TryDropOpen(IUiManager ui, Type screenType, ScreenPropertiesBase? properties)
    {
        if (!ui.TryGetScreen(screenType, out var screen) || screen.ElementState != UIElementState.Closing)
            return null;
        if (properties is not null && screen.TryAssignProperties(properties))
            screen.CurrentProperties = properties;
        else if (properties is not null)
            Log.Error($"Properties passed have wrong type! ({properties.GetType()} is not valid for {screenType})");
        Guard.Raise(OpenDropped, screen);
        return screen;
    }
}
