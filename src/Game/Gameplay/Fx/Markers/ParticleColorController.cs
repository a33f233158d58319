namespace Tumbrix.Gameplay.Fx.Markers;

/// <summary>The particles of an effect that take the colour of the thing it belongs to, such as a ball.</summary>
sealed class ParticleColorController : Component
{
    public Particles[] Particles = [];

    public void SetParticleColor(Color color)
    {
        foreach (var each in Particles)
            each.Color = color;
    }
}
