using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>A tab of the navigation bar, which widens while it is selected and may be locked. By itself it is the battle's.</summary>
public class NavBarItem(NavBarTabType tabType, string icon) : StoreHudButton(tabType)
{
    const float Height = 200;
    const float RestingWidth = 190;
    const float SelectedWidth = 1080 - 4 * RestingWidth;
    const float ToastSeconds = 1.5f;

    // From the middle of the tab's top. A badge rises with the icon's corner.
    protected static readonly Vector2 RestingBadge = new(56, 50);
    static readonly Vector2 SelectedBadge = new(84, -12);

    bool canClick = true;

    public NavBarItem()
        : this(NavBarTabType.Battle, "nav/battle") { }

    internal NavBarForegroundItem ForegroundItem { get; private set; } = null!;
    public override bool CanClick => canClick;

    TabSelection Selection => field ??= new(Object, SetSelection);

    protected override Element Sketch()
    {
        Object.Name = $"{TabType}Tab";
        string name = LocalizationKeys.NAVBAR_TABS.GetValueOrDefault(TabType, "");
        return Button = Tappable(
                Stack(ForegroundItem = Insert<NavBarForegroundItem>().Showing(icon, name).Cover())
                    .With(BadgeComponent = Badge().Straddle(Anchor.Top, RestingBadge.X, RestingBadge.Y).Hidden())
            )
            .Sized(RestingWidth, Height)
            .Sounding("Tab");
    }

    public virtual void OnSelect() { }

    public virtual void OnDeselect() { }

    internal void SetState(bool isUnlocked) => SetState(isUnlocked, looksLocked: !isUnlocked);

    internal void AnimateItemShow(float duration) => Selection.GlideTo(1, duration);

    internal void AnimateItemHide(float duration) => Selection.GlideTo(0, duration);

    protected override void OnStart()
    {
        base.OnStart();
        Button.Tapped += OnButtonClick;
    }

    /// <summary>The last of a tap's three listeners, after the bar's and the store's.</summary>
    protected virtual void OnButtonClick() { }

    protected void SetState(bool isClickable, bool looksLocked)
    {
        canClick = isClickable;
        ForegroundItem.IsLocked = looksLocked;
        RefreshBadge();
    }

    protected virtual void PlaceBadges(Vector2 corner) => BadgeComponent.Straddle(Anchor.Top, corner.X, corner.Y);

    /// <summary>Shakes its head and says why.</summary>
    protected void Refuse(string key, params object?[] values)
    {
        ForegroundItem.Shake();
        TinyMessageUtils.ShowTinyMessage(UIManager, Localization.Format(key, values), ToastSeconds);
    }

    void SetSelection(float value)
    {
        Button.Wide(float.Lerp(RestingWidth, SelectedWidth, value));
        ForegroundItem.SetSelection(value);
        PlaceBadges(Vector2.Lerp(RestingBadge, SelectedBadge, value));
    }
}
