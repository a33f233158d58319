using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Autoplay;

/// <summary>The kinds of balls that don't move like ordinary ones.</summary>
enum Flier
{
    None,
    Dragon,
    Boss,

    /// <summary>
    /// A part of a snake, or a block. The pilot doesn't dodge it: once it has reached the ground, the level is lost anyway.
    /// </summary>
    Formation,
}

/// <summary>A ball as the player sees it, and where it seems to be going.</summary>
/// <param name="Pace">How fast time passes for the ball: 1 is real time, and 0 is a standstill.</param>
readonly record struct SeenBall(Vector2 Place, Vector2 Velocity, float Radius, float Pace)
{
    static float Gravity => -Physics.Gravity.Y;

    public Flier Flier { get; init; }

    /// <summary>For a falling ball, the real seconds until it lands. The pilot watches the balls with the lowest values.</summary>
    public float UntilLanding =>
        Flier == Flier.Boss ? 0
        : Flier == Flier.Formation ? Place.Y - Radius
        : Flier == Flier.None && Pace > 0 ? FallSeconds / Pace
        : float.MaxValue;

    /// <summary>
    /// How good a target the ball is: small balls come before big ones, a dragon before the balls it spits, and low blocks before high
    /// ones.
    /// </summary>
    public float Worth =>
        Flier switch
        {
            Flier.Dragon => 1.3f,
            Flier.Formation => 1 + 8 / Math.Max(1, Place.Y - Radius),
            _ => 1.3f - 0.3f * Radius,
        };

    float ImpactSpeed => MathF.Sqrt(Velocity.Y * Velocity.Y + 2 * Gravity * Math.Max(0, Place.Y - Radius));
    float FallSeconds => (Velocity.Y + ImpactSpeed) / Gravity;

    /// <summary>Predicts where the ball will be, with at most one bounce off a wall and one off the floor.</summary>
    public Vector2 PlaceIn(float realSeconds)
    {
        float seconds = realSeconds * Pace;
        var x = Place.X + Velocity.X * seconds;
        var wall = Field.HalfWidth - Radius;
        if (MathF.Abs(x) > wall && x * Velocity.X > 0)
            x = MathF.CopySign(2 * wall, x) - x;
        if (Flier != Flier.None)
            return new(x, Radius + MathF.Abs(Place.Y + Velocity.Y * seconds - Radius));
        float rising = seconds - FallSeconds;
        return new(x, rising > 0 ? Height(Radius, ImpactSpeed, rising) : Height(Place.Y, Velocity.Y, seconds));
    }

    static float Height(float from, float speed, float seconds) => from + (speed - Gravity * seconds / 2) * seconds;
}
