namespace Tumbrix.Gameplay.SpawnObjects.Mergers;

/// <summary>The force fields of the merger drone, indexed by <see cref="SpawnObjectConfig.SubTypeId"/>.</summary>
public sealed class MergerConfigs : RemoteConfigs
{
    /// <summary>Whether to show the reach of the field.</summary>
    [ShortKey("A")]
    public bool DebugViewEnabled;

    [ShortKey("C"), Replace]
    public MergerConfig[] Configs = [];

    public override string MinVersion => "3.4.0.0";
}

/// <summary>The force field of one tier of the merger drone.</summary>
public sealed class MergerConfig
{
    /// <summary>The damage to each caught ball in a second.</summary>
    [ShortKey("A")]
    public string DamageFormula = "{dps}";

    [ShortKey("B")]
    public float CatchRadius = 1;

    [ShortKey("C")]
    public float CatchDuration = 1;

    [ShortKey("D")]
    public float MoveDuration = 1;

    /// <summary>Whether a caught ball splits as usual if it bursts before the merge.</summary>
    [ShortKey("E")]
    public bool CaBallBeDivided;

    /// <summary>Multiplies the damage that a caught ball takes.</summary>
    [ShortKey("F")]
    public float BallDamageMultiplier = 1;

    [ShortKey("G")]
    public float DamageCooldown = 0.5f;

    [ShortKey("H")]
    public bool IsLatestTier;
}
