namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>The price on a map's button.</summary>
static class MapPrices
{
    public static void ShowPrice(this Button button, string icon, SuperNumber price, bool isAffordable) =>
        button.Priced(icon, price.ToLine()).Price.Amount.Affordable(isAffordable);
}
