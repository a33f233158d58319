using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Offers.Screens;

/// <summary>The offer that a popup shows.</summary>
public sealed class TimedOfferBaseProperties(TimedOfferInfo offer) : GameScreenProperties
{
    internal TimedOfferInfo Offer => offer;
}
