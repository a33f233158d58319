namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>A visual effect that returns to its pool when it ends.</summary>
public class FxObject : Component
{
    /// <summary>How an effect ends by itself.</summary>
    public enum AutoDespawnMode
    {
        /// <summary>The effect doesn't end by itself.</summary>
        None = 0,

        /// <summary>The effect ends with its last particle, but after <see cref="MaxLifeTime"/> at the latest.</summary>
        WaitForParticles = 1,
        AfterDelay = 2,
    }

    public FxEnum FxType;
    public AutoDespawnMode DespawnMode = AutoDespawnMode.WaitForParticles;

    /// <summary>In seconds of game time.</summary>
    public float MaxLifeTime = 5;
    public Particles[] ParticleSystems = [];

    bool isRunningOut;

    public event Action<FxObject>? OnDespawned;

    internal bool IsSpawned { get; private set; }
    internal double SpawnTime { get; private set; } = double.NegativeInfinity;

    internal FxObjectPool? Pool { get; set; }

    protected override void OnUpdate()
    {
        var mode = isRunningOut ? AutoDespawnMode.WaitForParticles : DespawnMode;
        if (!IsSpawned || mode == AutoDespawnMode.None)
            return;
        if (Time.Now > SpawnTime + MaxLifeTime || mode == AutoDespawnMode.WaitForParticles && !HasParticles())
            Despawn();
    }

    /// <summary>Keeps a new copy from playing until it is spawned.</summary>
    internal void Init()
    {
        IsEnabled = false;
        StopParticles(clear: true);
    }

    internal void Spawn()
    {
        if (IsSpawned)
            return;
        IsSpawned = true;
        isRunningOut = false;
        SpawnTime = Time.Now;
        IsEnabled = true;
        foreach (var particles in ParticleSystems)
            particles.Play();
    }

    public virtual void Despawn()
    {
        if (!IsSpawned)
            return;
        IsSpawned = false;
        IsEnabled = false;
        StopParticles(clear: true);
        Pool?.Push(this);
        OnDespawned?.Invoke(this);
    }

    /// <summary>Emits no more particles. The effect ends with its last particle, or when its lifetime is over.</summary>
    internal void StopAndAutoDespawn()
    {
        StopParticles(clear: false);
        isRunningOut = true;
    }

    void StopParticles(bool clear)
    {
        foreach (var particles in ParticleSystems)
            particles.Stop(clear);
    }

    bool HasParticles()
    {
        foreach (var particles in ParticleSystems)
        {
            if (particles.IsPlaying || particles.Count > 0)
                return true;
        }
        return false;
    }
}
