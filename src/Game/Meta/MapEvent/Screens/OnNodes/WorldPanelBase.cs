using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.MapEvent.Screens.OnNodes;

/// <summary>A bubble that stays at its spot on the map while the map moves.</summary>
abstract class WorldPanelBase : View
{
    const float TailLength = 30;

    /// <summary>The height of the texts below a node.</summary>
    const float LabelHeight = 100;
    const float GlideSeconds = 0.1f;

    /// <summary>The panel takes no taps while it opens, so it must open faster than anybody can tap.</summary>
    const float OpenSeconds = 0.1f;
    const float DoubleTapReach = 30;

    [Inject]
    protected readonly DiContainer DiContainer = null!;

    [Inject]
    protected readonly IUiManager UIManager = null!;

    [Inject]
    protected readonly InventoryManager InventoryManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly MapCameraController mapCameraController = null!;

    readonly Subscriptions subscriptions = new();
    Vector3? panelPivot;
    Vector3 nodeFoot;
    Vector2 openedFrom;
    double openedAt;
    Action? onClosed;
    bool isToBeFramed;

    public bool IsOpened { get; private set; }
    public bool IsOpening { get; private set; }

    /// <summary>False while an explanation that the panel has opened lies over it.</summary>
    public bool IsInteractable { get; private set; } = true;

    /// <summary>Whether the current press is the second one of a double click on the node.</summary>
    bool IsDoubleTap =>
        Time.RealNow - openedAt <= Motions.ReactionSeconds && Vector2.Distance(Input.Position, openedFrom) <= DoubleTapReach;

    protected abstract Element Content();

    protected sealed override Element Sketch() => Bubble(Content().Wide(520)).Solid();

    public void Open(Action? whenClosed)
    {
        if (IsOpened || IsOpening)
            return;
        IsOpening = true;
        onClosed = whenClosed;
        openedFrom = Input.Position;
        openedAt = Time.RealNow;
        UIManager.GetScreen<TinyMessagePopup>()?.MakeWay();
        audioManager.PlaySound("MapCameraMove");
        Ensure<CanvasGroup>().TakesInput = false;
        this.Arrive(seconds: OpenSeconds).OnComplete(OnOpened);
    }

    public void Close()
    {
        if (!IsOpened && !IsOpening)
            return;
        IsOpened = IsOpening = false;
        Ensure<CanvasGroup>().TakesInput = false;
        this.Leave(Hide);
    }

    /// <summary>Closes the panel at once, without its animation.</summary>
    public void Hide()
    {
        this.Rest();
        IsOpened = IsOpening = IsShown = false;
        var closed = onClosed;
        onClosed = null;
        closed?.Invoke();
    }

    public void SetPivot(Vector3 pivot, Vector3 foot)
    {
        panelPivot = pivot;
        nodeFoot = foot;
        // The camera is moved later, because the panel's size is known only after it has been filled.
        isToBeFramed = true;
    }

    /// <summary>Updates the panel to the state of the simulation.</summary>
    public virtual void RefreshByState(MapEventSimulationState state) { }

    protected abstract void RefreshPrice();

    /// <summary>Runs a button's action, unless the tap was the second one of a double click on the node.</summary>
    protected void Obey(Action? order)
    {
        if (!IsDoubleTap)
            order?.Invoke();
    }

    /// <summary>Shows an explanation in a bubble over the panel, which stays open.</summary>
    protected void Explain(Element button, string message)
    {
        IsInteractable = false;
        MapMessageNestedPopupProperties properties = new(
            message,
            NestedPopupProperties.At(button).PositionAbove,
            Object.Above<MapPanel>()!,
            () => IsInteractable = true
        );
        UIManager.Open<MapMessageNestedPopup>(properties).Forget();
    }

    protected override void OnEnable()
    {
        subscriptions.Add(signalHub.Get<InventoryChangedSignal>(), (_, _, _) => RefreshPrice());
        subscriptions.Add(signalHub.Get<OnNavBarTabChanged>(), (_, _) => Close());
        App.Focused += OnPresenceChanged;
        App.Paused += OnPresenceChanged;
    }

    protected override void OnDisable()
    {
        subscriptions.Clear();
        App.Focused -= OnPresenceChanged;
        App.Paused -= OnPresenceChanged;
    }

    protected override void OnUpdate()
    {
        if (IsOpened && IsInteractable && Input.WentDown && !Box.Covers(Input.Position) && !IsDoubleTap)
            Close();
    }

    protected override void OnLateUpdate()
    {
        if (panelPivot is not { } pivot)
            return;
        var foot = Box.Parent!.FromWorld(pivot) + new Vector2(0, TailLength);
        Box.Pivot = Anchor.Bottom;
        Box.HangAt(Anchor.BottomLeft, foot);
        if (isToBeFramed)
            Frame(foot);
        isToBeFramed = false;
    }

    /// <summary>Moves the camera if needed, so that the whole panel and its node are in sight.</summary>
    void Frame(Vector2 foot)
    {
        Box.Rebuild();
        var lowest = Box.Parent!.FromWorld(nodeFoot).Y - LabelHeight;
        var half = new Vector2(Box.Rect.Width, foot.Y + Box.Rect.Height - lowest) / 2;
        var middle = new Vector2(foot.X, lowest + half.Y);
        var inSight = Vector2.Clamp(
            middle,
            half + new Vector2(0, MapPanel.CoveredBelow),
            Screen.Size - half - new Vector2(0, MapPanel.CoveredAbove)
        );
        if (inSight != middle)
            mapCameraController.MoveToPosition(mapCameraController.ScreenPositionToMapPoint(middle), GlideSeconds);
    }

    void OnOpened()
    {
        IsOpening = false;
        IsOpened = Ensure<CanvasGroup>().TakesInput = true;
    }

    void OnPresenceChanged(bool _) => Close();
}
