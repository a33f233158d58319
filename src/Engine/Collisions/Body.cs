namespace Tumbrix.Engine.Collisions;

/// <summary>Moves and turns its object. Colliders don't stop the object.</summary>
public sealed class Body : Component
{
    static readonly List<Body> all = [];

    /// <summary>Whether gravity pulls at the body.</summary>
    public bool IsFalling;

    /// <summary>Whether the body also moves while the game's time stands still.</summary>
    public bool OnRealTime;
    public Vector2 Velocity;

    /// <summary>In degrees per second.</summary>
    public float Spin;

    Vector2? wantedPlace;
    float? wantedAngle;
    (Vector2 From, Vector2 To, Vector3 Shown)? glide;
    (float From, float To, float Shown)? turn;

    /// <summary>Where the last step has put the body; the transform may still be on its way there.</summary>
    public Vector2 Position => glide is { } way && way.Shown == Transform.LocalPosition ? way.To : Transform.Position.XY;

    float LocalAngle => turn is { } way && way.Shown == Transform.LocalAngle ? way.To : Transform.LocalAngle;

    /// <summary>Moves the body to a place in the world, in its next step.</summary>
    public void MoveTo(Vector2 place) => wantedPlace = place;

    /// <summary>Turns the body to an angle in the world, in its next step.</summary>
    public void TurnTo(float angle) => wantedAngle = angle;

    internal static void StepAll()
    {
        foreach (var body in all)
        {
            if (!body.OnRealTime)
                body.Advance(Time.FixedDelta);
        }
    }

    internal static void GlideAll()
    {
        foreach (var body in all)
        {
            if (body.OnRealTime)
                body.Advance(Time.RealDelta);
            else
                body.Show(Time.FixedFraction);
        }
    }

    protected override void OnEnable() => all.Add(this);

    protected override void OnDisable()
    {
        all.Remove(this);
        wantedPlace = null;
        wantedAngle = null;
        glide = null;
        turn = null;
    }

    void Advance(float seconds)
    {
        Show(1);
        if (IsFalling)
            Velocity += Physics.Gravity * seconds;
        var place = Position;
        var angle = LocalAngle;
        var nextPlace = wantedPlace ?? place + Velocity * seconds;
        float nextAngle = angle + (wantedAngle is { } wanted ? Mathf.DeltaAngle(Transform.Angle, wanted) : Spin * seconds);

        glide = nextPlace == place ? null : (place, nextPlace, Transform.LocalPosition);
        turn = nextAngle == angle ? null : (angle, nextAngle, Transform.LocalAngle);
        wantedPlace = null;
        wantedAngle = null;
        Show(1);
    }

    // If other code has moved the transform since the last call, the transform stays where it was put.
    void Show(float share)
    {
        if (glide is { } way && way.Shown == Transform.LocalPosition)
        {
            Transform.Position = new Vector3(Vector2.Lerp(way.From, way.To, share), Transform.Position.Z);
            glide = way with { Shown = Transform.LocalPosition };
        }
        if (turn is { } arc && arc.Shown == Transform.LocalAngle)
        {
            Transform.LocalAngle = float.Lerp(arc.From, arc.To, share);
            turn = arc with { Shown = Transform.LocalAngle };
        }
    }
}
