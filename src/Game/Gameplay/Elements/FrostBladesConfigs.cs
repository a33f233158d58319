namespace Tumbrix.Gameplay.Elements;

/// <summary>The tiers of the blades that fly off when the frost on a ball shatters.</summary>
public sealed class FrostBladesConfigs : TierConfigs<FrostBladesConfig>;

public sealed class FrostBladesConfig
{
    [ShortKey("A"), NotRead]
    public int SubTypeId;

    /// <summary>The number of blades, without those that perks add.</summary>
    [ShortKey("B")]
    public int BladesCount;

    [ShortKey("C")]
    public string DamageFormula = "{dps}";

    [ShortKey("D")]
    public float Speed = 3;

    [ShortKey("E")]
    public float Size = 1;

    /// <summary>Whether a blade disappears when it hurts a ball.</summary>
    [ShortKey("F")]
    public bool CanBeDestroyed;

    [ShortKey("G")]
    public bool CanFreezeBall;

    /// <summary>The chance that a blade freezes a ball, from 0 to 1.</summary>
    [ShortKey("H")]
    public float FreezeChance;

    [ShortKey("I")]
    public int FrostSpawnObjectId;
}
