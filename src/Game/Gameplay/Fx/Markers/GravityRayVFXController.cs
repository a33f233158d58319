namespace Tumbrix.Gameplay.Fx.Markers;

/// <summary>Tells a shock wave how to use this effect.</summary>
public sealed class GravityRayVFXController : Component
{
    /// <summary>Whether the effect grows with the wave.</summary>
    public bool UseScale;
}
