/*
 * Holds the barrier's settings, one row per tier, with built-in values for each. TierAt picks the
 * row, from which BarrierController takes the duration and whether to follow the cannon. The
 * damage comes from the row's formula, which the ability controller passes to DamageOf.
 */
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.Barriers;

/// <summary>The barrier: a roof over the cannon that bounces balls away and hurts them.</summary>
public sealed class BarrierConfig : AAbilityConfig
{
    /// <summary>
    /// Only Y and Z hold on the field, because BarrierController replaces X with a position taken
    /// from the cannon.
    /// </summary>
    internal static readonly Vector3 BarrierPosition = new(0, 3, 0);

    [ShortKey("L"), Replace]
    public BarrierTierConfig[] Tiers =
    [
        Tier(damagePercent: 0, ballPercent: 4, seconds: 4, follows: false),
        Tier(damagePercent: 100, ballPercent: 8, seconds: 4, follows: false),
        Tier(damagePercent: 100, ballPercent: 12, seconds: 6, follows: false),
        Tier(damagePercent: 100, ballPercent: 16, seconds: 7, follows: true),
        Tier(damagePercent: 300, ballPercent: 20, seconds: 7, follows: true),
    ];

    public BarrierConfig() => LevelToUnlock = 31;

    public override AbilityType Type => AbilityType.Barrier;

    public override string BuiltInJsonText => LocalCopyText;

    public override BarrierTierConfig TierAt(int tierIndex) => Tiers.Row(tierIndex);

    /// <summary>
    /// All built-in tiers charge in 12 seconds instead of the inherited 4, and keep the default
    /// DamageFormula because it isn't set here.
    /// </summary>
    static BarrierTierConfig Tier(float damagePercent, float ballPercent, float seconds, bool follows) =>
        new()
        {
            TimeToCharge = 12,
            DamagePercent = damagePercent,
            AddBallValuePercent = ballPercent,
            PlayingTime = seconds,
            Follow = follows,
        };
}

/// <summary>One tier of the barrier.</summary>
public sealed class BarrierTierConfig : AbilityTierConfig
{
    /// <summary>
    /// BarrierController raises this to at least one frame, so 0 still gives a barrier that stands
    /// briefly and then collapses.
    /// </summary>
    [ShortKey("T")]
    public float PlayingTime = 5;

    /// <summary>Whether the barrier moves with the cannon.</summary>
    [ShortKey("G")]
    public bool Follow;

    [ShortKey("F")]
    public string DamageFormula = "{fs} + 1";
}
