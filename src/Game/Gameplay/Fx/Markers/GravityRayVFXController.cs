namespace Tumbrix.Gameplay.Fx.Markers;

/// <summary>Tells a shock wave how to use this effect.</summary>
public sealed class GravityRayVFXController : Component
{
    /// <summary>The effect is to grow with the wave.</summary>
    public bool UseScale;
}
