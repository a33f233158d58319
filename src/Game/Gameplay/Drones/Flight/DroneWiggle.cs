namespace Tumbrix.Gameplay.Drones.Flight;

/// <summary>A drone's wobble: every second the drone drifts to another spot near the place where it should be.</summary>
sealed class DroneWiggle
{
    public const float Distance = 0.2f;

    const float SecondsPerSpot = 1;

    Vector2 direction;
    Vector2 previousDirection;
    float progress;
    float age;

    /// <summary>How far the drone is from the place where it should be.</summary>
    public Vector2 Offset { get; private set; }

    public float Rise => direction.Y * Math.Min(progress, 1);

    public void Age(float seconds)
    {
        age += seconds;
        if (age <= SecondsPerSpot)
            return;
        previousDirection = direction;
        direction = Rng.InCircle() * Distance;
        progress = age = 0;
    }

    public void Advance(float step, bool isWiggling)
    {
        if (isWiggling)
            progress += step;
        Offset = Vector2.Lerp(previousDirection, isWiggling ? direction : direction with { Y = 0 }, Mathf.SmoothStep(0, 1, progress));
    }
}
