namespace Tumbrix.Meta.Offers;

/// <summary>Finds the saved offer that is running or that a payment belongs to, and removes old records.</summary>
static class TimedOfferHistory
{
    extension(List<TimedOfferData> records)
    {
        public TimedOfferData? Running(TimedOfferType type, int id) => records.Find(record => !record.IsOver && record.Is(type, id));

        /// <summary>
        /// Finds the offer that a payment belongs to. Offers that wait for the store come first, then running offers, then the latest.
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
