namespace Tumbrix.Gameplay.Fx.Markers;

/// <summary>The particles of an effect that take the colour of what it is about.</summary>
sealed class ParticleColorController : Component
{
    public Particles[] Particles = [];

    public void SetParticleColor(Color color)
    {
        foreach (var each in Particles)
            each.Color = color;
    }
}
