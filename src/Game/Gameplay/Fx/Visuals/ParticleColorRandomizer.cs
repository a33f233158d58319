namespace Tumbrix.Gameplay.Fx.Visuals;

/// <summary>Gives the particles of this object and its children one colour out of several.</summary>
[Unused("no effect has one")]
sealed class ParticleColorRandomizer : Component
{
    public bool RefreshOnEnable;
    public Color[] ColorVariants = [];

    protected override void OnEnable()
    {
        if (RefreshOnEnable)
            Refresh();
    }

    public void Refresh()
    {
        if (ColorVariants.Length == 0)
            return;
        var color = ColorVariants[Rng.Look.Range(0, ColorVariants.Length)];
        foreach (var particles in Object.All<Particles>())
            particles.Color = color;
    }
}
