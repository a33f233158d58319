/*
 * Opens, closes and looks up screens by type, reusing a screen as long as its cycle is in the
 * frame's list. Opening goes through FindOrMake, which searches that list and builds the screen
 * from its entry's template if nothing is found, and then passes an OpenRequest to the cycle.
 * Closing and lookup only search, so they never build a screen. A type without an entry or a build
 * that throws is logged and ends as a failed request.
 */
using System.Diagnostics.CodeAnalysis;

namespace Tumbrix.Ui.Framework;

/// <summary>
/// Finds and makes screens by their type. A <see cref="ScreenCycle"/> opens and closes each screen, and the <see cref="UIFrame"/> places
/// them.
/// </summary>
sealed class UiManager : IUiManager
{
    /// <summary>
    /// With 20 screens to preload, the batches are 8, 8 and 4, with a frame's wait before each.
    /// </summary>
    const int PreloadsPerFrame = 8;

    readonly IUIElementFactory factory;
    readonly UIFrame frame;
    readonly Dictionary<Type, (ScreenLayerInfo Layer, ScreenInfo Info)> entries;

    public UiManager(UISettings settings, Camera camera, IUIElementFactory factory)
    {
        Settings = settings;
        this.factory = factory;
        UICamera = camera;
        frame = UIFrame.Make(settings);
        // A type may stand in the settings only once, since ToDictionary throws on a duplicate
        // key.
        entries = settings
            .ScreenLayers.SelectMany(layer => layer.Screens, (layer, info) => (layer, info))
            .ToDictionary(entry => entry.info.Type);
    }

    public UISettings Settings { get; }
    public Canvas MainCanvas => frame.Canvas;
    public Camera UICamera { get; private set; }
    public bool IsAnyPopupOpened => frame.Cycles.Exists(cycle => cycle.Screen is { IsVisible: true, ScreenType: ScreenType.Popup });
    public bool IsInputBlocked => frame.IsInputBlocked;

    public T? OpenScreen<T>(ScreenPropertiesBase? properties, bool skipTransition)
        where T : UIScreenBase
    {
        var request = new OpenRequest(properties, skipTransition);
        var screen = Open(typeof(T), request);
        // A screen can exist although this opening failed, so the request decides about null, not
        // the screen.
        return request.HasFailed ? null : (T?)screen;
    }

    public Task<UIScreenBase?> OpenScreenAsync(
        Type screenType,
        CancellationToken token,
        ScreenPropertiesBase? properties,
        bool skipTransition
    )
    {
        var request = new OpenRequest(properties, skipTransition);
        // The task is taken before the opening, which can already fail inside the call. A token
        // that is cancelled by then fails the request without building the screen.
        var task = request.AsTask(token);
        if (token.IsCancellationRequested)
            request.Fail();
        else
            Open(screenType, request);
        return task;
    }

    /// <summary>
    /// Does nothing for a type whose screen hasn't been made.
    /// </summary>
    public void CloseScreen(Type screenType, bool skipTransition) => Find(screenType)?.Close(skipTransition);

    public bool TryGetScreen(Type screenType, [NotNullWhen(true)] out UIScreenBase? screen) =>
        (screen = Find(screenType)?.Screen) is not null;

    public async Task PreloadAsync(CancellationToken token)
    {
        foreach (var batch in Settings.Screens.Where(info => !info.LoadOnDemand).Chunk(PreloadsPerFrame))
        {
            await Wait.Frame.AsTask(token);
            // Screens that were opened in the meantime are found, not built again, and a failed
            // build doesn't stop the rest.
            foreach (var info in batch)
                FindOrMake(info.Type);
        }
    }

    public void SetGameplayCamera(Camera camera) => UICamera = camera;

    public void AddEventForAllElements(UIElementEvent step, Action<UIScreenBase> handler) => frame.Handlers[(int)step] += handler;

    public void RemoveEventForAllElements(UIElementEvent step, Action<UIScreenBase> handler) => frame.Handlers[(int)step] -= handler;

    public void RequestUIInteractionUnblock(UIScreenBase requester) => requester.Cycle?.Unblock();

    UIScreenBase? Open(Type type, OpenRequest request)
    {
        var cycle = FindOrMake(type);
        if (cycle is null)
            request.Fail();
        else
            cycle.Open(request);
        return cycle?.Screen;
    }

    ScreenCycle? Find(Type type)
    {
        foreach (var cycle in frame.Cycles)
        {
            if (cycle.Info.Type == type)
                return cycle;
        }
        return null;
    }

    ScreenCycle? FindOrMake(Type type)
    {
        if (Find(type) is { } known)
            return known;
        // Disposing destroys the canvas object and the frame with it. Checking this first keeps a
        // late preload or opening from building into destroyed layers.
        if (!frame.IsAlive() || Copy(type) is not { } screen)
            return null;
        screen.Object.IsActive = false;
        var cycle = screen.Cycle = new ScreenCycle(screen, entries[type].Info, entries[type].Layer, frame);
        // The cycle is listed before Create runs, so code called from there that asks for this
        // type finds it and doesn't build a second screen.
        frame.BringForward(cycle);
        cycle.Create();
        return cycle;
    }

    UIScreenBase? Copy(Type type)
    {
        if (!entries.TryGetValue(type, out var entry))
        {
            Log.Error($"[UIFrame] {type.Name} is in no layer: give it an [OnLayer].");
            return null;
        }
        try
        {
            return (UIScreenBase)factory.CreateInstance(entry.Info.Template, frame.HomeOf(entry.Layer));
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"[UIFrame] Building {type.Name}");
            return null;
        }
    }
}
