namespace Tumbrix.Engine.Maths;

/// <summary>Converts between quaternions and three angles in degrees that turn about z, then x, then y.</summary>
public static class Rotations
{
    public static Quaternion FromAngles(Vector3 degrees)
    {
        var radians = degrees * Mathf.Deg2Rad;
        return Quaternion.CreateFromYawPitchRoll(radians.Y, radians.X, radians.Z);
    }

    public static Vector3 ToAngles(Quaternion rotation)
    {
        var m = Matrix4x4.CreateFromQuaternion(rotation);
        float x = MathF.Asin(Math.Clamp(-m.M32, -1, 1));
        // For an object that looks straight up or down, y and z turn about the same axis, so y gets the whole turn.
        bool isLocked = Math.Abs(m.M32) > 0.99999f;
        float y = isLocked ? MathF.Atan2(-m.M13, m.M11) : MathF.Atan2(m.M31, m.M33);
        float z = isLocked ? 0 : MathF.Atan2(m.M12, m.M22);
        return new Vector3(x, y, z) * Mathf.Rad2Deg;
    }
}
