namespace Tumbrix.Meta.MapEvent;

/// <summary>The territory map.</summary>
[NotYet("There is no map.")]
public sealed class MapEventConfig : RemoteConfigs
{
    [ShortKey("AE")]
    public float BonusMetalMultiplier = 1;

    public bool IsEnabled => false;

    public override string MinVersion => "1.0.0.0";

    [ShortKey("A4")]
    public int LevelToUnlock;
}
