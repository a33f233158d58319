namespace Tumbrix.Engine.Animation;

/// <summary>
/// Values over time and named events, written in code:
/// <c>new AnimationClip(0.5f).Track(a => group.Alpha = a, (0, 0), (0.3f, 1)).Event(0.5f, "OnFinishAnim")</c>.
/// </summary>
public sealed class AnimationClip(float length = 0, bool loop = false)
{
    readonly List<(AnimatedValue Value, Func<float, float> At)> tracks = [];

    /// <summary>The length in seconds. It grows to hold the last pose and the last event.</summary>
    public float Length { get; internal set; } = length;
    public bool IsLooping { get; } = loop;

    /// <summary>In order of time.</summary>
    internal List<ClipEvent> Events { get; } = [];

    public AnimationClip Track(Action<float> set, params Pose[] poses) => Track(new AnimatedValue(set, poses[0].Value), poses);

    public AnimationClip Track(AnimatedValue value, params Pose[] poses) => Add(value, time => Pose.At(poses, time), poses[^1].Time);

    /// <summary>Keeps the object active from one time until another, and inactive otherwise.</summary>
    public AnimationClip Show(SceneObject shown, float from, float until = float.PositiveInfinity) =>
        Add(new AnimatedValue(on => shown.IsActive = on > 0.5f), time => time >= from && time < until ? 1 : 0, from);

    public AnimationClip Event(float time, string name) => Add(new ClipEvent(time, name));

    internal AnimationClip Add(ClipEvent added)
    {
        Events.Insert(Events.FindLastIndex(other => other.Time <= added.Time) + 1, added);
        Length = Math.Max(Length, added.Time);
        return this;
    }

    internal void Blend(float time, float weight)
    {
        foreach (var (value, at) in tracks)
            value.Blend(at(time), weight);
    }

    internal void Flush()
    {
        foreach (var track in tracks)
            track.Value.Flush();
    }

    AnimationClip Add(AnimatedValue value, Func<float, float> at, float end)
    {
        tracks.Add((value, at));
        Length = Math.Max(Length, end);
        return this;
    }
}

/// <summary>A named event at a time of a clip. On a timeline it isn't raised while its track is muted.</summary>
readonly record struct ClipEvent(float Time, string Name, string? Track = null);
