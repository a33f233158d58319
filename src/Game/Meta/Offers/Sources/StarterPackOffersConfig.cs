/*
 * Sets when the starter pack is offered and what it holds, for StarterPackOffersSourceManager to
 * read.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>The pack that a new player is offered once.</summary>
public sealed class StarterPackOffersConfig : RemoteConfigs
{
    /// <summary>
    /// Switching this off also ends a running pack, at the queue manager's next check.
    /// </summary>
    [ShortKey("A")]
    public bool Enabled;

    [ShortKey("B"), Replace]
    public List<TimedOfferTrigger> Triggers = [TimedOfferTrigger.GameLaunch];

    [ShortKey("C")]
    public int DurationHours = 48;

    /// <summary>
    /// Both level limits are inclusive, so by default levels 2 to 10 qualify.
    /// </summary>
    [ShortKey("D")]
    public int MinLevelToShow = 2;

    [ShortKey("E"), Replace]
    public Currencies<int> Rewards = new()
    {
        Resources =
        {
            [InventoryType.ShardAbilityTurret] = 10,
            [InventoryType.Diamond] = 100,
            [InventoryType.Vuvarur] = 5,
        },
    };

    /// <summary>
    /// The result replaces any coin amount in Rewards. Blank text leaves Rewards as they are.
    /// </summary>
    [ShortKey("F")]
    public string CoinRewardFormula = "{clc}*5";

    [ShortKey("G")]
    public int OfferValue = 150;

    [ShortKey("H")]
    public int MaxLevelToShow = 10;

    public override string MinVersion => "3.5.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}
