/*
 * Holds one tab's id, lock and selection flags, while a NavBarForegroundItem draws it. Sketch
 * makes that item and the button around it, so Showing needs a view that is already built.
 * BarPanel drives the rest: a tap first calls OnClicked and goes on to select the tab only if
 * CanClick is true.
 */
namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>A tab of a <see cref="BarPanel"/>: it widens and shows its name while it is selected, and may be locked.</summary>
public class BarItem : View
{
    public string TabId { get; private set; } = "";
    internal Button Button { get; private set; } = null!;
    internal NavBarForegroundItem ForegroundItem { get; private set; } = null!;
    public bool CanClick { get; private set; } = true;
    internal bool IsSelected { get; private set; }

    protected override Element Sketch() => Button = Tappable(ForegroundItem = Insert<NavBarForegroundItem>());

    public BarItem Showing(string tabId, string icon, string key)
    {
        TabId = tabId;
        ForegroundItem.Showing(icon, key);
        return this.Named($"{tabId}Tab");
    }

    public virtual void SetState(bool isUnlocked)
    {
        CanClick = isUnlocked;
        ForegroundItem.IsLocked = !isUnlocked;
    }

    public virtual void OnSelect() => IsSelected = true;

    public virtual void OnDeselect() => IsSelected = false;

    public virtual void OnClicked()
    {
        // The shake is the whole reaction here; BarPanel checks CanClick itself and plays the deny
        // haptics.
        if (!CanClick)
            ForegroundItem.Shake();
    }

    public override void Sample()
    {
        Showing("Shop", "nav/shop", "NAVBAR_SHOP");
        ForegroundItem.Widths = (300, 400);
        ForegroundItem.Select(true, 0);
    }
}
