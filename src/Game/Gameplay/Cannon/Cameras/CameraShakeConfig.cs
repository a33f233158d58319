namespace Tumbrix.Gameplay.Cannon.Cameras;

/// <summary>How each event shakes the camera. An event without an entry doesn't shake it.</summary>
public sealed class CameraShakeConfig : RemoteConfigs
{
    [ShortKey("A"), Replace]
    public List<CameraShakeData> ShakeData = [];

    public override string MinVersion => "3.9.0.0";
}

/// <summary>One kind of shake.</summary>
public sealed class CameraShakeData
{
    [ShortKey("A")]
    public CameraShakeType ShakeType;

    [ShortKey("B")]
    public bool Enabled;

    [ShortKey("C")]
    public float Duration;

    /// <summary>The strength in world units. The signal that asks for the shake can increase it.</summary>
    [ShortKey("D")]
    public float Power;
}
