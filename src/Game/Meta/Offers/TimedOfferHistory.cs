namespace Tumbrix.Meta.Offers;

/// <summary>Finds the saved offer that is running or that a payment belongs to, and removes old records.</summary>
static class TimedOfferHistory
{
    extension(List<TimedOfferData> records)
    {
        public TimedOfferData? Running(TimedOfferType type, int id) => records.Find(record => !record.IsOver && record.Is(type, id));

        /// <summary>
        /// If several offers share the product, one that waits for the store comes first, then one that is running, then the latest.
        /// </summary>
        public TimedOfferData? PaidFor(string productId) =>
            records
                .Where(record => record.ProductId == productId && (record.IsPendingPurchase || record.PromisedRewards is not null))
                .MaxBy(record => (record.IsPendingPurchase, !record.IsOver, record.FinishTimestamp));

        /// <summary>Removes the older finished records of each offer, unless they wait for the store. True if any were removed.</summary>
        public bool Thin()
        {
            var stale = records
                .Where(record => record.IsOver)
                .GroupBy(record => (record.Type, record.Id))
                .SelectMany(same => same.OrderByDescending(record => record.FinishTimestamp).Skip(1))
                .Where(record => !record.IsPendingPurchase)
                .ToList();
            return records.RemoveAll(stale.Contains) > 0;
        }
    }
}
