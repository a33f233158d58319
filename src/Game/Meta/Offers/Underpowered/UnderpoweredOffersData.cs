using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Underpowered;

/// <summary>Records when a pack was offered because the player's items were too weak for the level.</summary>
public sealed class UnderpoweredOffersData : ISavedRecord
{
    public List<Offer> OffersHistory = [];
    public bool UnderpoweredOfferLeavePopupShown;

    /// <summary>The rewards that the pack showed when the player went to pay. Kept until the player has received them.</summary>
    public Currencies<SuperNumber>? PromisedRewards;

    public sealed class Offer
    {
        [Moment]
        public double Timestamp;
        public int Level;
    }
}
