/*
 * Holds the values StunnerController reads when a burst starts: the sub type picks the row, which
 * sets the damage, the reach and how long the rings last.
 */
namespace Tumbrix.Gameplay.SpawnObjects.Stunners;

/// <summary>The stunner's bursts, indexed by <see cref="SpawnObjectConfig.SubTypeId"/>.</summary>
public sealed class StunnerConfigs : RemoteConfigs
{
    [ShortKey("C"), Replace]
    public StunnerConfig[] Configs =
    [
        new()
        {
            DamageFormula = "1",
            ColliderRadius = 5,
            Lifetime = 0.5f,
        },
    ];

    public override string MinVersion => "4.1.0.0";
}

/// <summary>One kind of burst.</summary>
public sealed class StunnerConfig
{
    [ShortKey("C")]
    public float ColliderRadius = 1;

    /// <summary>
    /// Seconds until the rings stop and the object ends; 0 or less schedules no end.
    /// </summary>
    [ShortKey("L")]
    public float Lifetime = 1;

    [ShortKey("D")]
    public string DamageFormula = "{dps}";

    [ShortKey("S"), NotRead]
    public float StunDuration = 1;
}
