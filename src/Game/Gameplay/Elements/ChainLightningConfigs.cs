namespace Tumbrix.Gameplay.Elements;

/// <summary>The tiers of the lightning that strikes a ball hit by a missile, and then jumps to other balls.</summary>
public sealed class ChainLightningConfigs : TierConfigs<ChainLightningConfig>;

public sealed class ChainLightningConfig
{
    [ShortKey("A"), NotRead]
    public int SubTypeId;

    /// <summary>One entry for each strike; there must be at least one.</summary>
    [ShortKey("C"), Replace]
    public ChainLightningHitConfig[] HitConfigs = [];
}

public sealed class ChainLightningHitConfig
{
    [ShortKey("A")]
    public string DamageFormula = "{dps}";

    /// <summary>How far from this strike's ball the next ball may be.</summary>
    [ShortKey("B")]
    public float RadiusForNextTarget = 1;

    /// <summary>The spark's speed on its way to this strike's ball.</summary>
    [ShortKey("C")]
    public float Speed = 1;

    [ShortKey("D")]
    public float SlowdownRatio = 1;

    [ShortKey("E")]
    public float SlowdownDuration;
}
