/*
 * Tracks the open popups that have a dark background and, after screen events, looks at the last
 * one to decide where the counters belong. If that popup needs them, the HUD is moved from its own
 * layer to the main canvas; otherwise it goes back to its place in the layer. Init starts the
 * listening and Dispose ends it.
 */
using Tumbrix.Ui.LevelFlow.Hud;

namespace Tumbrix.Ui.Shared;

/// <summary>Shows the currency counters above all screens while the topmost popup with a dark background needs them.</summary>
public sealed class InventoryAboveController : IInitializable, IDisposable
{
    [Inject]
    readonly IUiManager uiManager = null!;

    readonly List<UIScreenBase> backgroundScreens = [];
    readonly Subscriptions subscriptions = new();
    /// <summary>
    /// The layer that the HUD came from while it is lifted, and null otherwise.
    /// </summary>
    Transform? inventoryParent;

    public bool IsInventoryAbove => inventoryParent is not null;

    InventoryHudPanelNew? Hud => uiManager.GetScreen<InventoryHudPanelNew>();

    public void Init()
    {
        subscriptions.Add(uiManager, UIElementEvent.Opening, OnScreenOpening);
        // A second refresh is needed, because a screen's own OnOpening runs after the handler above and may change RequiresInventoryAbove.
        subscriptions.Add(uiManager, UIElementEvent.Opened, _ => Refresh());
        subscriptions.Add(uiManager, UIElementEvent.Closing, Forget);
        subscriptions.Add(uiManager, UIElementEvent.Closed, _ => Refresh());
        subscriptions.Add(uiManager, UIElementEvent.Destroyed, Forget);
    }

    public void Dispose() => subscriptions.Clear();

    static int? OrderOf(Transform screen) => screen.Object.Get<UIScreenBase>()?.Cycle?.Info.OrderInLayer;

    void OnScreenOpening(UIScreenBase screen)
    {
        if (screen is not { ScreenType: ScreenType.Popup, ShowBackground: true })
            return;
        backgroundScreens.Add(screen);
        Refresh();
    }

    void Forget(UIScreenBase screen)
    {
        // Closing and Destroyed can both arrive for one screen; only the call that really removes
        // it refreshes.
        if (backgroundScreens.Remove(screen))
            Refresh();
    }

    void Refresh()
    {
        if (!uiManager.MainCanvas.IsAlive())
            return;
        if (backgroundScreens is [.., IGameScreen { RequiresInventoryAbove: true }])
            Lift();
        else
            PutBack();
    }

    void Lift()
    {
        if (Hud is not { } hud)
            return;
        // Only the first lift records the parent. A repeated lift would otherwise take the main
        // canvas for the HUD's own layer.
        inventoryParent ??= hud.Transform.Parent;
        Move(hud, uiManager.MainCanvas.Transform, behind: null);
    }

    void PutBack()
    {
        // The HUD goes before the first child with a higher order: with order 2 among 1 and 3,
        // before the 3. Children without an order compare as false and are skipped.
        if (inventoryParent is { } layer && Hud is { } hud)
            Move(hud, layer, behind: layer.Children.FirstOrDefault(other => OrderOf(other) > OrderOf(hud.Transform)));
        inventoryParent = null;
    }

    static void Move(InventoryHudPanelNew hud, Transform parent, Transform? behind)
    {
        hud.Faded(1).Transform.SetParent(parent);
        hud.Transform.SiblingIndex = behind?.SiblingIndex ?? int.MaxValue;
    }
}
