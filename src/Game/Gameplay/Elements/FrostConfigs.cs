namespace Tumbrix.Gameplay.Elements;

/// <summary>The tiers of the frost that a missile or a blade leaves on a ball.</summary>
public sealed class FrostConfigs : RemoteConfigs
{
    [ShortKey("C"), Replace]
    public FrostConfig[] Configs = [];

    public override string MinVersion => "1.0.0.0";
}

public sealed class FrostConfig
{
    [ShortKey("A")]
    public int SubTypeId;

    /// <summary>For each tick.</summary>
    [ShortKey("B")]
    public string DamageFormula = "{dps}";

    [ShortKey("C")]
    public float DamageCooldown = 0.5f;

    /// <summary>Seconds until it shatters; with 0 it does so only when its ball bursts.</summary>
    [ShortKey("D")]
    public float Lifetime = 1;

    [ShortKey("E")]
    public bool SpawnFrostBlades = true;

    /// <summary>Not read.</summary>
    [ShortKey("F")]
    public float FreezeDuration = 3;

    [ShortKey("G")]
    public int FrostBladesSpawnObjectId;
}
