namespace Tumbrix.Gameplay.Perks;

/// <summary>The fourth card of an offer, which comes by chance and has a price.</summary>
public sealed class ExtraPerkConfig : RemoteConfigs
{
    /// <summary>Whether perks are offered after a win at all, with or without the fourth card.</summary>
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B")]
    public float StartingChancePercent = 8;

    /// <summary>Added to the chance when the offer after a win has no fourth card.</summary>
    [ShortKey("C")]
    public float DeltaChancePercent = 23;

    /// <summary>The price of a rare fourth card. An uncommon card costs a video or a ticket instead.</summary>
    [ShortKey("D")]
    public int RareDiamondsCost = 100;

    [ShortKey("E"), Replace]
    public PerkWeightGroup[] UncommonWeightGroups = [];

    [ShortKey("F"), Replace]
    public PerkWeightGroup[] RareWeightGroups = [];

    public override string MinVersion => "1.0.0.0";

    /// <summary>Kinds of perk that are equally likely. The weights also affect how often the card is rare instead of uncommon.</summary>
    public sealed class PerkWeightGroup
    {
        [ShortKey("W")]
        public float Weight;

        [ShortKey("P"), Replace]
        public PerkType[] Perks = [];
    }
}
