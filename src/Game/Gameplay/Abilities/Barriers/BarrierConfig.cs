using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.Barriers;

/// <summary>The barrier: a roof over the cannon that bounces balls away and hurts them.</summary>
public sealed class BarrierConfig : AAbilityConfig
{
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

    public override string BuiltInJsonText =>
        """
            {"U":1,"S":0,"P":1,"_B":0,"L":[
              {"T":5,"B":100,"F":"(1+{fs}*0.1)*(3+{fs})*1","E":4,"A":12,"G":false},
              {"T":5,"B":200,"F":"(1+{fs}*0.1)*(3+{fs})*2","E":8,"A":12,"G":false},
              {"T":6,"B":200,"F":"(1+{fs}*0.1)*(3+{fs})*2","E":12,"A":12,"G":false},
              {"T":7,"B":200,"F":"(1+{fs}*0.1)*(3+{fs})*2","E":16,"A":12,"G":true},
              {"T":7,"B":300,"F":"(1+{fs}*0.1)*(3+{fs})*3","E":20,"A":12,"G":true}],
             "_A":[{"A":{"20":"0","160":"10"}},{"A":{"20":"200","160":"25"}},{"A":{"20":"300","160":"50"}},
              {"A":{"20":"500","160":"100"}},{"A":{"20":"1000","160":"250"}}]}
            """;

    public override BarrierTierConfig TierAt(int tierIndex) => Tiers.Row(tierIndex);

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
    [ShortKey("T")]
    public float PlayingTime = 5;

    /// <summary>It stays over the cannon.</summary>
    [ShortKey("G")]
    public bool Follow;

    [ShortKey("F")]
    public string DamageFormula = "{fs} + 1";
}
