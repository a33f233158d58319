using Tumbrix.Gameplay.Balls;
using Tumbrix.Meta.Rewards;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>How dragons fly and fight.</summary>
[NotYet("Only what the spawner asks.")]
public sealed class DragonBallConfig : RemoteConfigs
{
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] ChestReward = [];

    [ShortKey("D")]
    public float MinHeight = 8;

    [ShortKey("E")]
    public float MaxHeight = 10;

    [ShortKey("K")]
    public BallType SpawnBallTypeOnDeath = BallType.Glass;

    [ShortKey("L")]
    public float BigBallAppearanceDuration = 1.47f;

    [ShortKey("M")]
    public float MediumBallAppearanceDuration = 1.029f;

    /// <summary>How many smallest balls a big dragon counts as.</summary>
    [ShortKey("N")]
    public int BigBallAmount = 2;

    [ShortKey("P")]
    public int MediumBallAmount = 1;

    public override string MinVersion => "1.0.0.0";
}
