namespace Tumbrix.Gameplay.SpawnObjects.HuntersMarks;

/// <summary>Two opposite pictures of a reticle. Their tops point outwards.</summary>
public sealed class Pair(Image first, Image second, float angle, float speed = 0)
{
    internal Image First => first;
    internal Image Second => second;

    /// <summary>The angle at which the first picture starts, in degrees.</summary>
    public float Angle { get; } = angle;

    /// <summary>How fast the two pictures circle after the entry animation, in degrees a second.</summary>
    internal float Speed => speed;
    public float Radius { get; private set; } = 1;

    /// <summary>The current angle of the first picture.</summary>
    public float RuntimeAngle { get; set; } = angle;

    internal void SetRadius(float radius, float pictureScale)
    {
        Radius = radius;
        first.Transform.LocalScale = second.Transform.LocalScale = new(pictureScale);
    }

    internal void LayOut() => LayOut(Radius);

    internal void LayOut(float distance)
    {
        var outwards = (Vector2.FromAngle(RuntimeAngle) * distance).XYZ;
        first.Transform.LocalPosition = outwards;
        first.Transform.LocalAngle = RuntimeAngle - 90;
        second.Transform.LocalPosition = -outwards;
        second.Transform.LocalAngle = RuntimeAngle + 90;
    }

    internal void SetShown(bool isShown) => first.Object.IsActive = second.Object.IsActive = isShown;
}
