using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects.Lightnings;

/// <summary>The beam between the twin drones, with a row for each tier of the drones.</summary>
public sealed class LightningConfigs : RemoteConfigs
{
    /// <summary>Whether to show the area in which the beam touches balls.</summary>
    [ShortKey("A")]
    public bool DebugViewEnabled;

    [ShortKey("C"), Replace]
    public LightningConfig[] Configs =
    [
        .. Enumerable
            .Range(0, AItem.MaxLevel)
            .Select(_ => new LightningConfig
            {
                LightningDamageFormula = "{dps}*0.002",
                SpeedMultiplier = 0.2f,
                VelocityMultiplierX = 0,
                VelocityMultiplierY = 0,
                Thickness = 0.5f,
            }),
    ];
}

/// <summary>The settings of the beam for one tier of the drones.</summary>
public sealed class LightningConfig
{
    /// <summary>The damage for each second of contact.</summary>
    [ShortKey("A")]
    public string LightningDamageFormula = "{dps}";

    [ShortKey("B")]
    public float SpeedMultiplier = 1;

    [ShortKey("C")]
    public float VelocityMultiplierX = 1;

    [ShortKey("D")]
    public float VelocityMultiplierY = 1;

    [ShortKey("E")]
    public float Thickness = 1;

    [ShortKey("F")]
    public float DamageCooldown = 0.5f;
}
