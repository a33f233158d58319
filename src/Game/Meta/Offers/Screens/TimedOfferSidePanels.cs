/*
 * Defines the side buttons that stand for running offers, one class for each kind. The base class
 * draws the button, ties its timer to the offer and sends a tap to TimedOffersScreenManager. Most
 * kinds differ just in colour, sign and caption, while the skin button also swaps its sign for the
 * skin's icon. BindOffer needs the state that Sketch creates, so the layout has to be built first.
 */
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Skins;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Offers.Screens;

/// <summary>The side button of a running offer, with its time left.</summary>
abstract class TimedOfferSidePanelBase(string colour, string sign, string caption) : UISideButton
{
    [Inject]
    readonly TimedOffersScreenManager timedOffersScreenManager = null!;

    protected SideOfferButtonState State { get; private set; } = null!;

    protected override Element Sketch() => State = Insert<SideOfferButtonState>().Wearing(colour, sign, caption);

    public virtual void BindOffer(TimedOfferInfo offer)
    {
        State.BindTimer(offer.Timer);
        // The tap handler keeps this very offer, so a new offer of the same kind needs another
        // BindOffer call.
        State.SetOnClick(() => timedOffersScreenManager.OpenOfferPopup(offer));
    }

    public override void Sample() => BindOffer(OfferSamples.Offer(TimedOfferType.Daily).Offer);
}

sealed class PredefinedTimedOfferSidePanel() : TimedOfferSidePanelBase("cyan", "offer/sign-unlock", "OFFER_UNLOCK_SIDE_BUTTON");

sealed class ShardsTimedOfferSidePanel() : TimedOfferSidePanelBase("blue", "offer/sign-shards", "OFFER_SHARDS_SIDE_BUTTON");

sealed class StarterPackTimedOfferSidePanel() : TimedOfferSidePanelBase("yellow", "offer/sign-starter", "OFFER_STARTER_SIDE_BUTTON");

sealed class DailyTimedOfferSidePanel() : TimedOfferSidePanelBase("orange", "offer/sign-daily", "OFFER_SIDE_BUTTON");

/// <summary>The button shows the skin on offer, if the skin has an icon for buttons.</summary>
sealed class SkinTimedOfferSidePanel() : TimedOfferSidePanelBase("purple", PlainSign, "ITEMS_TAB_SKINS")
{
    const string PlainSign = "offer/sign-skin";

    [Inject]
    readonly SkinTimedOffersSourceManager skinTimedOffersSourceManager = null!;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    public override void BindOffer(TimedOfferInfo offer)
    {
        base.BindOffer(offer);
        string skinId = skinTimedOffersSourceManager.GetSkinIdFromOffer(offer.Id);
        // An unknown skin or an empty icon name falls back to the plain sign. Setting it
        // explicitly also clears the icon of a skin that was bound earlier.
        State.SetIcon(skinId != "" && itemSkinsHelper.GetSkinButtonIcon(skinId) is { Length: > 0 } icon ? icon : PlainSign);
    }
}
