using System.Globalization;

namespace Tumbrix.Desktop.Local;

/// <summary>
/// A product of <c>content/Local/Products.json</c>. <paramref name="Name"/> is the key of a text, which may show the
/// <paramref name="Tier"/>. <paramref name="Days"/> is the length of one subscription period.
/// </summary>
public sealed record LocalProduct(string Id, string Name, double Price, PurchaseProductType Type, int Days, int Tier = 0)
{
    public LocalizedPriceInfo PriceInfo => new(Price, "USD", Price.ToString("$0.00", CultureInfo.InvariantCulture));
}
