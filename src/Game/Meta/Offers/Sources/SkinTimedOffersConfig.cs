using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>The packs that sell a weapon's skin with a few extras.</summary>
public sealed class SkinTimedOffersConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;

    [ShortKey("B"), Replace]
    public List<CustomDayOfWeek> Days = [.. Enum.GetValues<CustomDayOfWeek>()];

    [ShortKey("C"), Replace]
    public List<TimedOfferTrigger> Triggers = [TimedOfferTrigger.GameLaunch, TimedOfferTrigger.MenuEnter];

    [ShortKey("D")]
    public int DurationHours = 24;

    [ShortKey("E")]
    public int MinLevelToShow = 20;

    [ShortKey("F")]
    public Currencies<int> Rewards = new() { Resources = { [InventoryType.Vuvarur] = 5 } };

    [ShortKey("J")]
    public string CoinRewardFormula = "{clc}*5";

    [ShortKey("H")]
    public int OfferValue = 225;

    /// <summary>The skins on sale. The game ships with none.</summary>
    [ShortKey("K"), Replace]
    public List<SkinTimedOffersSourceManager.Offer> Offers = [];

    public override string MinVersion => "4.1.0.0";
}
