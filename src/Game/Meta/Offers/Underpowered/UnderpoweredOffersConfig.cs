namespace Tumbrix.Meta.Offers.Underpowered;

/// <summary>
/// The pack for a player who has lost a level with items that are too weak for it, and how often the pack may be offered.
/// </summary>
public sealed class UnderpoweredOffersConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B")]
    public int DiamondRewardAmount = 700;

    [ShortKey("C")]
    public string CoinRewardFormula = "{clc}*10";

    [ShortKey("D")]
    public float MinDelayBetweenMinutes = 30;

    [ShortKey("E")]
    public int MinLevelsBetween = 3;

    [ShortKey("F")]
    public int DailyLimit = 5;

    [ShortKey("G")]
    public int MinLevelToShow = 6;

    [ShortKey("H")]
    public int OfferValue = 200;

    public override string MinVersion => "4.1.0.0";
}
