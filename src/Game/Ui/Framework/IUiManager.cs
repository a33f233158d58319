using System.Diagnostics.CodeAnalysis;

namespace Tumbrix.Ui.Framework;

/// <summary>
/// Makes, opens and closes screens. Each screen has only one instance. Game code normally uses the methods of
/// <c>UiManagerExtensions</c> for this.
/// </summary>
public interface IUiManager
{
    /// <summary>The settings with which the manager was started.</summary>
    UISettings Settings { get; }

    /// <summary>The root of all layers; its box has the size of the screen in canvas units.</summary>
    Canvas MainCanvas { get; }

    /// <summary>The game's camera, because the canvas has none of its own.</summary>
    Camera UICamera { get; }

    /// <summary>Whether any popup is opening or open.</summary>
    bool IsAnyPopupOpened { get; }

    /// <summary>Whether a running transition blocks input.</summary>
    bool IsInputBlocked { get; }

    /// <summary>
    /// Makes the screen if needed and begins to open it before the call returns, unless the call comes from one of the screen's own life
    /// cycle steps. A screen that is already opening or open only gets the properties.
    /// </summary>
    /// <returns>Null when the screen can't be opened, for example because it is closing.</returns>
    T? OpenScreen<T>(ScreenPropertiesBase? properties = null, bool skipTransition = false)
        where T : UIScreenBase;

    /// <summary>
    /// Like <see cref="OpenScreen"/>, but waits until the screen is open. Cancelling the token only ends the wait. If the token is
    /// cancelled already, the screen doesn't open.
    /// </summary>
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

    /// <summary>Finds the screen if it has been made, whether it is open or not.</summary>
    bool TryGetScreen(Type screenType, [NotNullWhen(true)] out UIScreenBase? screen);

    bool TryGetScreen<T>([NotNullWhen(true)] out T? screen)
        where T : UIScreenBase => (screen = TryGetScreen(typeof(T), out var found) ? (T)found : null) is not null;

    /// <summary>Makes every screen that is not loaded on demand, a few each frame.</summary>
    Task PreloadAsync(CancellationToken token);

    void SetGameplayCamera(Camera camera);

    /// <summary>Handlers run in the order in which they were added, before the screen's own method.</summary>
    void AddEventForAllElements(UIElementEvent step, Action<UIScreenBase> handler);

    void RemoveEventForAllElements(UIElementEvent step, Action<UIScreenBase> handler);

    /// <summary>Stops the screen's running transition from blocking input.</summary>
    void RequestUIInteractionUnblock(UIScreenBase requester);
}
