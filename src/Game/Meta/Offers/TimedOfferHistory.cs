namespace Tumbrix.Meta.Offers;

/// <summary>Finds the saved offer that is running or that a payment belongs to, and removes old records.</summary>
static class TimedOfferHistory
{
    extension(List<TimedOfferData> records)
    {
        public TimedOfferData? Running(TimedOfferType type, int id) => records.Find(record => !record.IsOver && record.Is(type, id));

        /// <summary>
        /// Offers can share a product. The payment belongs to one that waits for the store, or else to one whose purchase was reported as
        /// failed but went through after all. If there are several, a running one comes first, then the latest.
        /// </summary>
        public TimedOfferData? PaidFor(string productId) =>
            records
                .Where(record => record.ProductId == productId && (record.IsPendingPurchase || record.PromisedRewards is not null))
                .MaxBy(record => (record.IsPendingPurchase, !record.IsOver, record.FinishTimestamp));

        /// <summary>Keeps the latest finished record of each offer, and any that waits for the store. True if it removed one.</summary>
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
