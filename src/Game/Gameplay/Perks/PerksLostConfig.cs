using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Perks;

/// <summary>The settings for buying back perks after a lost level.</summary>
public sealed class PerksLostConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;

    [ShortKey("B"), Replace]
    public PerksAmount[] Amounts = [];

    /// <summary>The price of the first perk, of the second and so on. The last price holds for all further perks.</summary>
    [ShortKey("C"), Replace]
    public Currencies<string>[] Prices = [];

    /// <summary>Perks of a rarity with a higher weight are more likely to be offered.</summary>
    [ShortKey("E"), Replace]
    public SerializableDictionary<PerkRarity, float> PerksWeights = [];

    public override string MinVersion => "1.0.0.0";

    /// <summary>If the number of held perks lies between two rows, the later row applies.</summary>
    internal PerksAmount GetPerksAmount(int total) =>
        Amounts is [var first, ..] && total >= first.FromQuantity
            ? Array.Find(Amounts, row => row.FromQuantity >= total) ?? Amounts[^1]
            : new();

    /// <summary>How many perks may be bought back, depending on how many the player held.</summary>
    public sealed class PerksAmount
    {
        [ShortKey("A")]
        public int FromQuantity;

        [ShortKey("B")]
        public int PerksToSelect;
    }
}
