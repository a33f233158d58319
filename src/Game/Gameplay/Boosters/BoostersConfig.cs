using static Tumbrix.Gameplay.Boosters.BoostersType;

namespace Tumbrix.Gameplay.Boosters;

/// <summary>Settings of the boosters that the player picks before a level.</summary>
public sealed class BoostersConfig : RemoteConfigs
{
    [ShortKey("E")]
    public bool BoostersEnabled = true;

    [ShortKey("M")]
    public bool CanClaimMultiple = true;

    [ShortKey("Q")]
    public bool CanUnequip = true;

    /// <summary>Whether boosters can be kept in stock, and bought for diamonds.</summary>
    [ShortKey("R")]
    public bool BoosterAsResource = true;

    /// <summary>How many of each booster a player gets once for free.</summary>
    [ShortKey("A"), Replace]
    public SerializableDictionary<BoostersType, int> FreeBoosterResourcesCount = new()
    {
        [FastCharge] = 0,
        [Shield] = 0,
        [ExtraCannon] = 0,
        [DoubleDamage] = 0,
    };

    [ShortKey("L")]
    public int LevelToShow = 24;

    /// <summary>Double damage adds this to the usual damage factor of 1, and multiplies the damage of some attacks by this.</summary>
    [ShortKey("D")]
    public float BulletDamageMultiplier = 1.5f;

    [ShortKey("F")]
    public float FastChargeAbilityMultiplier = 1.5f;

    [ShortKey("U")]
    public float FastChargeUltimateDropTimeFactor = 0.66f;

    /// <summary>The boosters on offer, in the order of their buttons.</summary>
    [ShortKey("B"), Replace]
    public BoostersType[] Boosters = [FastCharge, Shield, ExtraCannon, DoubleDamage];

    /// <summary>The prices in diamonds.</summary>
    [ShortKey("C"), Replace]
    public SerializableDictionary<BoostersType, int> BoostersCost = new()
    {
        [FastCharge] = 150,
        [Shield] = 100,
        [ExtraCannon] = 200,
        [DoubleDamage] = 250,
    };

    [ShortKey("G")]
    public int DestroyExplosionSpawnObjectId;

    [ShortKey("H")]
    public int DestroyExplosionLevelTypeSnakeSpawnObjectId;

    [ShortKey("I")]
    public float HuntersMarkDamageMultiplier;

    /// <summary>Seconds before each new mark.</summary>
    [ShortKey("J")]
    public float HuntersMarkCooldown;

    /// <summary>How many of a snake's first balls are searched for a ball with a prize.</summary>
    [ShortKey("K")]
    public int HuntersMarkSnakeBubbleRange;

    /// <summary>How many of a snake's first balls are searched for a plain ball if no ball with a prize was found.</summary>
    [ShortKey("N")]
    public int HuntersMarkSnakeNormalRange;

    public override string MinVersion => "4.0.0.0";
}
