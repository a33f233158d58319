namespace Tumbrix.Gameplay.Elements;

/// <summary>The tiers of the frost that a missile or a blade leaves on a ball.</summary>
public sealed class FrostConfigs : TierConfigs<FrostConfig>;

public sealed class FrostConfig : ElementConfig
{
    [ShortKey("E")]
    public bool SpawnFrostBlades = true;

    [ShortKey("F"), NotRead]
    public float FreezeDuration = 3;

    [ShortKey("G")]
    public int FrostBladesSpawnObjectId;
}
