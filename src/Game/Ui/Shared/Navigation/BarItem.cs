namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>A tab of a <see cref="BarPanel"/>: it widens and shows its name while it is selected, and may be locked.</summary>
public class BarItem : View
{
    const float Height = 200;

    float restingWidth = 300;
    float selectedWidth = 400;

    public string TabId { get; private set; } = "";
    internal Button Button { get; private set; } = null!;
    internal NavBarForegroundItem ForegroundItem { get; private set; } = null!;
    public bool CanClick { get; private set; } = true;
    internal bool IsSelected { get; private set; }

    TabSelection Selection => field ??= new(Object, SetSelection);

    protected override Element Sketch() =>
        Button = Tappable(Stack(ForegroundItem = Insert<NavBarForegroundItem>().Cover())).Sized(restingWidth, Height);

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
        if (!CanClick)
            ForegroundItem.Shake();
    }

    internal void AnimateItemShow(float duration) => Selection.GlideTo(1, duration);

    internal void AnimateItemHide(float duration) => Selection.GlideTo(0, duration);

    public override void Sample() => Showing("Shop", "nav/shop", "NAVBAR_SHOP").AnimateItemShow(0);

    internal void SetWidths(float resting, float selected)
    {
        restingWidth = resting;
        selectedWidth = selected;
        SetSelection(Selection.Part);
    }

    void SetSelection(float value)
    {
        Button.Wide(float.Lerp(restingWidth, selectedWidth, value));
        ForegroundItem.SetSelection(value);
    }
}
