/*
 * Builds fixed perk lists for the Sample methods of the screens and views, without any game state.
 */
namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Made-up perks for the gallery.</summary>
static class PerkSamples
{
    /// <summary>
    /// Each read builds new perks, so keep the array in a local where the same instances are needed
    /// twice.
    /// </summary>
    public static PerkData[] Offer =>
        [
            Perk(PerkType.ExtraDamage, PerkRarity.Common),
            Perk(PerkType.FrostMissile, PerkRarity.Uncommon),
            Perk(PerkType.FlameUpgrade, PerkRarity.Rare),
        ];

    public static PerkData[] Run =>
        [
            .. Offer,
            Perk(PerkType.SpikedFloor, PerkRarity.Common),
            Perk(PerkType.ExtraCannon, PerkRarity.Rare),
            Perk(PerkType.SmallCannon, PerkRarity.Common),
        ];

    public static PerkData Perk(PerkType type, PerkRarity rarity) => new() { Type = type, Rarity = rarity };
}
