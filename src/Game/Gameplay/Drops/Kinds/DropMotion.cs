using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>Moves a drop, which bounces off the floor and the walls, and then slides to rest.</summary>
sealed class DropMotion
{
    const float SlowestBounce = 1;
    const float SlowestSlide = 0.5f;

    public Vector2 Velocity;

    public bool IsBounceComplete { get; private set; }

    /// <summary>Whether the last step threw the drop up from the floor.</summary>
    public bool HasBounced { get; private set; }

    /// <summary>Throws the drop upwards and towards the middle.</summary>
    public void Throw(float fromX)
    {
        Velocity = new(Rng.Range(0.5f, 2f) * (fromX >= 0 ? -1 : 1), Rng.Range(0.5f, 4f));
        IsBounceComplete = false;
        HasBounced = false;
    }

    /// <summary>Moves the drop by one frame, and returns its new place.</summary>
    public Vector2 Step(Vector2 position, float radius, float seconds, bool hasFloor, GameCoreConfig config)
    {
        seconds *= config.DropSpeedMultiplier;
        HasBounced = false;
        if (hasFloor && (IsBounceComplete || position.Y <= radius))
        {
            position.Y = radius;
            if (IsBounceComplete)
                Slide(config.DropDragX);
            else
                Land(config.DropBounciness);
        }
        else
            Velocity += Physics.Gravity * seconds;

        if (Math.Abs(position.X) + radius >= Field.HalfWidth)
        {
            position.X = MathF.CopySign(Field.HalfWidth - radius, position.X);
            Velocity.X = -Velocity.X;
        }
        return position + Velocity * seconds;
    }

    void Land(float bounciness)
    {
        HasBounced = Velocity.Y < -SlowestBounce;
        IsBounceComplete = !HasBounced;
        Velocity.Y = HasBounced ? -Velocity.Y * bounciness : 0;
    }

    // The speed keeps its sign in this comparison, so a drop that slides to the left stops at once.
    void Slide(float drag)
    {
        float speed = Velocity.X * drag;
        Velocity = new(speed < SlowestSlide ? 0 : speed, 0);
    }
}
