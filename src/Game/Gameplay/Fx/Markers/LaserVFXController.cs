namespace Tumbrix.Gameplay.Fx.Markers;

/// <summary>Lists the parts of a beam's effect that the laser adjusts when it shows the beam.</summary>
public sealed class LaserVFXController : Component
{
    public Particles[] LifetimeEffects = [];
    public SceneObject[] DisabledObjects = [];

    /// <summary>Whether the beam switches <see cref="DisabledObjects"/> on instead of off.</summary>
    public bool IsNewGlowEffect;

    /// <summary>The particles that stay visible while the beam is on.</summary>
    public IReadOnlyList<Particles> GetLifetimeEffects() => LifetimeEffects;

    public void ManageDisabledObjects(bool enable)
    {
        foreach (var part in DisabledObjects)
            part.IsActive = enable;
    }
}
