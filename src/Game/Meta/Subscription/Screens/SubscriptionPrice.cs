namespace Tumbrix.Meta.Subscription.Screens;

static class SubscriptionPrice
{
    /// <summary>Puts the store's price of a week below the caption. Nothing changes while the price isn't known.</summary>
    public static void PricedPerWeek(this Button button, SubscriptionManager subscriptionManager)
    {
        if (subscriptionManager.GetPriceForSubscription() is var price && !string.IsNullOrWhiteSpace(price))
            button.Priced(icon: null, Localization.Format("SUBSCRIPTION_DAYS", price));
    }
}
