namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>A link's position relative to the middle of its track, and its rotation in degrees, clockwise.</summary>
readonly record struct CannonTrackPosInfo(float X, float Y, float Rotation);

/// <summary>Links that run around two rollers as the cannon moves.</summary>
public sealed class TrackView : Component
{
    public float Radius = 1;

    /// <summary>The distance between the rollers' centres.</summary>
    public float Distance = 4;
    public List<Transform> Items = [];

    float offset;

    protected override void OnCreate() => UpdateRotation(0);

    internal float GetTotalLength() => 2 * (MathF.PI * Radius + Distance);

    /// <param name="normalizedPosition">A share of the loop, which starts at the top left and runs clockwise.</param>
    internal CannonTrackPosInfo GetPositionInfo(float normalizedPosition)
    {
        float half = GetTotalLength() / 2;
        float along = Mathf.Repeat(normalizedPosition, 1) * 2 * half;
        var upper = OnUpperHalf(along < half ? along : along - half);
        return along < half ? upper : new(-upper.X, -upper.Y, upper.Rotation + 180);
    }

    internal void UpdateRotation(float distanceTraveled)
    {
        float length = GetTotalLength() * Transform.Scale.X;
        if (length != 0)
            offset = Mathf.Repeat(offset - distanceTraveled / length, 1);
        for (int i = 0; i < Items.Count; i++)
        {
            var (x, y, rotation) = GetPositionInfo((float)i / Items.Count + offset);
            Items[i].LocalPosition = new(x, y, 0);
            Items[i].LocalAngle = -rotation;
        }
    }

    /// <summary>
    /// Returns the place of a link on the upper run or the right roller. The other half of the loop is the same, turned by 180 degrees.
    /// </summary>
    CannonTrackPosInfo OnUpperHalf(float along)
    {
        float angle = Math.Max(along - Distance, 0) / Radius;
        return new(Math.Min(along, Distance) - Distance / 2 + Radius * MathF.Sin(angle), Radius * MathF.Cos(angle), angle * Mathf.Rad2Deg);
    }
}
