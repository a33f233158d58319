namespace Tumbrix.Meta.Offers;

/// <summary>Offers a pack to a player who has fallen behind.</summary>
[NotYet("The pack is never offered.")]
public sealed class UnderpoweredOffersManager
{
    public void ClaimOfferProduct(string productId) { }
}
