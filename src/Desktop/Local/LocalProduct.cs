using System.Globalization;

namespace Tumbrix.Desktop.Local;

/// <summary>
/// A row of <c>content/Local/Products.json</c>. Its name is the key of a text, which may show the <paramref name="Tier"/>. A subscription
/// is paid for <paramref name="Days"/> at a time.
/// </summary>
public sealed record LocalProduct(string Id, string Name, double Price, PurchaseProductType Type, int Days, int Tier = 0)
{
    public LocalizedPriceInfo PriceInfo => new(Price, "USD", Price.ToString("$0.00", CultureInfo.InvariantCulture));
}
