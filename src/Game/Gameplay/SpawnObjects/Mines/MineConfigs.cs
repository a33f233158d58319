namespace Tumbrix.Gameplay.SpawnObjects.Mines;

/// <summary>The mines of the miner drone, with one row for each tier of the drone.</summary>
public sealed class MineConfigs : RemoteConfigs
{
    /// <summary>Whether to mark the centre of the blast while its wave grows.</summary>
    [ShortKey("A")]
    public bool DebugViewEnabled;

    [ShortKey("C"), Replace]
    public MineConfig[] Configs = [];

    public override string MinVersion => "3.3.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}

/// <summary>One tier of the mine.</summary>
public sealed class MineConfig
{
    [ShortKey("D")]
    public string DamageFormula = "((1+{fs}*0.1)*(3+{fs})*1.6)";

    [ShortKey("F")]
    public float ShockWaveForce = 1;

    /// <summary>How much the wave's scale grows in a second. At scale 1, the wave has the default radius.</summary>
    [ShortKey("W")]
    public float ShockWaveScaleSpeed = 25;

    [ShortKey("R")]
    public float ShockWaveDefaultRadius = 0.6f;
}
