/*
 * Connects the queue of timed offers with the menu's side buttons and popups. Nothing is shown
 * until the offers are prepared and the preloader is ready; then ShowOffers registers the popups,
 * draws the buttons and starts listening for changes. A Stall joins the popup, button and queue
 * category of one kind of offer, and the manager finds it by the offer's type. A popup opens
 * directly when the player taps a button, or through the popup queue when an offer starts.
 */
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Offers.Screens;

/// <summary>Shows the running offers to the player. Each offer has a side button and a popup.</summary>
public sealed class TimedOffersScreenManager : IInitializable
{
    [Inject]
    readonly TimedOffersQueueManager timedOffersQueueManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly TimedOfferAnalytics timedOfferAnalytics = null!;

    [Inject]
    readonly ShardsTimedOffersSourceManager shardsTimedOffersSourceManager = null!;

    [Inject]
    readonly UiPreloader uiPreloader = null!;

    /// <summary>
    /// Has no type parameters, so that stalls with different popup and button classes fit in one
    /// array.
    /// </summary>
    interface IStall
    {
        TimedOfferType Type { get; }
        UISideButton? Button { get; }
        void Register();
        void UpdateButton();
        void Open(TimedOfferInfo offer);
        void Push(TimedOfferInfo offer, bool ignoreCooldown);
    }

    /// <summary>
    /// Built on first use and then kept. A new kind of offer needs an entry here, or StallOf throws
    /// for it.
    /// </summary>
    IStall[] Stalls =>
        field ??= [
            new Stall<PredefinedTimedOfferPopup, PredefinedTimedOfferSidePanel>(this, TimedOfferType.Predefined, "PREDEFINED_TIMED_OFFER"),
            new Stall<ShardsTimedOfferPopup, ShardsTimedOfferSidePanel>(this, TimedOfferType.Shards, "SHARDS_TIMED_OFFER"),
            new Stall<StarterPackTimedOfferPopup, StarterPackTimedOfferSidePanel>(
                this,
                TimedOfferType.StarterPack,
                "STARTERPACK_TIMED_OFFER"
            ),
            new Stall<DailyTimedOfferPopup, DailyTimedOfferSidePanel>(this, TimedOfferType.Daily, "DAILY_TIMED_OFFER"),
            new Stall<SkinTimedOfferPopup, SkinTimedOfferSidePanel>(this, TimedOfferType.Skin, "SKIN_TIMED_OFFER"),
        ];

    public void Init() => timedOffersQueueManager.OnOffersPrepared += () => uiPreloader.RunWhenReady(ShowOffers);

    public bool OpenOfferPopup(TimedOfferInfo offer)
    {
        // Must come before the popup opens, because the popup reads the offer's rewards when it is
        // shown.
        timedOffersQueueManager.RefreshOfferRewards(offer);
        timedOfferAnalytics.Opened(offer);
        StallOf(offer.Type).Open(offer);
        // The constant result lets Push place this call on the right of its && condition.
        return true;
    }

    /// <summary>Opens the popup through the queue, which may refuse.</summary>
    internal void TryShowOfferPopup(TimedOfferInfo offer, bool ignoreCooldown) => StallOf(offer.Type).Push(offer, ignoreCooldown);

    internal UISideButton? GetOfferSideButton(TimedOfferType offerType) => StallOf(offerType).Button;

    public void UpdateSideButtons()
    {
        foreach (var stall in Stalls)
            stall.UpdateButton();
    }

    IStall StallOf(TimedOfferType offerType) =>
        Array.Find(Stalls, stall => stall.Type == offerType) ?? throw new ArgumentOutOfRangeException(nameof(offerType));

    void ShowOffers()
    {
        // Offers that are already active get their buttons from the update below. The handlers are
        // added last, so TryShowOfferPopup runs just for offers that start later.
        foreach (var stall in Stalls)
            stall.Register();
        UpdateSideButtons();
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
        timedOffersQueueManager.OnActiveOfferAdded += OnActiveOfferAdded;
        timedOffersQueueManager.OnActiveOfferRemoved += _ => UpdateSideButtons();
    }

    /// <summary>
    /// Buttons are brought up to date whenever the menu is entered, whatever state came before.
    /// </summary>
    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is MenuUIState)
            UpdateSideButtons();
    }

    void OnActiveOfferAdded(TimedOfferInfo offer)
    {
        // The button comes first, so that the popup can find it and fly in from its place.
        UpdateSideButtons();
        // A follow-up to a purchase may skip the queue's cooldown; other new offers have to
        // respect it.
        TryShowOfferPopup(offer, ignoreCooldown: shardsTimedOffersSourceManager.IsConversionOffer(offer));
    }

    /// <summary>The popup and the side button of one kind of offer.</summary>
    sealed class Stall<TPopup, TButton>(TimedOffersScreenManager owner, TimedOfferType type, string category) : IStall
        where TPopup : TimedOfferPopupBase
        where TButton : TimedOfferSidePanelBase, new()
    {
        public TimedOfferType Type => type;
        public UISideButton? Button => owner.uiSideButtonsController.GetButton<TButton>(includeInactive: true);

        /// <summary>
        /// Looked up on each read, so that callbacks stored in the queue see the offer that is
        /// active when they run, not when they were registered.
        /// </summary>
        TimedOfferInfo? Active => owner.timedOffersQueueManager.GetActiveOfferByType(type);

        public void Register() => owner.popupQueueManager.RegisterPopup<TPopup>(category, () => Active is not null, OpenActive);

        /// <summary>
        /// Safe to repeat: an active offer is bound again to its button, and without one the button
        /// is removed.
        /// </summary>
        public void UpdateButton()
        {
            // The holder panel is asked to open when the button is missing or not opened, since a
            // missing button gives null, which also differs from true.
            if (Active is { } offer)
                owner.uiSideButtonsController.AddButton<TButton>(openHolderPanel: Button?.IsOpened != true).BindOffer(offer);
            else
                owner.uiSideButtonsController.RemoveButton<TButton>();
        }

        public void Open(TimedOfferInfo offer) => owner.uiManager.Open<TPopup>(new TimedOfferBaseProperties(offer)).Forget();

        // The offer may end while its popup waits in the queue.
        public void Push(TimedOfferInfo offer, bool ignoreCooldown) =>
            owner.popupQueueManager.TryOpenPopupImmediately<TPopup>(
                () => _ = Active == offer && owner.OpenOfferPopup(offer),
                ignoreCooldown
            );

        /// <summary>
        /// The offer can end between the queue's check and this call, so it is read once more and
        /// nothing opens if it is gone.
        /// </summary>
        void OpenActive()
        {
            if (Active is { } offer)
                Open(offer);
        }
    }
}
