namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>The landscape whose layers shift against each other as the camera moves.</summary>
public sealed class ParallaxEnvironmentConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("C")]
    public bool NewBridgeHealthBar;

    /// <summary>How high the ground stands on the screen in the menu.</summary>
    [ShortKey("E")]
    public float MenuPixelsFromBottom = 800;

    [ShortKey("F")]
    public float MenuCameraSize = 6;

    [ShortKey("G"), Replace]
    public List<MaterialHsvConfig> MaterialsHsv = [];

    [ShortKey("H")]
    public bool IsAlternativeTemplate;

    /// <summary>Whether the menu shows the landscape without the colour shifts of <see cref="MaterialsHsv"/>.</summary>
    [ShortKey("I")]
    public bool IsDefaultHsvInMenu;

    [ShortKey("J")]
    public float MenuHsvTransitionDuration = 1;

    public override string MinVersion => "1.0.0.0";
}

/// <summary>How the colours of one group of the landscape's pictures are shifted.</summary>
public sealed class MaterialHsvConfig
{
    [ShortKey("A")]
    public string Id = "";

    /// <summary>The shift of the hue, in degrees.</summary>
    [ShortKey("B")]
    public float Hue;

    [ShortKey("C")]
    public float Saturation = 1;

    [ShortKey("D")]
    public float Brightness = 1;
}
