/*
 * Hosts the shared shop list in a popup and ties the banner's visibility to it. Opening hides the
 * banner unless a level intro is playing, withholds the chests while the map is open, opens the
 * list and then scrolls to the section asked for; new properties repeat only that last step.
 * Closing has two stages: OnClosing shuts the list down, and OnClosed gives the banner back.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Ui.LevelFlow.Intro;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The shop as a popup over another screen.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class ShopInGamePopup : CloseableScreen<ShopInGamePopupProperties>, IWarmedAtStart
{
    /// <summary>The shop begins below this edge, so that the counters above stay in sight.</summary>
    const float Top = 150;

    ShopTabContent shopContent = null!;

    [Inject]
    readonly LevelIntroController? levelIntroController;

    [Inject]
    readonly BannerNoAdsController bannerNoAdsController = null!;

    [Inject]
    readonly MapEventManager? mapEventManager;

    /// <summary>
    /// Remembers whether this opening hid the banner, so that OnClosed cancels only a hiding that
    /// was made here.
    /// </summary>
    bool hasHiddenBanner;

    public ShopInGamePopup() => RequiresInventoryAbove = true;

    /// <summary>The colour must be opaque. Otherwise, bought shards would fly to the navigation bar behind the popup.</summary>
    public override Color BackgroundColor => Navy;

    protected override Element Sketch() =>
        Stack(
            Closeable(Tappable(Stack()).Cover().Named("Outside")),
            shopContent = Insert<ShopTabContent>().InPopup().Cover().Also(it => it.Box.OffsetMax = new(0, -Top)),
            Ribbon("yellow", Heading("NAVBAR_SHOP")).Wide(560).Pin(Anchor.Top, y: Top + 16),
            Closeable(IconPush(Quit, "ui/close").OnEscape().Named("Close").Pin(Anchor.TopRight, 32, Top + 20))
        );

    public void UpdateShopTab() => shopContent.UpdatePanels();

    public override void Sample() => shopContent.OnOpened();

    // The list is filled before the player sees the popup.
    protected override void OnOpening()
    {
        base.OnOpening();
        // Without a controller the left side is null, which also differs from true, so the banner
        // is hidden then too.
        hasHiddenBanner = levelIntroController?.IsIntroPlaying != true;
        if (hasHiddenBanner)
            bannerNoAdsController.TemporaryHideBanner();
        // Must be set before OnOpened, which reads it to decide which sections to show.
        shopContent.Withheld = mapEventManager?.IsMapOpened == true ? ShopSection.Chests : ShopSection.None;
        shopContent.OnOpened();
        ShowWhatWasAskedFor();
    }

    protected override void OnPropertiesUpdated() => ShowWhatWasAskedFor();

    protected override void OnClosing()
    {
        base.OnClosing();
        shopContent.OnClosed();
        shopContent.ScreenSource.Reset();
    }

    protected override void OnClosed()
    {
        if (hasHiddenBanner)
            bannerNoAdsController.CancelTemporaryHideBanner();
        hasHiddenBanner = false;
    }

    void ShowWhatWasAskedFor()
    {
        // Only missing properties or a null screen lead to the error. An object of an unknown kind
        // gives an empty name and passes. The scrolling below happens in both cases.
        if (Properties?.PreviousScreenName is { } previous)
            shopContent.ScreenSource = new(nameof(ShopInGamePopup), previous);
        else
            Log.Error("Previous Screen is null");
        if (Properties is { ShopSection: not ShopSection.None } asked)
            shopContent.ScrollTo(asked.ShopSection, asked.Instant);
    }
}
