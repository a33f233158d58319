namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>An effect that its user hurries on while it plays; every spawn starts at the default speeds.</summary>
public sealed class FxObjectSimulationSpeed : FxObjectWithSpriteMask
{
    public SimulationSpeed[] SimulationSpeeds = [];

    protected override void OnEnable() => ResetSpeeds();

    protected override void OnDisable() => ResetSpeeds();

    void ResetSpeeds()
    {
        foreach (var speed in SimulationSpeeds)
            speed.ParticleSystem.Speed = speed.DefaultSpeed;
    }

    /// <summary>The range that the clock of some particles may be moved in.</summary>
    public sealed record SimulationSpeed(Particles ParticleSystem, float DefaultSpeed, float MinSpeed, float MaxSpeed);
}
