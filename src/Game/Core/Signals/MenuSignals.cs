using Tumbrix.Meta.MapEvent;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Core.Signals;

/// <summary>The store tab that has opened, and optionally a section of the tab.</summary>
public sealed class ChangeStoreTabSignal : ASignal<NavBarTabType, Enum?>;

/// <summary>The previous and the next tab. They are the same when the navigation bar opens.</summary>
public sealed class OnNavBarTabChanged : ASignal<NavBarTabType, NavBarTabType>;

public sealed class OnNavBarShow : ASignal;

public sealed class OnNavBarHide : ASignal;

public sealed class OnSideButtonsOpenPanel : ASignal;

public sealed class OnSideButtonsClosePanel : ASignal;

/// <summary>Carries the product's id.</summary>
public sealed class PurchaseCompleted : ASignal<string>;

public sealed class NoAdsBoughtSignal : ASignal;

public sealed class SubscriptionRefreshedSignal : ASignal;

public sealed class OnIAPProductsListChangedSignal : ASignal;

public sealed class FinishInterstitial : ASignal;

public sealed class FinishRewarded : ASignal;

public sealed class StoreDiamondsForAdsAvailabilityChanged : ASignal;

public sealed class StoreChestsForAdsAvailabilityChanged : ASignal;

public sealed class StoreCoinsForAdsAvailabilityChanged : ASignal;

public sealed class StoreShardsForAdsAvailabilityChanged : ASignal;

public sealed class FreeShopShardsRefreshed : ASignal;

/// <summary>The player's avatar index and nickname.</summary>
public sealed class LeagueUserEditedSignal : ASignal<int, string>;

public sealed class MapEventStateUpdatedSignal : ASignal<EventState>;

/// <summary>Whether the map event reaches the backend.</summary>
public sealed class MapEventConnectionUpdatedSignal : ASignal<bool>;

public sealed class MapEventMissionsRefreshedSignal : ASignal;
