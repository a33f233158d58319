namespace Tumbrix.Gameplay.Fx.Markers;

/// <summary>Gives the tinted particles of an effect a colour, such as the colour of its ball.</summary>
sealed class ParticleColorController : Component
{
    public Particles[] Particles = [];

    public void SetParticleColor(Color color)
    {
        foreach (var each in Particles)
            each.Color = color;
    }
}
