using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>A tab of the navigation bar. The battle tab uses this class directly.</summary>
public class NavBarItem(NavBarTabType tabType, string icon) : StoreHudButton(tabType)
{
    const float RestingWidth = 190;

    // The badge's positions, measured from the top centre of the tab. When the tab is selected, the badge moves up with the icon.
    protected static readonly Vector2 RestingBadge = new(56, 50);
    static readonly Vector2 SelectedBadge = new(84, -12);

    bool canClick = true;

    public NavBarItem()
        : this(NavBarTabType.Battle, "nav/battle") { }

    internal NavBarForegroundItem ForegroundItem { get; private set; } = null!;
    public override bool CanClick => canClick;

    protected override Element Sketch()
    {
        Object.Name = $"{TabType}Tab";
        string name = LocalizationKeys.NAVBAR_TABS.GetValueOrDefault(TabType, "");
        ForegroundItem = Insert<NavBarForegroundItem>().Showing(icon, name);
        BadgeComponent = Badge().Straddle(Anchor.Top, RestingBadge.X, RestingBadge.Y).Hidden();
        ForegroundItem.Widths = (RestingWidth, 1080 - 4 * RestingWidth);
        ForegroundItem.Moved += part => PlaceBadges(Vector2.Lerp(RestingBadge, SelectedBadge, part));
        return Button = Tappable(Stack(ForegroundItem, BadgeComponent)).Sounding("Tab");
    }

    public virtual void OnSelect() { }

    public virtual void OnDeselect() { }

    internal void SetState(bool isUnlocked) => SetState(isUnlocked, looksLocked: !isUnlocked);

    protected override void OnStart()
    {
        base.OnStart();
        Button.Tapped += OnButtonClick;
    }

    /// <summary>Called at every tap, after the bar and the store have reacted to the tap.</summary>
    protected virtual void OnButtonClick() { }

    protected void SetState(bool isClickable, bool looksLocked)
    {
        canClick = isClickable;
        ForegroundItem.IsLocked = looksLocked;
        RefreshBadge();
    }

    protected virtual void PlaceBadges(Vector2 corner) => BadgeComponent.Straddle(Anchor.Top, corner.X, corner.Y);

    /// <summary>Refuses a tap: shakes the tab and says why.</summary>
    protected void Refuse(string key, params object?[] values)
    {
        ForegroundItem.Shake();
        TinyMessageUtils.ShowTinyMessage(UIManager, Localization.Format(key, values));
    }
}
