/*
 * Holds the settings that DailyTimedOfferSourceManager reads. As written here, the offer is off
 * and has no weekdays or triggers, so it depends on configured values to run.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>The pack of currencies that is offered on certain weekdays.</summary>
public sealed class DailyTimedOffersConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;

    [ShortKey("B")]
    public List<CustomDayOfWeek> Days = [];

    [ShortKey("C")]
    public List<TimedOfferTrigger> Triggers = [];

    [ShortKey("D")]
    public int DurationHours = 4;

    [ShortKey("E")]
    public int MinLevelToShow = 20;

    [ShortKey("F")]
    public Currencies<int> Rewards = new() { Resources = { [InventoryType.Diamond] = 2000, [InventoryType.Vuvarur] = 5 } };

    /// <summary>
    /// Passed with Rewards to Bundle, which makes one set of rewards from both.
    /// </summary>
    [ShortKey("G")]
    public string CoinRewardFormula = "{clc}*5";

    [ShortKey("H")]
    public int OfferValue = 200;

    public override string MinVersion => "3.4.0.0";
}
