namespace Tumbrix.Gameplay.Fx.Visuals;

/// <summary>Starts the particles of this object and its children at a random point of their cycle, so that copies look different.</summary>
[Unused("no effect has one")]
sealed class ParticlesRandomPlaybackOffset : Component
{
    bool isDue;

    protected override void OnEnable() => isDue = true;

    protected override void OnUpdate()
    {
        if (!isDue)
            return;
        isDue = false;
        var share = Rng.Look.Unit();
        foreach (var particles in Object.All<Particles>())
            particles.Time = share * particles.Duration;
    }
}
