namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>The price on a map's button.</summary>
static class MapPrices
{
    /// <summary>Red where the wallet holds less.</summary>
    public static void ShowPrice(this Button button, string icon, SuperNumber price, bool isAffordable) =>
        button.Priced(icon, price.ToLine()).Price.Amount.Tint(isAffordable ? null : Red);
}
