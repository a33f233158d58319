using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Underpowered;

/// <summary>When the player was offered a pack because some items were too weak for the level.</summary>
public sealed class UnderpoweredOffersData : ISavedRecord
{
    public List<Offer> OffersHistory = [];
    public bool UnderpoweredOfferLeavePopupShown;

    /// <summary>What the pack showed when the player went to pay. It is kept until the player has received it.</summary>
    public Currencies<SuperNumber>? PromisedRewards;

    public sealed class Offer
    {
        [Moment]
        public double Timestamp;
        public int Level;
    }
}
