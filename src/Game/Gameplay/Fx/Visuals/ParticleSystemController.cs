namespace Tumbrix.Gameplay.Fx.Visuals;

/// <summary>Plays, pauses and stops particles at set times, over and over.</summary>
[Unused("no effect has one")]
sealed class ParticleSystemController : Component
{
    public ParticleSystemAction[] Actions = [];

    /// <summary>Whether the actions are carried out.</summary>
    public bool Preview;

    readonly List<Schedule> schedules = [];

    protected override void OnCreate()
    {
        foreach (var particles in Actions.SelectMany(action => action.ParticleSystems).Distinct())
            schedules.Add(
                new(particles, [.. Actions.Where(action => action.ParticleSystems.Contains(particles)).OrderBy(action => action.Delay)])
            );
    }

    protected override void OnUpdate()
    {
        if (!Preview)
            return;
        foreach (var schedule in schedules)
            schedule.Advance();
    }

    sealed class Schedule(Particles particles, ParticleSystemAction[] steps)
    {
        int next;
        double? startTime;

        public void Advance()
        {
            startTime ??= Time.Now;
            for (; next < steps.Length && (steps[next].Action == ParticleActionType.Play || particles.IsAlive); next++)
            {
                if (Time.Now - startTime < steps[next].Delay)
                    return;
                Take(steps[next].Action);
            }
            // Starts over, because all steps are done or no particles are left to pause or stop.
            next = 0;
            startTime = null;
        }

        void Take(ParticleActionType action)
        {
            if (action == ParticleActionType.Pause)
                particles.Pause();
            else if (action == ParticleActionType.Stop)
                particles.Stop(clear: true);
            else
            {
                particles.Play();
                startTime = Time.Now;
            }
        }
    }
}

/// <param name="Delay">Seconds since the timeline began, or since the particles were last played.</param>
sealed record ParticleSystemAction(ParticleActionType Action, float Delay, params Particles[] ParticleSystems);

enum ParticleActionType
{
    Pause = 0,
    Stop = 1,
    Play = 2,
}
