namespace Tumbrix.Meta.Offers;

/// <summary>The offers shown to a player who fell behind the suggested level.</summary>
public sealed class UnderpoweredOffersData
{
    public List<Offer> OffersHistory = [];
    public bool UnderpoweredOfferLeavePopupShown;

    public sealed class Offer
    {
        public double Timestamp;
        public int Level;
    }
}
