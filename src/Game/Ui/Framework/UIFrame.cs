namespace Tumbrix.Ui.Framework;

/// <summary>
/// The main canvas with its layers, the dimmed background behind popups and the sheet that blocks input during transitions.
/// </summary>
sealed class UIFrame : Component
{
    const float FadeSeconds = 0.15f;

    /// <summary>
    /// How long the dimmed background stays after a popup. If another popup opens in this time, the scene doesn't flash up in between.
    /// </summary>
    const float HandoverSeconds = 0.05f;

    readonly Dictionary<ScreenLayer, Transform> homes = [];
    readonly List<ScreenCycle> checkedCycles = [];
    Box inputBlocker = null!;
    Image? background;
    UIScreenBase? dimming;
    float unclaimedFor;

    public Canvas Canvas { get; private set; } = null!;

    /// <summary>The cycles of all screens that exist. The screen that was made or opened last is at the end.</summary>
    public List<ScreenCycle> Cycles { get; } = [];

    /// <summary>The handlers that are called for every screen, by <see cref="UIElementEvent"/>.</summary>
    public Action<UIScreenBase>?[] Handlers { get; } = new Action<UIScreenBase>?[Enum.GetValues<UIElementEvent>().Length];

    public bool IsInputBlocked => inputBlocker.TakesInput;

    public static UIFrame Make(UISettings settings)
    {
        var root = new SceneObject("UI");
        var frame = root.Add<UIFrame>();
        frame.Canvas = root.Add<Canvas>();
        foreach (var layer in settings.ScreenLayers)
            frame.homes[layer.Layer] = root.Child(layer.Name).Box.Stretch().Transform;
        frame.inputBlocker = root.Child("InputBlocker").Box.Stretch();
        frame.inputBlocker.Object.Add<Canvas>(sheet => sheet.Order = int.MaxValue);
        return frame;
    }

    public Transform HomeOf(ScreenLayerInfo layer) => homes[layer.Layer];

    public void Remove(ScreenCycle cycle)
    {
        Cycles.Remove(cycle);
        RefreshBlockers();
    }

    /// <summary>
    /// Moves a screen to the front of its layer, as far as the layer's order allows. A screen that was moved out of its layer stays where
    /// it is.
    /// </summary>
    public void BringForward(ScreenCycle cycle)
    {
        Cycles.Remove(cycle);
        Cycles.Add(cycle);
        var home = HomeOf(cycle.Layer);
        var moved = cycle.Screen.Transform;
        if (moved.Parent != home)
            return;
        moved.SiblingIndex = int.MaxValue;
        if (!cycle.Layer.UseCustomScreenOrders)
            return;
        var above = home.Children.FirstOrDefault(child =>
            child.Object.Get<UIScreenBase>()?.Cycle?.Info.OrderInLayer > cycle.Info.OrderInLayer
        );
        moved.SiblingIndex = above?.SiblingIndex ?? int.MaxValue;
    }

    public void RefreshBlockers()
    {
        if (!this.IsAlive())
            return;
        inputBlocker.TakesInput = Cycles.Exists(static cycle => cycle.BlocksInput);
        dimming = TopmostWithBackground();
        if (dimming is not null)
            PlaceBackgroundBehind(dimming.Transform);
        if (background.IsAlive())
            background.Object.Box.TakesInput = dimming is not null;
    }

    protected override void OnLateUpdate()
    {
        // A copy is needed, because ending a transition runs hooks that may open and destroy screens.
        checkedCycles.AddRange(Cycles);
        foreach (var cycle in checkedCycles)
            cycle.EndStalledTransition();
        checkedCycles.Clear();
        RefreshBlockers();
        FadeBackground();
    }

    static (ScreenLayer Layer, int Order) RankOf(ScreenCycle cycle) =>
        (cycle.Layer.Layer, cycle.Layer.UseCustomScreenOrders ? cycle.Info.OrderInLayer : 0);

    UIScreenBase? TopmostWithBackground()
    {
        ScreenCycle? top = null;
        foreach (var cycle in Cycles)
        {
            bool dims = cycle.Screen is { Object.IsActiveInTree: true, ScreenType: ScreenType.Popup, ShowBackground: true };
            if (dims && (top is null || RankOf(cycle).CompareTo(RankOf(top)) >= 0))
                top = cycle;
        }
        return top?.Screen;
    }

    void PlaceBackgroundBehind(Transform popup)
    {
        // The background is moved next to its popup, even into another screen, and may have been destroyed with that screen.
        if (!background.IsAlive())
            background = Object
                .Child("PopupBackground")
                .Add<Image>(image =>
                {
                    image.Sprite = Sprite.White;
                    image.Color = Color.Clear;
                });
        var sheet = background.Transform;
        if (sheet.Parent == popup.Parent && sheet.SiblingIndex == popup.SiblingIndex - 1)
            return;
        sheet.SetParent(popup.Parent);
        sheet.SiblingIndex = int.MaxValue;
        sheet.SiblingIndex = popup.SiblingIndex;
        background.Object.Box.Stretch();
    }

    void FadeBackground()
    {
        unclaimedFor = dimming is null ? unclaimedFor + Time.RealDelta : 0;
        if (!background.IsAlive() || unclaimedFor is > 0 and <= HandoverSeconds)
            return;
        var wanted = dimming?.BackgroundColor ?? background.Color.WithAlpha(0);
        background.Color = wanted.WithAlpha(Mathf.MoveTowards(background.Alpha, wanted.A, Time.RealDelta / FadeSeconds));
        background.IsEnabled = background.Alpha > 0;
    }
}
