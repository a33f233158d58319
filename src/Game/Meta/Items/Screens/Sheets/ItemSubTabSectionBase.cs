using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Items.Screens.Sheets;

/// <summary>
/// A sheet that slides up over the grids and shows an item's power, tiers or skins. Its cross, its shadow or a swipe dismisses it.
/// </summary>
public abstract class ItemSubTabSectionBase : View
{
    const float ShowSeconds = 0.25f;
    const float LongestHideSeconds = 0.15f;
    const float ShortestHideSeconds = 0.075f;
    const float ShadowAlpha = 0.35f;

    /// <summary>Room for the bar of tabs, which stands in front of the sheet's foot.</summary>
    const float FootRoom = 260;

    /// <summary>All sheets are as high as the longest one needs, so that the upper edge stays in place from tab to tab.</summary>
    const float SheetHeight = 1640;

    Picture shadow = null!;
    Picture sheet = null!;
    CanvasGroup sheetGroup = null!;
    CanvasGroup shadowGroup = null!;

    [Inject]
    protected readonly SignalHub SignalHub = null!;

    [Inject]
    protected readonly HapticsController HapticsController = null!;

    [Inject]
    protected readonly IUiManager UIManager = null!;

    [Inject]
    protected readonly ItemsManager ItemsManager = null!;

    readonly Subscriptions subscriptions = new();
    Tween slide;
    Tween fade;

    /// <summary>Raised when the player wants to close the sheet. The listener has to hide the sheet.</summary>
    internal event Action? OnDismissed;

    public override bool IsFullScreen => true;

    /// <summary>The item that was last shown.</summary>
    protected ItemEntry Entry { get; private set; } = null!;
    protected ItemHeader Header { get; private set; } = null!;

    /// <summary>Slides the sheet in from where it is. It takes no taps or swipes until it has arrived.</summary>
    public virtual void Show(ItemEntry entry)
    {
        bool wasGone = !IsShown;
        Entry = entry;
        IsShown = true;
        subscriptions.Clear();
        Listen(subscriptions);
        UpdateUI();
        Box.Rebuild();
        if (wasGone)
        {
            sheet.Box.Position = new(0, -sheet.Box.Rect.Height);
            shadowGroup.Alpha = 0;
        }
        Move(0, ShadowAlpha, ShowSeconds, takesInput: true).Ease(Ease.OutQuad).OnComplete(() => sheetGroup.IsInteractable = true);
    }

    /// <summary>Slides the sheet out. This takes less time if the player has already pulled the sheet down.</summary>
    public virtual void Hide()
    {
        subscriptions.Clear();
        float height = sheet.Box.Rect.Height;
        float seconds = height / Math.Max(1, Math.Abs(sheet.Box.Position.Y - height)) * LongestHideSeconds;
        Move(-height, 0, Math.Clamp(seconds, ShortestHideSeconds, LongestHideSeconds), takesInput: false)
            .Ease(Ease.InQuad)
            .OnComplete(Vanish);
    }

    /// <summary>Removes the sheet at once, without sliding.</summary>
    internal void Vanish()
    {
        subscriptions.Clear();
        slide.Kill();
        fade.Kill();
        IsShown = false;
    }

    public virtual void UpdateUI() => Header.Show(Entry);

    public override void Sample() => Show(ItemEntry.Find(ItemsManager, ItemType.Weapon, (int)WeaponType.Default)!);

    /// <summary>Returns the elements below the header.</summary>
    protected abstract Element[] Content();

    /// <summary>Adds the subscriptions that the sheet needs while it is open.</summary>
    protected abstract void Listen(Subscriptions subscriptions);

    /// <summary>Called for a tap on the sheet that hit no control.</summary>
    protected virtual void OnSheetTapped() { }

    protected sealed override Element Sketch()
    {
        shadow = Surface("").Tint(Color.Black).Cover().OnTap(OnHideClicked);
        sheet = Surface("ui/panel", isLight: true)
            .Lined(Axis.Y)
            .Pad(52, 64, 52, FootRoom)
            .Sized(Screen.Width, SheetHeight)
            .Pin(Anchor.Bottom)
            .Solid();
        sheet.With(Surface("ui/rounded").Tint(Grey).Sized(140, 12).Pin(Anchor.Top, y: 32), Header = Insert<ItemHeader>()).With(Content());
        sheet.With(IconPush(Quit, "ui/close").OnEscape().Named("Close").Pin(Anchor.TopRight, 16, -36).OnTap(OnHideClicked));
        sheet.Object.Add<Clickable>().Clicked += OnSheetTapped;
        sheet.Object.Add<DragYAxis>().OnSwipeDown += () => OnDismissed?.Invoke();
        sheetGroup = sheet.Object.Add<CanvasGroup>();
        shadowGroup = shadow.Object.Add<CanvasGroup>();
        return Stack(shadow, sheet);
    }

    protected override void OnDestroy() => subscriptions.Clear();

    Tween Move(float y, float shadowAlpha, float seconds, bool takesInput)
    {
        slide.Kill();
        fade.Kill();
        sheetGroup.IsInteractable = false;
        sheetGroup.TakesInput = takesInput;
        shadowGroup.TakesInput = takesInput;
        fade = shadowGroup.FadeTo(shadowAlpha, seconds).OnRealTime();
        return slide = sheet.Box.MoveYTo(y, seconds).OnRealTime();
    }

    void OnHideClicked() => OnDismissed?.Invoke();
}
