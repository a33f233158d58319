namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>
/// Makes a nested popup a child of the screen to which it belongs. When that screen closes, the popup closes too and returns to its own
/// layer.
/// </summary>
public sealed class NestedScreenTracker : IInitializable, IDisposable
{
    [Inject]
    readonly IUiManager uiManager = null!;

    // The nested popups that have not closed yet, in the order of opening, and the layer to which each one returns.
    readonly OrderedDictionary<UIScreenBase, Transform> layerByScreen = [];
    readonly Subscriptions subscriptions = new();

    public void Init()
    {
        subscriptions.Add(uiManager, UIElementEvent.Opening, OnScreenOpening);
        subscriptions.Add(uiManager, UIElementEvent.Closing, OnScreenClosing);
        subscriptions.Add(uiManager, UIElementEvent.Closed, OnScreenClosed);
        subscriptions.Add(uiManager, UIElementEvent.Destroyed, screen => layerByScreen.Remove(screen));
    }

    public void Dispose() => subscriptions.Clear();

    public void CloseAllNestedScreens() => CloseNested(_ => true);

    static void Move(UIScreenBase screen, Transform parent, int siblingIndex)
    {
        screen.Cover().Transform.SetParent(parent);
        screen.Transform.SiblingIndex = siblingIndex;
    }

    static Transform TopmostOpenScreen(Transform layer, UIScreenBase except) =>
        layer.Children.LastOrDefault(child => child != except.Transform && child.Object.Get<UIScreenBase>() is { IsVisible: true })
        ?? layer;

    void OnScreenOpening(UIScreenBase screen)
    {
        if (screen is IGameScreen { IsNested: true } nested)
            Nest(screen, nested.ParentScreen);
        else if (screen is IGameScreen { OpenedWithProperties: true })
            CloseNestedOfLayer(screen.Transform.Parent);
    }

    void OnScreenClosing(UIScreenBase screen)
    {
        if (!layerByScreen.ContainsKey(screen))
            CloseNestedOfLayer(screen.Transform.Parent);
    }

    void OnScreenClosed(UIScreenBase screen)
    {
        if (layerByScreen.Remove(screen, out var layer))
            Move(screen, layer, siblingIndex: 0);
        (screen as IGameScreen)?.ResetOpenState();

        // Nested popups may still be inside the closed screen, where they would stay open but invisible.
        CloseNested(nested => nested.Transform.IsBelow(screen.Transform), skipTransition: true);
    }

    void Nest(UIScreenBase screen, UIScreenBase? owner)
    {
        if (screen.ScreenType != ScreenType.Popup)
        {
            screen.Transform.SiblingIndex = int.MaxValue;
            return;
        }
        var layer = layerByScreen[screen] = screen.Transform.Parent!;
        Move(screen, owner is { IsVisible: true } ? owner.Transform : TopmostOpenScreen(layer, except: screen), int.MaxValue);
    }

    void CloseNestedOfLayer(Transform? layer) => CloseNested(nested => layerByScreen[nested] == layer);

    void CloseNested(Func<UIScreenBase, bool> isMeant, bool skipTransition = false)
    {
        foreach (var (screen, layer) in layerByScreen.Where(entry => isMeant(entry.Key)).ToList())
        {
            if (!screen.IsAlive())
                continue;
            Move(screen, layer, siblingIndex: 0);
            uiManager.CloseScreen(screen.GetType(), skipTransition);
            uiManager.RequestUIInteractionUnblock(screen);
        }
    }
}
