namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>An effect whose speed can change while it plays. Every spawn starts at the default speeds.</summary>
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

    /// <summary>How slowly and how fast some particles may play.</summary>
    public sealed record SimulationSpeed(Particles ParticleSystem, float DefaultSpeed, float MinSpeed, float MaxSpeed);
}
