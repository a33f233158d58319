namespace Tumbrix.Autoplay;

/// <summary>How well a <see cref="Pilot"/> plays. The defaults are a person of middling skill, whom the levels are tuned for.</summary>
public sealed record Skill
{
    public static readonly Skill Middling = new();

    /// <summary>Reacts later than the middling player. The levels are tuned so that this player doesn't get stuck either.</summary>
    public static readonly Skill Slow = new()
    {
        Reaction = 0.35f,
        Deliberation = 0.25f,
        Attention = 3,
        Misjudgement = 0.35f,
        Tremor = 0.4f,
        HandSpeed = 7,
    };

    /// <summary>For scripts and tests that must win.</summary>
    public static readonly Skill Sure = new()
    {
        Reaction = 0,
        Deliberation = 0.05f,
        Attention = int.MaxValue,
        Misjudgement = 0,
        Tremor = 0,
        HandSpeed = 40,
    };

    /// <summary>For scripts and tests that must lose. The pilot steers the cannon into the balls instead of avoiding them.</summary>
    public static readonly Skill Reckless = Sure with { WantsToLose = true };

    /// <summary>How many seconds late the pilot sees the game.</summary>
    public float Reaction { get; init; } = 0.25f;

    /// <summary>The seconds from one decision to the next.</summary>
    public float Deliberation { get; init; } = 0.15f;

    /// <summary>How many balls the pilot follows at once: those that will land first.</summary>
    public int Attention { get; init; } = 4;

    /// <summary>The share by which the pilot may misjudge a ball's speed when it follows as many balls as it can.</summary>
    public float Misjudgement { get; init; } = 0.2f;

    /// <summary>How far, in world units, the finger may miss the place that the pilot has chosen.</summary>
    public float Tremor { get; init; } = 0.25f;

    /// <summary>The finger's speed in world units a second.</summary>
    public float HandSpeed { get; init; } = 10;

    public bool WantsToLose { get; init; }

    public static Skill? Named(string name) =>
        name switch
        {
            "middling" => Middling,
            "slow" => Slow,
            "sure" => Sure,
            "reckless" => Reckless,
            _ => null,
        };
}
