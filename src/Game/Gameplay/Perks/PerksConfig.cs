/*
 * Holds the tunable numbers of the perks and answers the questions that depend on them. After a
 * win, PerksManager asks IsOfferDue whether cards are due, and it takes the limit for the current
 * level from CapAt. ShapeFor picks the slots of an offer, RerollCost prices a redraw, and Of finds
 * the settings of one kind. These methods only read the fields, so equal arguments give equal
 * answers until the settings change. Presets and PerksCaps are searched from the end, which makes
 * the order of their rows part of their meaning.
 */
namespace Tumbrix.Gameplay.Perks;

/// <summary>When perks are offered, how many may be held, and what each kind does. A kind that is left out is switched off.</summary>
public sealed class PerksConfig : RemoteConfigs
{
    /// <summary>Whether the player can open the list of perks and choose a perk before a level. Not needed for perks after a win.</summary>
    [ShortKey("A")]
    public bool Enabled;

    /// <summary>Whether a player without perks chooses one before the level.</summary>
    [ShortKey("A1")]
    public bool PreLevelEnabled;

    /// <summary>
    /// The first level number at which perks count, itself included. Below it, wins aren't counted
    /// towards an offer and perks can't join the run, but a level with temporary perks still
    /// accepts them.
    /// </summary>
    [ShortKey("B")]
    public int MinLevel;

    [ShortKey("V"), NotRead]
    public bool UseNewReviveUI = true;

    /// <summary>The number of wins from one offer to the next. The last entry repeats, unless it is 0.</summary>
    [ShortKey("C"), Replace]
    public int[] ChooseEachLevels = [1];

    /// <summary>
    /// Keep the rows in ascending order of wins, because ShapeFor takes the last row that fits. If
    /// it is empty, no offer has a shape.
    /// </summary>
    [ShortKey("D"), Replace]
    public PerksPresets[] Presets = [];

    /// <summary>Must be sorted by ascending level.</summary>
    [ShortKey("E"), Replace]
    public PerksCap[] PerksCaps = [];

    /// <summary>
    /// The price of the first reroll, since any multiplier to the power of 0 is 1. With 0, the
    /// price stays 0.
    /// </summary>
    [ShortKey("G")]
    public int RerollStartCost;

    /// <summary>
    /// Each further reroll multiplies the price by this. A start of 10 and a multiplier of 2 give
    /// 10, 20, 40; a multiplier of 1 keeps the price level.
    /// </summary>
    [ShortKey("H")]
    public int RerollCostMultiplier;

    /// <summary>
    /// The reroll count after which the price stops growing. With 10, 2 and a maximum of 2, the
    /// third reroll and all later ones cost 40.
    /// </summary>
    [ShortKey("I")]
    public int RerollMaxMultiplyCount;

    /// <summary>
    /// Starts as a disabled object and not as null, so that Of has something to return for a kind
    /// without settings. The other kinds below do the same. A new kind needs such a field, a key
    /// that is still free in this class, and an arm in Of.
    /// </summary>
    [ShortKey("J"), Replace]
    public BiggerBulletsPerkConfig BiggerBulletsPerkConfig = new() { Enabled = false };

    [ShortKey("K"), Replace]
    public BasePerkConfig CriticalDamageChancePerkConfig = new() { Enabled = false };

    [ShortKey("L"), Replace]
    public BasePerkConfig CriticalDamageMultiplierPerkConfig = new() { Enabled = false };

    [ShortKey("M"), Replace]
    public BasePerkConfig ExtraCannonPerkConfig = new() { Enabled = false };

    [ShortKey("N"), Replace]
    public BasePerkConfig ExtraDamagePerkConfig = new() { Enabled = false };

    [ShortKey("O"), Replace]
    public BasePerkConfig ExtraDamageForLevelsPerkConfig = new() { Enabled = false };

    [ShortKey("P"), Replace]
    public BasePerkConfig InstantKillChancePerkConfig = new() { Enabled = false };

    [ShortKey("Q"), Replace]
    public BasePerkConfig InvulnerabilityForLevelsPerkConfig = new() { Enabled = false };

    [ShortKey("R"), Replace]
    public BaseMissilePerkConfig MissilePerkConfig = new() { Enabled = false };

    [ShortKey("S"), Replace]
    public BasePerkConfig SmallCannonPerkConfig = new() { Enabled = false };

    [ShortKey("T"), Replace]
    public BasePerkConfig SpikedFloorPerkConfig = new() { Enabled = false };

    [ShortKey("U"), Replace]
    public BasePerkConfig SpikedFloorExtraDamagePerkConfig = new() { Enabled = false };

    /// <summary>
    /// The cannon weapons are kinds of their own, with switches separate from that of
    /// ExtraCannonPerkConfig.
    /// </summary>
    [ShortKey("W"), Replace]
    public BaseExtraCannonPerkConfig ExtraCannonWeaponDefaultConfig = new() { Enabled = false };

    [ShortKey("X"), Replace]
    public BaseExtraCannonPerkConfig ExtraCannonWeaponBoomerangConfig = new() { Enabled = false };

    [ShortKey("Y"), Replace]
    public BaseExtraCannonPerkConfig ExtraCannonWeaponSawConfig = new() { Enabled = false };

    [ShortKey("Z"), Replace]
    public BaseExtraCannonPerkConfig ExtraCannonWeaponShotgunConfig = new() { Enabled = false };

    [ShortKey("F"), Replace]
    public BaseMissilePerkConfig FlameMissilePerkConfig = new() { Enabled = false };

    [ShortKey("F1"), Replace]
    public BasePerkConfig FlameDurationPerkConfig = new() { Enabled = false };

    [ShortKey("F2"), Replace]
    public BasePerkConfig FlameDamagePerkConfig = new() { Enabled = false };

    [ShortKey("F3"), Replace]
    public BasePerkConfig FlameDamageSpeedPerkConfig = new() { Enabled = false };

    /// <summary>
    /// Of returns this as a BasePerkConfig, so code that needs the members of the more specific
    /// type must read the field itself.
    /// </summary>
    [ShortKey("F4"), Replace]
    public FlameUpgradePerkConfig FlameUpgradePerkConfig = new() { Enabled = false };

    [ShortKey("G1"), Replace]
    public BaseMissilePerkConfig FrostMissilePerkConfig = new() { Enabled = false };

    [ShortKey("G2"), Replace]
    public BasePerkConfig FrostDurationPerkConfig = new() { Enabled = false };

    [ShortKey("G3"), Replace]
    public BasePerkConfig FrostBladesCountPerkConfig = new() { Enabled = false };

    [ShortKey("G4"), Replace]
    public BasePerkConfig FrostBladesDamagePerkConfig = new() { Enabled = false };

    [ShortKey("G5"), Replace]
    public FrostUpgradePerkConfig FrostUpgradePerkConfig = new() { Enabled = false };

    [ShortKey("H1"), Replace]
    public BaseMissilePerkConfig ChainLightningMissilePerkConfig = new() { Enabled = false };

    public override string MinVersion => "1.0.0.0";

    /// <summary>
    /// Adds up the steps to find the wins that bring an offer: [2, 3] gives wins 2 and 5, then
    /// every third win. The default [1] gives an offer after each win.
    /// </summary>
    internal bool IsOfferDue(int levelsPassed)
    {
        // The win at which the step reached so far ends.
        int sum = 0;
        foreach (int step in ChooseEachLevels)
        {
            sum += step;
            if (sum == levelsPassed)
                return true;
        }
        // Beyond the list, the last step repeats from the final sum: with [2, 3], win 8 is due
        // because (8 - 5) % 3 is 0, and win 9 isn't. Requiring a last entry above 0 also keeps 0
        // from becoming the divisor, and makes an empty list offer nothing.
        return ChooseEachLevels is [.., > 0 and var last] && levelsPassed > sum && (levelsPassed - sum) % last == 0;
    }

    /// <summary>
    /// Takes the last row whose threshold has been reached, so a row stays in force until a later
    /// one fits. Null before the first threshold.
    /// </summary>
    internal PerksPresets? ShapeFor(int levelsPassed) =>
        Array.FindLast(Presets, shape => levelsPassed >= shape.MinPerksCount || levelsPassed >= shape.MaxPerksCount);

    /// <summary>
    /// With rows from level 1 and level 10, level 9 gets the first and level 10 the second. Null,
    /// below the first row or without rows, means no limit.
    /// </summary>
    internal PerksCap? CapAt(int level) => Array.FindLast(PerksCaps, row => row.FromLevel <= level);

    /// <summary>The price in diamonds after this many rerolls of the same offer.</summary>
    internal int RerollCost(int rerolls) =>
        (int)(RerollStartCost * MathF.Pow(RerollCostMultiplier, Mathf.Clamp(rerolls, 0, RerollMaxMultiplyCount)));

    /// <summary>
    /// Throws for PerkType.None too, so callers must rule out an empty draw first.
    /// </summary>
    public BasePerkConfig Of(PerkType type) =>
        type switch
        {
            PerkType.BiggerBullets => BiggerBulletsPerkConfig,
            PerkType.CriticalDamageChance => CriticalDamageChancePerkConfig,
            PerkType.CriticalDamageMultiplier => CriticalDamageMultiplierPerkConfig,
            PerkType.ExtraCannon => ExtraCannonPerkConfig,
            PerkType.ExtraDamage => ExtraDamagePerkConfig,
            PerkType.ExtraDamageForLevels => ExtraDamageForLevelsPerkConfig,
            PerkType.InstantKillChance => InstantKillChancePerkConfig,
            PerkType.InvulnerabilityForLevels => InvulnerabilityForLevelsPerkConfig,
            PerkType.Missile => MissilePerkConfig,
            PerkType.SmallCannon => SmallCannonPerkConfig,
            PerkType.SpikedFloor => SpikedFloorPerkConfig,
            PerkType.SpikedFloorExtraDamage => SpikedFloorExtraDamagePerkConfig,
            PerkType.ExtraCannonWeaponDefault => ExtraCannonWeaponDefaultConfig,
            PerkType.ExtraCannonWeaponBoomerang => ExtraCannonWeaponBoomerangConfig,
            PerkType.ExtraCannonWeaponSaw => ExtraCannonWeaponSawConfig,
            PerkType.ExtraCannonWeaponShotgun => ExtraCannonWeaponShotgunConfig,
            PerkType.FlameMissile => FlameMissilePerkConfig,
            PerkType.FlameDuration => FlameDurationPerkConfig,
            PerkType.FlameDamage => FlameDamagePerkConfig,
            PerkType.FlameDamageSpeed => FlameDamageSpeedPerkConfig,
            PerkType.FlameUpgrade => FlameUpgradePerkConfig,
            PerkType.FrostMissile => FrostMissilePerkConfig,
            PerkType.FrostDuration => FrostDurationPerkConfig,
            PerkType.FrostBladesCount => FrostBladesCountPerkConfig,
            PerkType.FrostBladesDamage => FrostBladesDamagePerkConfig,
            PerkType.FrostUpgrade => FrostUpgradePerkConfig,
            PerkType.ChainLightningMissile => ChainLightningMissilePerkConfig,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "There is no such kind of perk."),
        };

    /// <summary>The slots of an offer after a certain number of wins.</summary>
    public sealed class PerksPresets
    {
        /// <summary>
        /// Compared with the number of wins, not with the number of perks held.
        /// </summary>
        [ShortKey("A")]
        public int MinPerksCount = 1;

        [ShortKey("B")]
        public int MaxPerksCount = 2;

        [ShortKey("P"), Replace]
        public PerksPreset[] Presets = [];
    }

    /// <summary>The weight of one rarity in one slot of an offer.</summary>
    public sealed class PerksPreset
    {
        /// <summary>
        /// Several rows may share an id, because one row covers a single rarity of the slot.
        /// </summary>
        [ShortKey("I")]
        public int SlotId;

        [ShortKey("R")]
        public PerkRarity Rarity;

        [ShortKey("C")]
        public float Chance;
    }

    /// <summary>
    /// One step of the limit on held perks, in force until the level of the next row.
    /// </summary>
    public sealed class PerksCap
    {
        [ShortKey("A")]
        public int FromLevel;

        /// <summary>
        /// Choices stop once this many perks are held: with 3, a player with 2 can still choose,
        /// and one with 3 can't.
        /// </summary>
        [ShortKey("B")]
        public int Cap;
    }
}
