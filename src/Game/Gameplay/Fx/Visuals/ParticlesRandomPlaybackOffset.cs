namespace Tumbrix.Gameplay.Fx.Visuals;

/// <summary>Starts the particles here and below somewhere in their cycle, so that copies of an effect don't run in step.</summary>
[Unused("no effect has one")]
sealed class ParticlesRandomPlaybackOffset : Component
{
    bool isDue;

    protected override void OnEnable() => isDue = true;

    // Not on enabling: particles below wake after this and would begin anew.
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
