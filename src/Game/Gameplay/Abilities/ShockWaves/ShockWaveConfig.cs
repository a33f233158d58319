using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.ShockWaves;

/// <summary>The shock wave: a ring that grows from the cannon, and hurts and throws back every ball it meets.</summary>
public sealed class ShockWaveConfig : AAbilityConfig
{
    /// <summary>Real seconds.</summary>
    [ShortKey("Y")]
    public float PlayingTime = 2;

    [ShortKey("L"), Replace]
    public ShockWaveTierConfig[] Tiers =
    [
        new()
        {
            TimeToCharge = 8,
            DamagePercent = 20,
            AddBallValuePercent = 4,
        },
        new()
        {
            TimeToCharge = 8,
            DamagePercent = 40,
            AddBallValuePercent = 8,
        },
        new()
        {
            TimeToCharge = 6,
            DamagePercent = 40,
            AddBallValuePercent = 12,
        },
        new()
        {
            TimeToCharge = 6,
            DamagePercent = 80,
            AddBallValuePercent = 16,
        },
        new()
        {
            TimeToCharge = 6,
            DamagePercent = 55,
            AddBallValuePercent = 20,
            Double = true,
        },
    ];

    public ShockWaveConfig()
    {
        LevelToUnlock = 41;
        OrderToDisplay = 1;
    }

    public override AbilityType Type => AbilityType.ShockWave;

    public override string BuiltInJsonText =>
        """
            {"U":1,"S":0,"P":1,"_B":1,"L":[
              {"B":20,"F":"(1+{fs}*0.1)*(3+{fs})*0.3333","H":1,"G":false,"A":8,"E":4},
              {"B":40,"F":"(1+{fs}*0.1)*(3+{fs})*0.6","H":1,"G":false,"A":8,"E":8},
              {"B":40,"F":"(1+{fs}*0.1)*(3+{fs})*0.6","H":1,"G":false,"A":6,"E":12},
              {"B":80,"F":"(1+{fs}*0.1)*(3+{fs})*0.9","H":1,"G":false,"A":6,"E":16},
              {"B":55,"F":"(1+{fs}*0.1)*(3+{fs})*0.55","H":1,"G":true,"A":6,"E":20}],
             "_A":[{"A":{"20":"0","161":"10"}},{"A":{"20":"200","161":"25"}},{"A":{"20":"300","161":"50"}},
              {"A":{"20":"500","161":"100"}},{"A":{"20":"1000","161":"250"}}]}
            """;

    public override ShockWaveTierConfig TierAt(int tierIndex) => Tiers.Row(tierIndex);
}

/// <summary>One tier of the shock wave. Without a damage percent it only pushes.</summary>
public sealed class ShockWaveTierConfig : AbilityTierConfig
{
    [ShortKey("H")]
    public float PushForce = 1;

    /// <summary>A second wave follows the first.</summary>
    [ShortKey("G")]
    public bool Double;

    [ShortKey("F")]
    public string DamageFormula = "{fs} + 1";
}
