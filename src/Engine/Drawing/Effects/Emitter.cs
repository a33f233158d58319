namespace Tumbrix.Engine.Drawing.Effects;

/// <summary>Where particles are born and which way they fly, in the object's own space. Directions are degrees: 90 is up.</summary>
public readonly record struct Emitter(Spread Direction, Spread Radius = default, Vector2 Area = default)
{
    /// <summary>Emits from the middle in all directions.</summary>
    public static Emitter Point => new((0, 360));

    /// <summary>Emits outwards from the rim of a circle, or inwards if the velocity is negative.</summary>
    public static Emitter Ring(float radius) => new((0, 360), radius);

    /// <summary>Emits in a fan that is <paramref name="opening"/> degrees wide.</summary>
    public static Emitter Cone(float opening, float direction = 90) => new((direction - opening / 2, direction + opening / 2));

    internal (Vector2 Place, Vector2 Way) Draw()
    {
        var way = Vector2.FromAngle(Direction.Draw());
        var radius = Mathf.Lerp(Radius.Min, Radius.Max, MathF.Sqrt(Rng.Look.Unit()));
        return (way * radius + Area * new Vector2(Rng.Look.Unit() - 0.5f, Rng.Look.Unit() - 0.5f), way);
    }
}
