/*
 * Builds offers with fixed contents, so that a popup's Sample can fill it without a running offer.
 * Offer takes its rewards from Rewards and adds a price, a value and a timer.
 */
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Screens;

/// <summary>Made-up offers for the gallery.</summary>
static class OfferSamples
{
    public static Currencies<SuperNumber> Rewards(InventoryType shard = InventoryType.None)
    {
        Currencies<SuperNumber> rewards = new()
        {
            Resources =
            {
                [InventoryType.Diamond] = 250,
                [InventoryType.Vuvarur] = 5,
                [InventoryType.Coin] = 1900,
            },
        };
        // None leaves the three basic rewards; a shard type adds a fourth entry of 25.
        if (shard != InventoryType.None)
            rewards.Resources[shard] = 25;
        return rewards;
    }

    public static TimedOfferBaseProperties Offer(TimedOfferType type, InventoryType shard = InventoryType.None)
    {
        var offer = new TimedOfferInfo
        {
            Type = type,
            ProductId = ProductIds.TimedOfferStarterPackId,
            OfferValue = 290,
            Rewards = Rewards(shard),
        };
        offer.Timer.SetTimer(TimeSpan.FromHours(23.5));
        return new(offer);
    }
}
