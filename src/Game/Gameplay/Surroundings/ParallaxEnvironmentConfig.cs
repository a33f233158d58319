namespace Tumbrix.Gameplay.Surroundings;

/// <summary>The landscape of layers that part as the camera moves.</summary>
public sealed class ParallaxEnvironmentConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>How high the ground stands on the screen in the menu.</summary>
    [ShortKey("E")]
    public float MenuPixelsFromBottom = 800;

    [ShortKey("F")]
    public float MenuCameraSize = 6;

    public override string MinVersion => "1.0.0.0";
}
