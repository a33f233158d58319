namespace Tumbrix.Gameplay.Fx;

/// <summary>The rhythm in which the glows around the screen blink.</summary>
public sealed class ChargedFullScreenFxConfig : RemoteConfigs
{
    /// <summary>Seconds for which a glow is shown.</summary>
    [ShortKey("B")]
    public float AbilityFullScreenFxDuration = 2;

    /// <summary>Seconds for which a glow is hidden.</summary>
    [ShortKey("C")]
    public float AbilityFullScreenFxTimeout = 5;

    public override string MinVersion => "4.1.0.0";
}
