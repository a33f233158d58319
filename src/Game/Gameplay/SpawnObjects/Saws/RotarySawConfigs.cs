namespace Tumbrix.Gameplay.SpawnObjects.Saws;

/// <summary>The sets of blades that circle a cannon with the saw weapon. The sub type of a spawn object picks the set.</summary>
public sealed class RotarySawConfigs : RemoteConfigs
{
    [ShortKey("C"), Replace]
    public RotarySawConfig[] Configs = [];

    public override string MinVersion => "3.3.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}

/// <summary>One set of blades.</summary>
public sealed class RotarySawConfig
{
    [ShortKey("C"), Replace]
    public SawConfig[] SawConfigs = [new(), new() { RadiusY = 2.5f }];

    /// <summary>The damage for each second of contact.</summary>
    [ShortKey("D")]
    public string DamageFormula = "{dps} * 0.5";

    [ShortKey("P")]
    public float PushForce = 0.5f;

    [ShortKey("S")]
    public float DamageCooldown = 0.5f;
}

/// <summary>One blade and the ellipse that it runs on.</summary>
public sealed class SawConfig
{
    /// <summary>Despite the name, true means counter-clockwise.</summary>
    [ShortKey("C")]
    public bool Clockwise = true;

    /// <summary>Whether the blade breaks at the first ball that it touches.</summary>
    [ShortKey("D")]
    public bool CanDestroy;

    [ShortKey("S")]
    public float Size = 1;

    [ShortKey("Z")]
    public float OffsetX;

    [ShortKey("W")]
    public float OffsetY;

    [ShortKey("X")]
    public float RadiusX = 2;

    [ShortKey("Y")]
    public float RadiusY = 2;

    /// <summary>How fast the blade runs along the ellipse, in radians a second.</summary>
    [ShortKey("F")]
    public float Speed = 1;

    /// <summary>How fast the blade spins, in degrees a second.</summary>
    [ShortKey("R")]
    public float RotationSpeed = 1;

    /// <summary>Where on the ellipse the blade starts, in degrees.</summary>
    [ShortKey("A")]
    public float InitialAngle;
}
