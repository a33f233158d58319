using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Abilities.Lasers;

/// <summary>The beams of the laser ultimate. The laser was once an ability, so this is still the configuration of an ability.</summary>
public sealed class LaserBeamConfig : AAbilityConfig
{
    /// <summary>Seconds between two ticks of damage.</summary>
    [ShortKey("Q")]
    public float DamageCooldown = 0.025f;

    [ShortKey("L"), Replace]
    public LaserBeamTierConfig[] Tiers =
    [
        Tier(charge: 12, damagePercent: 135, ballPercent: 5, seconds: 2.5f),
        Tier(charge: 12, damagePercent: 135, ballPercent: 10, seconds: 5),
        Tier(charge: 9, damagePercent: 135, ballPercent: 15, seconds: 5),
        Tier(charge: 9, damagePercent: 100, ballPercent: 25, seconds: 5, miniPercent: 40),
        Tier(charge: 9, damagePercent: 100, ballPercent: 35, seconds: 5, miniPercent: 40, sidePercent: 300),
    ];

    public LaserBeamConfig()
    {
        LevelToUnlock = 21;
        UpgradeStat = 0;
        UpgradePrices = PriceTable.Of(InventoryType.Diamond, "0", "500", "1500", "2500", "5000");
    }

    public override AbilityType Type => AbilityType.Laser;

    public override string BuiltInJsonText => LocalCopyText;

    public override LaserBeamTierConfig TierAt(int tierIndex) => Tiers.Row(tierIndex);

    static LaserBeamTierConfig Tier(
        float charge,
        float damagePercent,
        float ballPercent,
        float seconds,
        float? miniPercent = null,
        float? sidePercent = null
    ) =>
        new()
        {
            TimeToCharge = charge,
            DamagePercent = damagePercent,
            AddBallValuePercent = ballPercent,
            PlayingTime = seconds,
            CannonSpeedPercent = 100,
            MiniBeams = Beams(miniPercent),
            SideBeams = Beams(sidePercent),
        };

    static LaserBeamTierConfig.AdditionalBeamsConfig Beams(float? damagePercent) =>
        damagePercent is { } percent ? new() { Enabled = true, DamagePercent = percent } : new();
}

public sealed class LaserBeamTierConfig : AbilityTierConfig
{
    [ShortKey("D")]
    public string DamagePerSecondFormula = "{fs} + 1";

    /// <summary>How long the beams' effects last, in seconds. The ultimate decides how long the laser burns.</summary>
    [ShortKey("F")]
    public float PlayingTime = 5;

    [ShortKey("G")]
    public float CannonSpeedPercent = 60;

    /// <summary>The upward speed that a ball in the beam gains in every physics step.</summary>
    [ShortKey("H")]
    public float PushForce;

    /// <summary>The time scale of the slow motion that starts when the finger is lifted while the beam burns.</summary>
    [ShortKey("T")]
    public float TimeScale = 1;

    [ShortKey("J")]
    public AdditionalBeamsConfig MiniBeams = new();

    [ShortKey("K")]
    public AdditionalBeamsConfig SideBeams = new();

    /// <summary>A pair of beams beside the main one.</summary>
    public sealed class AdditionalBeamsConfig
    {
        /// <summary>Whether the item's screen lists these beams. The laser's template decides which tiers have them.</summary>
        [ShortKey("M")]
        public bool Enabled;

        [ShortKey("O"), NotRead]
        public float DamagePercent = 100;

        [ShortKey("D")]
        public string DamagePerSecondFormula = "{fs} + 1";
    }
}
