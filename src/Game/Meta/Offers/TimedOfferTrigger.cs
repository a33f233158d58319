namespace Tumbrix.Meta.Offers;

/// <summary>A moment at which an offer may start.</summary>
public enum TimedOfferTrigger
{
    GameLaunch = 0,
    MenuEnter = 1,
}
