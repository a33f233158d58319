using Tumbrix.Gameplay.Fx.Vibration;

namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>A row of tabs in the look of the navigation bar. At first, no tab is selected.</summary>
public abstract class BarPanel : GameScreen
{
    const float AnimationDuration = 0.15f;
    const float SelectedShare = 1.5f;

    BarCursor barCursor = null!;
    BarItem[] barItems = [];

    [Inject]
    readonly HapticsController hapticsController = null!;

    /// <summary>Raised with the id of the previous tab, which is empty at the first selection, and the id of the selected tab.</summary>
    public event Action<string, string>? OnTabSelected;

    /// <summary>Raised for every tap, also on a locked tab and on the selected one.</summary>
    internal event Action<string>? OnTabClicked;

    internal BarItem? SelectedItem { get; private set; }

    public BarItem GetBarTab(string tabId) => barItems.First(item => item.TabId == tabId);

    public void SetBarTab(string tabId, bool immediate, bool silent) => SetBarTab(GetBarTab(tabId), immediate, silent);

    /// <summary>Selects a tab, even if it is locked.</summary>
    internal void SetBarTab(BarItem item, bool immediate, bool silent)
    {
        if (item == SelectedItem)
            return;
        var previous = SelectedItem;
        float duration = immediate ? 0 : AnimationDuration;
        SelectedItem = item;
        previous?.OnDeselect();
        barCursor.MoveToItem(item.Box, duration);
        barCursor.SetCursorIndex(Array.IndexOf(barItems, item), barItems.Length);
        item.OnSelect();
        item.ForegroundItem.Select(true, duration);
        previous?.ForegroundItem.Select(false, duration);
        if (!silent)
            Guard.Run(() => OnTabSelected?.Invoke(previous?.TabId ?? "", item.TabId));
    }

    protected static BarItem Tab(string tabId, string icon, string key) => Insert<BarItem>().Showing(tabId, icon, key);

    /// <summary>For sketches: makes the bar along the bottom of the screen.</summary>
    protected Element Bar(params BarItem[] tabs) => Bar<BarCursor>(tabs);

    /// <summary>For sketches: makes the bar along the bottom of the screen, with the screen's own kind of cursor.</summary>
    protected Element Bar<TCursor>(params BarItem[] tabs)
        where TCursor : BarCursor, new()
    {
        barItems = tabs;
        float restingWidth = Screen.Width / (tabs.Length - 1 + SelectedShare);
        foreach (var tab in tabs)
        {
            tab.ForegroundItem.Widths = (restingWidth, restingWidth * SelectedShare);
            tab.Button.Tapped += () => OnBarItemClicked(tab);
        }
        return Stack(
                Surface("ui/nav").Sized(Screen.Width, 184).Pin(Anchor.Bottom).Solid(),
                Surface("ui/tab-active").Sized(0, 212).Pin(Anchor.Bottom).Also(it => barCursor = it.Object.Add<TCursor>()),
                Row(tabs).Gaps(0)
            )
            .Wide(Screen.Width)
            .Pin(Anchor.Bottom);
    }

    protected virtual void OnBarItemClicked(BarItem item)
    {
        item.OnClicked();
        Guard.Raise(OnTabClicked, item.TabId);
        if (!item.CanClick)
        {
            hapticsController.PlayDeny();
            return;
        }
        SetBarTab(item, immediate: false, silent: false);
    }
}
