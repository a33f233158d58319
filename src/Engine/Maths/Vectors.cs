namespace Tumbrix.Engine.Maths;

/// <summary>Everyday vector maths, and conversions between points in the plane and points in space.</summary>
public static class Vectors
{
    const float Tiny = 1e-5f;

    extension(Vector2 v)
    {
        /// <summary>The same point at depth 0.</summary>
        public Vector3 XYZ => new(v, 0);

        /// <summary>The vector scaled to length 1. A vector of almost no length becomes zero.</summary>
        public Vector2 Normalized => v.Length() > Tiny ? v / v.Length() : default;

        /// <summary>Degrees counter-clockwise from the x axis.</summary>
        public float Angle => MathF.Atan2(v.Y, v.X) * Mathf.Rad2Deg;

        public static Vector2 FromAngle(float degrees) => Vector2.UnitX.Rotated(degrees);

        public Vector2 Rotated(float degrees)
        {
            var (sin, cos) = MathF.SinCos(degrees * Mathf.Deg2Rad);
            return new(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos);
        }
    }

    extension(Vector3 v)
    {
        public Vector2 XY => new(v.X, v.Y);

        /// <summary>The vector scaled to length 1. A vector of almost no length becomes zero.</summary>
        public Vector3 Normalized => v.Length() > Tiny ? v / v.Length() : default;

        public Vector3 MovedTowards(Vector3 to, float step) => Vector3.Distance(v, to) <= step ? to : v + (to - v).Normalized * step;
    }
}
