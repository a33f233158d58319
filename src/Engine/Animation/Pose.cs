namespace Tumbrix.Engine.Animation;

/// <summary>A value, its time in a clip, and the ease towards the value. Written as a tuple: <c>(0.3f, 1, Ease.OutBack)</c>.</summary>
public readonly record struct Pose(float Time, float Value, Ease Ease = Ease.InOutSine)
{
    public static implicit operator Pose((float Time, float Value) pose) => new(pose.Time, pose.Value);

    public static implicit operator Pose((float Time, float Value, Ease Ease) pose) => new(pose.Time, pose.Value, pose.Ease);

    internal static float At(Pose[] poses, float time)
    {
        if (time < poses[0].Time)
            return poses[0].Value;
        for (var i = 1; i < poses.Length; i++)
        {
            var (from, to) = (poses[i - 1], poses[i]);
            if (time < to.Time)
                return float.Lerp(from.Value, to.Value, to.Ease.At((time - from.Time) / (to.Time - from.Time)));
        }
        return poses[^1].Value;
    }
}
