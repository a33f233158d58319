using System.Diagnostics.CodeAnalysis;

namespace Tumbrix.Ui.Framework;

/// <summary>Makes, layers, opens and closes screens, one instance of each. Game code opens and closes through <c>UiManagerExtensions</c>.</summary>
public interface IUiManager
{
    /// <summary>The settings with which the manager was started.</summary>
    UISettings Settings { get; }

    /// <summary>The root of all layers; its box has the size of the screen in canvas units.</summary>
    Canvas MainCanvas { get; }

    /// <summary>The canvas has no camera of its own: this is the game's.</summary>
    Camera UICamera { get; }

    /// <summary>Whether any popup is opening or open.</summary>
    bool IsAnyPopupOpened { get; }

    /// <summary>Whether a running transition keeps presses from the screens.</summary>
    bool IsInputBlocked { get; }

    /// <summary>
    /// Makes the screen if needed, and starts to open it before the call returns. A screen that is already opening or open only gets the
    /// properties.
    /// </summary>
    /// <returns>Null when the screen is closing, is not registered or can't be built.</returns>
    T? OpenScreen<T>(ScreenPropertiesBase? properties = null, bool skipTransition = false)
        where T : UIScreenBase;

    /// <summary>Starts like <see cref="OpenScreen"/> and ends when the screen has opened, or with null. The token ends only the wait.</summary>
    Task<UIScreenBase?> OpenScreenAsync(
        Type screenType,
        CancellationToken token,
        ScreenPropertiesBase? properties = null,
        bool skipTransition = false
    );

    async Task<T?> OpenScreenAsync<T>(CancellationToken token, ScreenPropertiesBase? properties = null, bool skipTransition = false)
        where T : UIScreenBase => (T?)await OpenScreenAsync(typeof(T), token, properties, skipTransition);

    /// <summary>If the screen is still opening, its transition is cut short first. Does nothing if the screen is not visible.</summary>
    void CloseScreen(Type screenType, bool skipTransition = false);

    void CloseScreen<T>(bool skipTransition = false)
        where T : UIScreenBase => CloseScreen(typeof(T), skipTransition);

    /// <summary>The instance, open or not, if it has been made.</summary>
    bool TryGetScreen(Type screenType, [NotNullWhen(true)] out UIScreenBase? screen);

    bool TryGetScreen<T>([NotNullWhen(true)] out T? screen)
        where T : UIScreenBase => (screen = TryGetScreen(typeof(T), out var found) ? (T)found : null) is not null;

    /// <summary>Makes every screen that is not loaded on demand, a few each frame.</summary>
    Task PreloadAsync(CancellationToken token);

    void SetGameplayCamera(Camera camera);

    /// <summary>Handlers run in the order in which they were added, before the element's own hook.</summary>
    void AddEventForAllElements(UIElementEvent step, Action<UIScreenBase> handler);

    void RemoveEventForAllElements(UIElementEvent step, Action<UIScreenBase> handler);

    /// <summary>Lets presses through although this screen's transition is still running.</summary>
    void RequestUIInteractionUnblock(UIScreenBase requester);
}
