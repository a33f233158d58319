namespace Tumbrix.Gameplay.Fx.Visuals;

/// <summary>Starts the particles here and below somewhere in their cycle, so that copies of an effect don't run in step.</summary>
[Unused("no effect has one")]
sealed class ParticlesRandomPlaybackOffset : Component
{
    bool isDue;

    protected override void OnEnable() => isDue = true;

    // This can't be done in OnEnable: particles below are enabled later and would start from the beginning.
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
