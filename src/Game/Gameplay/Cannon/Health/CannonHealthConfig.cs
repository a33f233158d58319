namespace Tumbrix.Gameplay.Cannon.Health;

/// <summary>Settings for a cannon that can take more than one hit.</summary>
public sealed class CannonHealthConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;

    [ShortKey("B")]
    public string FullHealthFormula = "1000";

    /// <summary>How many seconds the cannon is safe after a hit that it survived.</summary>
    [ShortKey("C")]
    public float CannonDamageImmortalityTime = 0.5f;

    public override string MinVersion => "3.6.0.0";
}
