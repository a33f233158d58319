namespace Tumbrix.Meta.Offers;

/// <summary>The kind of a timed offer. The numbers are saved.</summary>
public enum TimedOfferType
{
    Predefined = 0,
    Shards = 1,
    StarterPack = 2,
    Daily = 3,
    Skin = 4,
}
