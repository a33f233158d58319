/*
 * Builds the shop's sections from the ShopSectionView subclasses and keeps them up to date while
 * the shop is open. OnOpened sorts them, subscribes to whatever can change the offers and calls
 * UpdatePanels, which shows or hides each section; OnClosed undoes this. In between, OnUpdate
 * looks for a new day once a second. The set of shown sections links these steps: it decides who
 * is told to hide and where ScrollTo looks, so scrolling has to come after opening.
 */
using Tumbrix.Meta.Purchases;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The shop: one long list of sections under an awning, in the store screen and in <see cref="ShopInGamePopup"/>.</summary>
public sealed class ShopTabContent : StoreTabContent
{
    const float AwningHeight = 200;

    /// <summary>Where the list begins, behind the awning's fringe.</summary>
    const float ListTop = 150;

    /// <summary>The space above a section that the list has scrolled to.</summary>
    const float Headroom = 64;

    const float NavBarHeight = 180;
    const float SecondsBetweenChecks = 1;

    /// <summary>
    /// Found once and shared by all instances. The order here is not the order on screen, which
    /// SortSections sets from the config.
    /// </summary>
    static readonly Type[] SectionTypes = [.. GameClasses.Of<ShopSectionView>()];

    Element window = null!;
    Scroll list = null!;
    ShopSectionView[] sections = null!;
    Button restorePurchases = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PurchaseManager purchaseManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    readonly Subscriptions subscriptions = new();
    /// <summary>
    /// The sections that the last update showed. Only these get OnHide, when the shop closes or
    /// when they drop out.
    /// </summary>
    readonly HashSet<ShopSectionView> shown = [];
    bool isSeparatePopup;
    bool isSorted;
    bool isOpen;
    /// <summary>
    /// Unix time of the last update. OnUpdate compares its day with the current one.
    /// </summary>
    double updatedAt;
    double nextCheck;

    public override NavBarTabType TabType => NavBarTabType.Shop;
    public ShopScreenSource ScreenSource { get; set; } = new();

    /// <summary>A section that stays hidden even if it has something to offer.</summary>
    internal ShopSection Withheld { get; set; }

    protected override Element Sketch()
    {
        // The copies start hidden, and appear only when UpdateSection finds that they are offered.
        sections = [.. SectionTypes.Select(type => (ShopSectionView)Views.TemplateOf(type).Copy(Workbench.Current).Hidden())];
        return Stack(
            Backdrop(),
            window = Stack(
                    list = Scroll([.. sections, restorePurchases = Push(Neutral, "SHOP_RESTORE").OnTap(OnRestorePurchases).Hidden()])
                        .Gaps(56)
                        .Pad(Sizes.Edge, Headroom, Sizes.Edge, 80)
                        .Grow()
                )
                .Cover()
                .Pad(0, ListTop, 0, NavBarHeight),
            Icon("store/awning").Sized(Screen.Width, AwningHeight).Pin(Anchor.Top)
        );
    }

    /// <summary>Leaves no room for the navigation bar, which a popup does not have.</summary>
    internal ShopTabContent InPopup()
    {
        // Also keeps OnOpened from announcing a change of store tab, which makes no sense in a
        // popup.
        isSeparatePopup = true;
        window.Pad(0, ListTop, 0, 0);
        return this;
    }

    public override void Prepare()
    {
        SortSections();
        foreach (var section in sections)
            Guard.Run(section.Prepare);
    }

    public override void OnOpened()
    {
        // Must come before UpdatePanels, which returns at once while the shop is closed.
        isOpen = true;
        SortSections();
        subscriptions.Add(signalHub.Get<NoAdsBoughtSignal>(), UpdatePanels);
        subscriptions.Add(signalHub.Get<SubscriptionRefreshedSignal>(), UpdatePanels);
        subscriptions.Add(signalHub.Get<OnExtraCannonBoughtSignal>(), UpdatePanels);
        subscriptions.Add(signalHub.Get<OnGetTimeFromServerSignal>(), UpdatePanels);
        subscriptions.Add(signalHub.Get<PurchaseCompleted>(), _ => UpdatePanels());
        dataServerManager.OnMergeCompleted += UpdatePanels;
        // This is a plain event and not a signal, so its removal is handed to the subscriptions.
        // Clearing them, on closing or on destruction, then detaches it as well.
        subscriptions.OnClear(() => dataServerManager.OnMergeCompleted -= UpdatePanels);
        UpdatePanels();
        if (!isSeparatePopup)
            signalHub.Get<ChangeStoreTabSignal>().Dispatch(NavBarTabType.Shop, null);
    }

    public override void OnClosed()
    {
        // Set first, so that an update arriving during the closing can't show sections again.
        isOpen = false;
        subscriptions.Clear();
        foreach (var section in shown)
            Guard.Run(section.OnHide);
        shown.Clear();
    }

    /// <summary>Shows or hides each section, and brings the shown ones up to date.</summary>
    internal void UpdatePanels()
    {
        if (!isOpen)
            return;
        updatedAt = timeManager.DateTime.ToUnixTimestamp();
        foreach (var section in sections)
            Guard.Run(() => UpdateSection(section));
    }

    /// <summary>Scrolls to a section, or to the top if the section is not shown.</summary>
    public void ScrollTo(ShopSection shopSection, bool scrollInstant)
    {
        // Sections may just have been shown or hidden, and DepthOf reads positions that are right
        // only after a new layout.
        Box.Rebuild();
        var target = shown.Select(section => section.TargetOf(shopSection)).FirstOrDefault(found => found is { IsShown: true });
        // An element 1000 below the top gives 1000 - 64 = 936. The list's top padding is also 64,
        // so a section in first place gives 0, the very top.
        float offset = target is null ? 0 : DepthOf(target) - Headroom;
        var scroller = list.Scroller;
        // Setting the offset also ends a glide that is still running.
        scroller.Offset = scrollInstant || target is null ? offset : scroller.Offset;
        // After an instant jump the distance is 0. Otherwise, going from 200 to 936, the list
        // glides by 736.
        scroller.Glide(offset - scroller.Offset);
    }

    internal void OnPurchaseButtonPressed(IAPButtonVisual button)
    {
        // The popup sets its own source when it opens. A blank name therefore counts as the store
        // screen.
        if (string.IsNullOrWhiteSpace(ScreenSource.CurrentScreenName))
            ScreenSource = new(nameof(StorePanel));
        var placement = ShopPlacements.Of(button.IAP_ID, remoteConfigsManager.VuvarurConfig);
        purchaseManager.Purchase(button.IAP_ID, null, placement, ScreenSource.CurrentScreenName, ScreenSource.PreviousScreenName);
    }

    /// <summary>The button that calls this method is always hidden.</summary>
    internal void OnRestorePurchases()
    {
        // Returns before the loading popup opens, because only OnRestored closes that popup again.
        if (!purchaseManager.Initialized)
            return;
        uiManager.Open<LoadingPopup>().Forget();
        TamsekKelto.RestorePurchases(OnRestored);
    }

    // At midnight, an open shop changes to the new day's offers.
    protected override void OnUpdate()
    {
        // nextCheck starts at 0, so the first frame of an open shop checks at once, and later
        // checks are a second apart.
        if (!isOpen || Time.RealNow < nextCheck)
            return;
        nextCheck = Time.RealNow + SecondsBetweenChecks;
        if (timeManager.IsLaterDayThan(updatedAt))
            UpdatePanels();
    }

    protected override void OnDestroy() => subscriptions.Clear();

    /// <summary>
    /// Can run repeatedly: a section that stays shown gets OnShow again but stays in the set once.
    /// OnHide runs only on the change from shown to hidden, because Remove returns true only then.
    /// </summary>
    void UpdateSection(ShopSectionView section)
    {
        section.IsShown = section.Section != Withheld && section.IsOffered;
        if (section.IsShown)
        {
            shown.Add(section);
            section.OnShow();
        }
        else if (shown.Remove(section))
            section.OnHide();
    }

    void SortSections()
    {
        if (isSorted)
            return;
        // The config's order is read once per instance, so a later change to it does not move
        // sections that are already sorted.
        isSorted = true;
        var listed = remoteConfigsManager.StoreConfig.ShopSectionOrder.SelectMany(kind =>
            sections.Where(section => section.Section == kind)
        );
        // Several views may share a kind, and a kind may be listed twice. The order A, B, A with
        // views a1, a2 and b gives a1, a2, b, a1, a2, and Distinct leaves a1, a2, b at 0, 1, 2.
        foreach (var (index, section) in listed.Distinct().Index())
            section.Transform.SiblingIndex = index;
    }

    /// <summary>How far below the top of the list an element begins.</summary>
    float DepthOf(Element element)
    {
        // The element can lie deep inside a section, so its top edge goes through world space into
        // the list's own space. Y grows upwards there: with the list's top at 0 and the element's
        // at -1000, the depth is 1000.
        var top = element.Transform.PointToWorld(new(0, element.Box.Rect.Top, 0));
        return list.Content.Box.Rect.Top - list.Content.Transform.PointToLocal(top).Y;
    }

    void OnRestored(bool success, string error)
    {
        // Closes the loading popup on success and on failure alike. The error text goes only to
        // the log; the player sees a general message.
        uiManager.Close<LoadingPopup>();
        TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation(success ? "RESTORE_SUCCEED" : "RESTORE_FAILED"));
        Log.Warning("Restoring purchases: " + (success ? "Success!" : "Error: " + error));
    }
}
