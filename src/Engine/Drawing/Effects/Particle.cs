namespace Tumbrix.Engine.Drawing.Effects;

/// <summary>One living particle, in the world or in its emitter's space.</summary>
struct Particle
{
    public Vector3 Position;
    public Vector3 Velocity;
    public float Age;
    public float Lifetime;
    public float Size;
    public float Angle;
    public float Spin;

    /// <summary>The length of one emitter unit in the particle's space. Gravity is multiplied by this length.</summary>
    public float Unit;
    public Color Color;
}
