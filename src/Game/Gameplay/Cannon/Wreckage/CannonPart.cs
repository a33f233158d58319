using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Cannon.Wreckage;

/// <summary>A piece that flies off a destroyed cannon, turret or barrier. It tumbles on even while time stands still.</summary>
public sealed class CannonPart : Component
{
    const float Gravity = 20;
    const float Bounciness = 0.45f;
    const float GroundDrag = 3;

    /// <summary>How far the part's middle stays from the ground and the walls.</summary>
    public float Radius = 0.27f;

    /// <summary>Whether the part rolls like a wheel. Any other part topples onto a flat side.</summary>
    public bool IsRound;

    /// <summary>The angle at which the part lies flat. The part also lies flat upside down.</summary>
    public float FlatAngle;

    Vector2 velocity;
    float spin;

    internal bool IsLoose { get; private set; }

    protected override void OnUpdate()
    {
        if (!IsLoose)
            return;
        float seconds = Time.RealDelta;
        velocity.Y -= Gravity * seconds;
        var place = Transform.Position + (velocity * seconds).XYZ;
        if (Math.Abs(place.X) > Field.HalfWidth - Radius)
        {
            place.X = Mathf.Sign(place.X) * (Field.HalfWidth - Radius);
            velocity.X *= -Bounciness;
        }
        if (place.Y < Radius && velocity.Y < 0)
        {
            place.Y = Radius;
            MeetGround(seconds);
        }
        Transform.Position = place;
        Transform.LocalAngle += spin * seconds;
    }

    /// <param name="degreesPerSecond">Counter-clockwise.</param>
    public void Throw(Vector2 speed, float degreesPerSecond)
    {
        IsLoose = true;
        velocity = speed;
        spin = degreesPerSecond;
    }

    public void Catch() => IsLoose = false;

    void MeetGround(float seconds)
    {
        velocity.Y *= -Bounciness;
        if (IsRound)
        {
            velocity.X *= 1 - GroundDrag * seconds;
            spin = -velocity.X / Radius * Mathf.Rad2Deg;
            return;
        }
        float angle = Transform.LocalAngle - FlatAngle;
        velocity.X *= Bounciness;
        spin = (MathF.Round(angle / 180) * 180 - angle) * 4;
    }
}
