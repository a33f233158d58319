using System.Globalization;

namespace Tumbrix.Desktop.Local;

/// <summary>A row of <c>content/Local/Products.json</c>. A subscription runs for <paramref name="Days"/> and is not renewed.</summary>
public sealed record LocalProduct(string Id, string Name, double Price, PurchaseProductType Type, int Days)
{
    public LocalizedPriceInfo PriceInfo => new(Price, "USD", Price.ToString("$0.00", CultureInfo.InvariantCulture));
}
